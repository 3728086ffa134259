/*
 * Draws a blackboard and the chalk figures on it: a dragon, a hero in four states, flames and a
 * smear. Most shapes go through `chalk`, which uses one path twice, once for a pale filling and
 * once for a thick outline, so the board shines through. Later pieces cover earlier ones, so the
 * order inside each drawing matters. The throat and the dragon's wiping outline are given in the
 * dragon picture's own coordinates, with y down, and have to move with its path.
 */
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/**
 * The dragon's pupil has this colour too, so it looks like a gap through which the board shows.
 */
const SLATE = '#3d7563';
/**
 * The see-through strokes on the board's ground line and at the dragon's nose repeat this colour
 * as rgba(247,251,244), so they don't follow a change made here.
 */
const WHITE = '#f7fbf4';
/**
 * The grass on the board repeats it as rgba(185,240,164) and needs the same change by hand.
 */
const GREEN = '#b9f0a4';
const PINK = '#ffc2d4';
const YELLOW = '#ffe99a';

/** An outline in chalk, and what a child has filled in. */
const chalk = (d: string, colour: string, filling = 0.22): string =>
  `<path d="${d}" fill="${colour}" fill-opacity="${filling}"/>${line(d, colour, 9)}`;

/**
 * A faint patch, as left by a wiped board. Its height follows from its width: 170 gives 170 * 0.34
 * = 57.8. At an opacity of 0.05 it barely lightens the slate.
 */
const clouded = (x: number, y: number, width: number): string =>
  oval(x, y, width, width * 0.34, 'rgba(255,255,255,.05)');

/** A blackboard as large as a wall, with a ledge. */
export const blackboard = backdrop(
  'blackboard',
  box(0, 0, 750, 2000, '#f6e3b8'),
  box(14, 680, 722, 720, shade(colours.wood), 22),
  box(14, 674, 722, 716, colours.wood, 22),
  box(36, 696, 678, 672, SLATE, 10),
  clouded(220, 860, 170),
  clouded(540, 1130, 190),
  clouded(250, 1260, 150),
  // The lesson before this one: a flower, nearly wiped away.
  circle(104, 740, 12, 'rgba(255,255,255,.16)') +
    line(
      'M104 722q-16 -24 0 -30q16 6 0 30M122 740q24 -16 30 0q-6 16 -30 0M104 758v44',
      'rgba(255,255,255,.22)',
      6,
    ),
  line('M60 1322H690', 'rgba(247,251,244,.8)', 8),
  row(13, (i) => line(`M${80 + i * 50} 1322l8 -${10 + scattered(i) * 14}`, 'rgba(185,240,164,.8)', 6)),
  box(0, 1386, 750, 30, tint(colours.wood, 0.15), 6),
  box(0, 1412, 750, 14, shade(colours.wood), 6),
  // The teacher's desk.
  box(0, 1446, 750, 554, '#eab676'),
  box(0, 1446, 750, 10, tint('#eab676', 0.4)),
  box(0, 1640, 750, 360, shade('#eab676')),
);

/**
 * x and y give the middle of the base, and the tip stands 34 away before the turn. The angle lets
 * each spike stand off the back or tail at its own place. They are drawn before the body's path,
 * so the body's outline runs over them.
 */
const spike = (x: number, y: number, degrees: number): string =>
  at(x, y, chalk('M-17 0L0 -34L17 0', PINK, 0.35), 1, degrees);

/**
 * The height is fixed at 152 because that is where the upper jaw's edge runs, from x 120 to 44.
 * The teeth at 62, 86 and 110 fit in between without touching; the middle one, at size 1.2, hangs
 * 17 * 1.2 = 20.4 down.
 */
const tooth = (x: number, size = 1): string => at(x, 152, shape('M-8 0H8L0 17Z', WHITE), size);

/** Where the drawn dragon's throat is. */
export const DRAWN_THROAT = { x: 80, y: 150 };
/** It looks to the left. */
export const dragon = drawn(
  'dragon',
  480,
  470,
  chalk(
    'M296 236C290 130 340 60 440 34C420 76 436 92 462 110C428 118 426 140 440 166C404 162 390 176 388 204C356 200 330 214 320 244Z',
    GREEN,
    0.3,
  ),
  line('M330 216Q360 110 436 42M352 208Q392 140 456 112', GREEN, 5),
  chalk('M378 350C440 350 466 300 444 256L470 262L452 222L420 240L434 256C440 290 420 306 384 296', GREEN),
  [
    spike(206, 128, 30),
    spike(234, 170, 44),
    spike(258, 214, 40),
    spike(352, 252, 32),
    spike(392, 296, 60),
  ].join(''),
  chalk(
    'M190 120C226 170 230 216 270 236C350 230 400 270 396 340C390 400 330 420 270 414C200 410 166 360 176 300C184 256 176 210 140 178',
    GREEN,
  ),
  chalk('M190 300C184 360 220 400 270 400C250 360 244 300 226 262Q200 270 190 300Z', YELLOW, 0.4),
  line('M196 320H236M204 350H248M224 380H260', YELLOW, 6),
  chalk('M206 404L196 448H252L254 414M312 410L316 448H372L352 398', GREEN),
  chalk('M166 56L186 12L198 66M128 52L134 10L158 52', YELLOW, 0.4),
  chalk(
    'M30 122C24 86 60 84 96 74C126 46 190 44 204 90C214 140 186 180 140 184L56 186C42 186 40 172 54 168L120 152H44C34 148 30 136 30 122Z',
    GREEN,
  ),
  [tooth(62), tooth(86, 1.2), tooth(110)].join(''),
  circle(50, 108, 5, WHITE),
  circle(146, 96, 15, WHITE),
  circle(141, 98, 7, SLATE),
  line('M118 72L164 84', WHITE, 8),
  line('M18 96q-12 -8 -4 -18q10 -8 2 -20', 'rgba(247,251,244,.7)', 6),
);

/** As far as it can be wiped. */
export const DRAGON: [number, number][] = [
  [20, 90],
  [130, 10],
  [200, 40],
  [240, 150],
  [300, 160],
  [440, 30],
  [470, 250],
  [440, 350],
  [380, 450],
  [190, 450],
  [160, 330],
  [150, 190],
  [40, 190],
];

/**
 * All the states share one canvas, trunk, legs and head, so their frames can take each other's
 * place without a jump. The order is trunk and legs, arms, head, face and then the extras. The
 * face has to come after the head, or the head's filling would lie over it. Arms should start at
 * 120, 168 to meet the trunk, which runs from the chin at 142 down to 226. Extras are drawn in the
 * order given, so the sword comes after the helmet.
 */
const hero = (name: string, face: string, arms: string, ...more: string[]) =>
  drawn(
    name,
    260,
    310,
    line('M120 142V226L84 296M120 226L156 296', WHITE, 10),
    arms,
    chalk(
      'M120 26C164 26 172 62 172 84C172 122 150 142 120 142C90 142 68 122 68 84C68 62 76 26 120 26Z',
      WHITE,
      0.1,
    ),
    face,
    ...more,
  );
/**
 * The brim runs from 64 to 176 and the head from 68 to 172, so it stands out by 4 on both sides.
 * It is fitted to the head's path in `hero` and has to change with it. The toasted hero goes
 * without and shows his hair.
 */
const helmet = chalk('M64 62Q66 12 120 12T176 62ZM112 14Q110 6 124 6Q138 8 134 16', YELLOW, 0.4);
/**
 * Used by the afraid and the armed hero; the other two draw eyes of their own, crossed or closed
 * in a smile.
 */
const eyes = circle(102, 86, 6, WHITE) + circle(140, 86, 6, WHITE);

/** A hero in his stages. */
export const heroes = {
  afraid: hero(
    'afraid',
    `${eyes}${line('M104 120q6 -10 12 0t12 0t10 0', WHITE, 6)}`,
    line('M120 168L78 150L70 110M120 168L162 150L172 110', WHITE, 10),
    helmet,
  ),
  armed: hero(
    'armed',
    `${eyes}${line('M88 70L110 76M152 70L132 76M104 116Q122 130 140 112', WHITE, 6)}`,
    line('M120 168L80 196L66 176M120 168L170 168L196 136', WHITE, 10),
    helmet,
    line('M196 136L240 40', '#cfeaff', 14),
    line('M176 120L214 140', YELLOW, 10),
  ),
  toasted: hero(
    'toasted',
    line('M92 78l16 16M108 78l-16 16M132 78l16 16M148 78l-16 16M106 120H138', WHITE, 6),
    line('M120 168L84 212M120 168L156 212', WHITE, 10),
    line('M76 46l-14 -26M98 30l-6 -24M122 26l2 -21M146 30l12 -24M166 48l20 -18', WHITE, 8),
    row(2, (i) => line(`M${60 + i * 124} 24q-10 -10 0 -18`, 'rgba(247,251,244,.6)', 6)),
  ),
  proud: hero(
    'proud',
    line('M92 88Q102 74 112 88M130 88Q140 74 150 88M98 108Q120 136 144 108', WHITE, 7),
    line('M120 168L72 128L66 84M120 168L168 128L176 84', WHITE, 10),
    helmet,
  ),
};

/** Fire in three colours of chalk. */
export const flames = drawn(
  'flames',
  260,
  170,
  chalk(
    'M254 40C190 6 90 0 8 70C40 66 44 84 20 106C56 100 62 118 46 144C120 154 200 120 254 60Z',
    '#ff9f7a',
    0.5,
  ),
  chalk('M244 46C190 30 120 34 70 74C96 76 96 92 84 110C140 116 200 92 244 56Z', YELLOW, 0.6),
);

/** All that is left. */
export const smear = drawn(
  'smear',
  420,
  300,
  row(7, (i) =>
    line(
      `M${40 + (i % 2) * 30} ${40 + i * 34}Q210 ${10 + i * 40} ${370 - (i % 3) * 24} ${50 + i * 32}`,
      'rgba(225,245,222,.13)',
      34,
    ),
  ),
);
