/*
 * Draws the crow in its moods, the bottle in two parts, the line where they come apart, the
 * pebbles and the streak of the tear. The crow is one body plus an entry from a table of eyes and
 * one from a table of beaks. Parts are painted in the order given, later ones over earlier ones,
 * with y growing downwards.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  faded,
  line,
  oval,
  row,
  scattered,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const BLACK = '#454052';
const BEAK = '#f2a33a';
const GLASS = 'rgba(196,236,250,.55)';

/**
 * All three sit around 206, 64 on the head, so they can be swapped without moving anything else.
 * The keys are also the values that `crow` accepts for `eye`.
 */
const eyes = {
  longing: circle(206, 66, 15, colours.white) + circle(212, 62, 8, '#1f1b26') + circle(214, 59, 3, '#ffffff'),
  dizzy: circle(206, 66, 17, colours.white) + line('M196 56L216 76M216 56L196 76', BLACK, 6),
  happy: line('M192 70Q206 50 220 70', colours.white, 7),
};
/**
 * Both beaks start near x 235, inside the head's edge at 250, so no gap opens. The pink of the
 * open one comes last, over both halves.
 */
const beaks = {
  shut: shape('M236 60Q274 66 292 88Q262 94 234 88Z', BEAK) + line('M238 76L284 86', shade(BEAK), 5),
  open:
    shape('M234 58Q272 52 296 66Q270 78 236 76Z', BEAK) +
    shape('M236 78Q262 84 280 104Q254 106 232 92Z', shade(BEAK)) +
    shape('M240 78Q262 82 270 96Q252 96 240 86Z', colours.pink),
};

/** A crow that looks to the right; its feet stand at the lower edge. `belly` is how much it has drunk. */
export const crow = (eye: keyof typeof eyes, beak: keyof typeof beaks, belly = 0): Picture =>
  drawn(
    'crow',
    300,
    270,
    line('M120 214V256M120 256H142M120 256L108 260M160 214V256M160 256H182M160 256L148 260', BEAK, 8),
    shape('M70 130L6 168Q0 178 14 180L34 178L28 192Q30 198 42 192L104 176Z', shade(BLACK)),
    oval(134 + belly * 12, 158 + belly * 8, 76 + belly * 18, 60 + belly * 26, BLACK),
    shape('M160 108Q160 40 206 28Q250 36 250 80Q246 130 190 172Q140 170 160 108Z', BLACK),
    line('M196 30Q190 12 176 10M206 28Q206 12 196 2', BLACK, 8),
    belly ? oval(170, 176, 52, 52, tint(BLACK, 0.22)) : oval(176, 158, 28, 34, tint(BLACK, 0.14)),
    shape('M62 132Q100 100 150 128Q160 170 112 190Q84 192 74 174Q60 168 58 152Q52 142 62 132Z', shade(BLACK)),
    line('M84 160Q104 168 128 156M96 176Q110 180 126 172', tint(BLACK, 0.2), 5),
    eyes[eye],
    beaks[beak],
  );

/**
 * The neck's outline has this 230 written into its path as its lower edge. Change one without the
 * other and the two parts no longer meet at the tear.
 */
const WIDE = 230;
const DEEP = 270;

/** The lower part of the bottle: open at the top, its walls as thick as the neck's. An empty one lies about. */
export const bottleBody = (level = 0.66): Picture => {
  // The water line rises as `level` grows: 0.66 gives 270 - 24 - 0.66 * 230 = 94.2, and 1 gives
  // 16, just below the rim. At 0 neither water nor shadow is drawn, so the empty bottle can be
  // laid on its side.
  const top = DEEP - 24 - level * (DEEP - 40);
  return drawn(
    'bottle-body',
    WIDE,
    DEEP,
    level > 0 ? shadow(WIDE / 2, DEEP - 12, WIDE / 2 - 4) : '',
    shape(
      `M0 0H${WIDE}V${DEEP - 44}Q${WIDE} ${DEEP - 10} ${WIDE - 34} ${DEEP - 10}H34Q0 ${DEEP - 10} 0 ${DEEP - 44}Z`,
      GLASS,
    ),
    level > 0
      ? shape(
          `M12 ${top}H${WIDE - 12}V${DEEP - 50}Q${WIDE - 12} ${DEEP - 22} ${WIDE - 40} ${DEEP - 22}H40Q12 ${DEEP - 22} 12 ${DEEP - 50}Z`,
          'rgba(70,170,232,.75)',
        ) + oval(WIDE / 2, top, WIDE / 2 - 12, 10, '#a5dcf8')
      : '',
    line(`M26 28V${DEEP - 70}`, 'rgba(255,255,255,.8)', 10),
    line(`M4 2H${WIDE - 4}`, 'rgba(255,255,255,.75)', 6),
  );
};

/** The neck, much too narrow. */
export const bottleNeck: Picture = drawn(
  'bottle-neck',
  WIDE,
  190,
  shape('M82 24H148V74Q150 104 196 124Q230 142 230 190H0Q0 142 34 124Q80 104 82 74Z', GLASS),
  line('M98 40V78Q96 112 52 136Q34 148 28 174', 'rgba(255,255,255,.8)', 9),
  box(70, 6, 90, 26, '#8fcfe8', 12),
  box(80, 11, 50, 7, 'rgba(255,255,255,.7)', 3),
);

/** The line along which it opens. */
export const tearLine: Picture = drawn(
  'tear-line',
  290,
  44,
  row(8, (i) => line(`M${48 + i * 28} 22h13`, colours.go, 8)),
  shape('M6 4L36 22L6 40Z', colours.go),
);

/**
 * There are three colours, so `index` has to be 0, 1 or 2; a higher one finds no colour to shade.
 */
export const pebble = (index: number): Picture => {
  const colour = ['#a9a6a3', '#b79c86', '#8f9aa6'][index];
  return drawn(
    'pebble',
    110,
    84,
    shadow(55, 76, 48),
    shape('M6 62Q2 30 34 14Q66 0 90 22Q112 44 100 68Q92 80 54 78Q14 80 6 62Z', shade(colour)),
    shape('M6 58Q2 28 34 13Q62 2 80 22Q94 44 82 62Q70 72 44 72Q12 74 6 58Z', colour),
    line('M28 34Q38 22 52 22', tint(colour, 0.5), 8),
  );
};

/** What comes with a swift tear. */
export const swish: Picture = drawn(
  'swish',
  330,
  120,
  faded(0.9, shape('M0 74Q160 20 330 44Q170 50 0 74Z', colours.white)),
  row(6, (i) =>
    circle(40 + i * 50, 90 - scattered(i) * 80, 5 + (i % 3) * 3, i % 2 ? colours.white : '#a5dcf8'),
  ),
  at(0, 0, line('M60 100L40 116M270 24L292 6', colours.white, 7)),
);
