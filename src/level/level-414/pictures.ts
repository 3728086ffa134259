/*
 * Draws the cinema, the hat, the two thoughts, the glasses and the fan as vector shapes. Strings
 * of shapes are joined in painting order, so what comes later covers what came before. The cinema
 * is laid out in scene heights, which `down` turns into drawing heights; the small pictures use
 * their own coordinates from the upper left corner.
 */
import sunflower from 'noto:sunflower';
import dinosaur from 'noto:t-rex';
import {
  at,
  box,
  circle,
  colours,
  darkBackdrop,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const VELVET = '#b93a4e';
/**
 * Scene heights grow upwards from the middle, drawing heights downwards from the top of a picture
 * 2000 high. So the back row at -150 is drawn at 1150.
 */
const down = (y: number): number => 1000 - y;

/** The two rows of seats begin here. */
export const ROWS = { back: -150, front: -402 };

/**
 * `floor` is a scene height, but the offsets inside are drawing units from the seat's foot, so
 * negative means up. The backrest comes first, then the cushion, and the armrests last so that
 * they lie on top.
 */
const seat = (x: number, floor: number): string =>
  at(
    x,
    down(floor),
    box(-92, -216, 184, 206, shade(VELVET), 40) +
      box(-86, -222, 172, 190, VELVET, 40) +
      box(-66, -204, 132, 130, tint(VELVET, 0.1), 30) +
      box(-96, -86, 192, 70, shade(VELVET), 22) +
      box(-90, -90, 180, 52, tint(VELVET, 0.06), 20) +
      box(-108, -120, 26, 96, '#2b2036', 12) +
      box(82, -120, 26, 96, '#2b2036', 12),
  );

/** A cinema, seen from the screen. */
export const cinema = () =>
  darkBackdrop(
    'cinema',
    box(0, 0, 750, 2000, '#3a2950'),
    row(6, (i) => box(12 + i * 126, 0, 96, down(ROWS.back), '#432f5c')),
    shape(`M340 ${down(286)}H410L900 ${down(-700)}H-150Z`, 'rgba(255,240,200,.09)'),
    box(330, down(294), 90, 26, '#241a33', 8) + circle(375, down(281), 9, '#fff3c4'),
    box(0, down(ROWS.back), 750, 900, '#4c3667') + box(0, down(ROWS.back), 750, 12, colours.warm),
    [-238, 0, 238].map((x) => seat(375 + x, ROWS.back + 6)).join(''),
    box(0, down(ROWS.back - 16), 750, 900, '#432f5c'),
    box(0, down(ROWS.front), 750, 900, '#57407a') + box(0, down(ROWS.front), 750, 10, '#6b5092'),
    [-238, 0, 238].map((x) => seat(375 + x, ROWS.front + 6)).join(''),
    row(3, (i) => line(`M0 ${down(ROWS.front - 80 - i * 80)}H750`, '#4f3a70', 5)),
  );

/**
 * Shared by the real hat and the one in his thought, so that the player recognises it.
 */
const LILAC = '#a78be8';

/** A hat that needs a seat of its own. Its brim is at the lower edge. */
export const hat = drawn(
  'hat',
  330,
  310,
  shape('M74 262L60 26Q165 0 270 26L256 262Z', LILAC),
  shape('M224 14Q252 18 270 26L256 262H214Z', shade(LILAC)),
  oval(165, 26, 105, 19, tint(LILAC, 0.3)),
  shape('M72 214Q165 236 258 214L256 262H74Z', colours.pink),
  row(4, (i) =>
    line(
      `M${66 + i * 2} ${66 + i * 38}Q165 ${88 + i * 38} ${264 - i * 2} ${66 + i * 38}`,
      tint(LILAC, 0.35),
      9,
    ),
  ),
  oval(165, 268, 162, 34, shade(LILAC)) + oval(165, 260, 162, 32, tint(LILAC, 0.12)),
  shape('M72 238Q165 262 258 238L257 262Q165 284 73 262Z', colours.pink),
  placed(sunflower, 232, 212, 96),
);

/** A film, as it looks in somebody's head: first nothing but hat. */
const strip = (...shapes: string[]): string =>
  box(0, 0, 190, 130, '#1d1a2b', 14) +
  row(7, (i) => box(12 + i * 25, 8, 14, 11, '#f5efe0', 3) + box(12 + i * 25, 111, 14, 11, '#f5efe0', 3)) +
  shapes.join('');
/**
 * The same 190 by 130 as `film`, so one can take the other's place in the thought without a change
 * of layout.
 */
export const onlyHat = drawn(
  'only-hat',
  190,
  130,
  strip(
    box(10, 26, 170, 78, '#3f3a58', 6),
    box(58, 26, 74, 62, LILAC),
    box(30, 82, 130, 16, shade(LILAC), 8),
  ),
);
/**
 * The meadow ends at 104, the lower edge of the screen, which is 26 + 78.
 */
export const film = drawn(
  'film',
  190,
  130,
  strip(
    box(10, 26, 170, 78, '#8fd8ff', 6),
    shape('M10 96Q60 78 110 94T180 86V98Q180 104 174 104H16Q10 104 10 98Z', colours.meadow),
    placed(dinosaur, 92, 66, 76),
    circle(156, 46, 11, colours.yellow),
  ),
);

/** Glasses for films that leap out of the screen. */
export const glasses = drawn(
  'glasses',
  130,
  50,
  box(2, 4, 126, 14, colours.white, 6),
  box(10, 4, 50, 38, colours.white, 10) + box(70, 4, 50, 38, colours.white, 10),
  box(17, 10, 36, 26, '#ff5a5f', 6) + box(77, 10, 36, 26, '#41c3f0', 6),
);

/**
 * The hub is at 0, 0 and the blade points up from it, so turning the shape swings it about the
 * hub.
 */
const BLADE = 'M0 0C-30 -14 -30 -62 0 -72C26 -64 26 -22 0 0Z';

/** A fan that blows to the right: its blades at one of the moments of their turn. */
const fanAt = (turn: number) =>
  drawn(
    `fan${turn}`,
    250,
    310,
    oval(96, 296, 70, 11, 'rgba(0,0,0,.2)'),
    box(88, 170, 16, 116, '#cfd6df', 6) + box(88, 170, 6, 116, '#eef1f5', 3),
    box(36, 276, 120, 20, colours.cool, 10) + box(36, 288, 120, 8, shade(colours.cool), 4),
    box(44, 84, 54, 48, shade(colours.cool), 20),
    oval(104, 108, 56, 100, shade(colours.cool)) + oval(108, 108, 52, 94, '#e9f6fd'),
    at(
      110,
      108,
      row(3, (i) => at(0, 0, shape(BLADE, i ? '#7fd0f3' : colours.cool), 1, turn + i * 120)),
      '0.56 1.1',
    ),
    oval(112, 108, 10, 16, colours.white),
    row(
      5,
      (i) =>
        `<ellipse cx="110" cy="108" rx="${10 + i * 10}" ry="${18 + i * 19}" fill="none" stroke="rgba(60,90,120,.3)" stroke-width="3"/>`,
    ),
    row(3, (i) => {
      // Shifts each gust a little from frame to frame. For turn 40 and i = 1 it is 172 + 9 * 1.5 =
      // 185.5. The remainder stays below 12, so a gust 56 long ends before 246, inside the
      // 250-wide picture.
      const start = 172 + ((turn / 10 + i * 5) % 12) * 1.5;
      // The second half mirrors the first, which makes a wave; the middle gust is at 108, the
      // height of the hub.
      return line(`M${start} ${62 + i * 46}q14 -10 28 0t28 0`, 'rgba(255,255,255,.75)', 7);
    }),
  );
/**
 * Blades stand 120 degrees apart, so one more step of 40 would bring them back to the places of
 * the first frame. Three frames are enough for a loop.
 */
export const fan = [0, 40, 80].map(fanAt);
