/*
 * Draws the backdrop with the barn and the gate in its two states. STALLS counts from the middle
 * of the screen with y going up, while the drawings count from their top left corner with y going
 * down; hence the 375 added to a stall's x. The prefab places gates, cow and sheep by the same
 * STALLS, so they keep to the painted stalls.
 */
import {
  at,
  box,
  circle,
  darkBackdrop,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const RED = '#b9513f';
const TRIM = '#fff0dc';
const WOOD = '#d99a5b';

/** The middles of the two stalls, and their floor. */
export const STALLS = { left: -166, right: 166, floor: -190 };

/**
 * Takes the middle of the stall in the backdrop's own x. The straws run from x - 116 to x + 124,
 * inside the 256 wide opening, and the remainder by 44 keeps their starts between 1134 and 1177,
 * on the floor.
 */
const stall = (x: number): string =>
  box(x - 142, 936, 284, 262, TRIM, 10) +
  box(x - 128, 950, 256, 248, '#4a2e3c') +
  box(x - 128, 1120, 256, 78, '#8a6240') +
  row(9, (i) =>
    line(
      `M${x - 116 + i * 27} ${1134 + ((i * 29) % 44)}l24 ${i % 2 ? 6 : -8}`,
      i % 3 ? '#e9c46a' : '#c99a48',
      6,
    ),
  );

/** A farmyard at nightfall with its barn. */
export function farmyard() {
  const [sky, earth] = ['#5b5795', '#6f7f5a'];
  return darkBackdrop(
    'farmyard',
    box(0, 0, 750, 2000, sky),
    row(20, (i) => {
      // A scattered value of 0 gives 60 and one of 1 gives 500, above the roof that begins at 722.
      // The second argument sets y apart from x; with the same value for both, the stars would lie
      // on a slant.
      const y = 60 + Math.round(scattered(i, 2) * 440);
      return circle(Math.round(scattered(i) * 750), y, 2 + (i % 3), '#ffe9a3');
    }),
    shape('M0 1120Q180 1050 400 1100T750 1080V2000H0Z', '#5c6b54'),
    // The barn, its loft and its roof.
    shape('M36 1200V900L140 742H610L714 900V1200Z', RED),
    row(13, (i) => line(`M${60 + i * 52} 900V1200`, shade(RED), 4)),
    shape('M8 912L128 722H622L742 912L712 926L606 754H144L38 926Z', '#5f3a4f'),
    box(312, 788, 126, 104, TRIM, 8) + box(324, 800, 102, 80, '#ffd98a'),
    line('M375 800V880M324 840H426', TRIM, 8),
    stall(375 + STALLS.left) + stall(375 + STALLS.right),
    // The yard.
    shape('M0 1194H750V2000H0Z', earth),
    oval(375, 1440, 340, 150, tint(earth, 0.14)),
    row(16, (i) => {
      // For values from 0 to 1 a tuft starts at y 1230 or lower, so its blades, 20 high, stay
      // below the yard's edge at 1194.
      const [x, y] = [Math.round(20 + scattered(i, 4) * 700), Math.round(1230 + scattered(i, 9) * 460)];
      return line(`M${x} ${y}l-8 -15M${x} ${y}v-20M${x} ${y}l8 -15`, shade(earth), 5);
    }),
  );
}

/** A gate as high as a sheep's shoulder, with a sign for its number. */
export const gate = drawn(
  'gate',
  270,
  116,
  box(0, 12, 270, 22, WOOD, 6) + box(0, 76, 270, 22, WOOD, 6),
  line('M20 92L250 18', shade(WOOD), 14),
  row(6, (i) => box(2 + i * 49, 0, 22, 114, i % 2 ? WOOD : tint(WOOD, 0.16), 6)),
  box(72, 24, 126, 62, '#8a5a33', 12) + box(77, 28, 116, 52, TRIM, 9),
);

/** The same, swung out into the yard. */
export const openGate = drawn(
  'open-gate',
  70,
  160,
  shape('M2 20L16 0V114L2 116Z', shade(WOOD)),
  shape('M8 12L62 52V78L8 36ZM8 82L62 122V148L8 106Z', shade(WOOD)),
  row(3, (i) => at(12 + i * 22, 10 + i * 18, box(0, 0, 14, 110, i % 2 ? WOOD : tint(WOOD, 0.16), 5))),
);
