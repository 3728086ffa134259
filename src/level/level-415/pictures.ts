/*
 * Draws the two frogs, their tongues and knot, and the pond around them. Both frogs come from one
 * drawing that takes skin, mouth and dress, so they share an outline. Shapes are painted in the
 * order they are joined, which several pictures use to hide edges or to suggest a gap.
 */
import {
  backdrop,
  blend,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const GREEN = '#8cc63f';
/**
 * Mouth, tongue, tip and knot share this colour, so they read as one tongue where they meet.
 */
const TONGUE = '#f0799f';
/**
 * Also fills the notch in the leaf, which looks cut out because it matches the water.
 */
const POND = '#4fa7a8';

/** A frog that sits and looks at you; the middle of its mouth is at `MOUTH`. */
const frog = (name: string, skin: string, isOpen: boolean, dress: string) =>
  drawn(
    name,
    210,
    250,
    oval(105, 240, 84, 10, 'rgba(0,0,0,.13)'),
    oval(42, 208, 36, 28, shade(skin)) + oval(168, 208, 36, 28, shade(skin)),
    oval(105, 184, 58, 58, skin) + oval(105, 194, 38, 44, tint(skin, 0.55)),
    line('M70 176Q62 214 66 232M140 176Q148 214 144 232', shade(skin), 15),
    row(2, (i) => oval([60, 150][i], 236, 22, 9, shade(skin))),
    circle(56, 62, 31, skin) + circle(154, 62, 31, skin),
    oval(105, 106, 94, 60, skin),
    circle(56, 60, 20, '#ffffff') + circle(154, 60, 20, '#ffffff'),
    circle(62, 62, 11, '#2d2430') + circle(148, 62, 11, '#2d2430'),
    circle(66, 58, 4, '#ffffff') + circle(152, 58, 4, '#ffffff'),
    oval(32, 118, 14, 9, '#f7a48b') + oval(178, 118, 14, 9, '#f7a48b'),
    isOpen
      ? oval(105, 128, 40, 26, '#6d2438') + oval(105, 142, 24, 11, TONGUE)
      : line('M52 118Q105 152 158 118', shade(shade(skin)), 7),
    dress,
  );
/** From the middle of a frog's picture. */
export const MOUTH = -9;

/**
 * Coordinates are those of the frog's picture, whose middle is x 105. The crown's curve peaks at
 * 0, the upper edge, so a taller hat would be cut off.
 */
const topHat =
  oval(105, 50, 46, 9, colours.steel) +
  shape('M75 50L71 4Q105 -4 139 4L135 50Z', colours.steel) +
  shape('M74 38H136L135 50Q105 58 75 50Z', colours.red) +
  shape('M105 174L76 160V190ZM105 174L134 160V190Z', colours.red) +
  circle(105, 174, 8, shade(colours.red));
/**
 * A bow, eyelashes and five beads. Both bead lists are read with the same index, so they need
 * equal lengths; the heights dip to 176 in the middle to follow the neck.
 */
const ribbon =
  shape('M154 26L122 6Q114 28 124 46ZM154 26L186 6Q194 28 184 46Z', colours.pink) +
  circle(154, 26, 11, shade(colours.pink)) +
  line('M34 46L24 36M42 40L36 28M170 40L176 28M178 46L188 38', '#2d2430', 5) +
  row(5, (i) => circle([70, 86, 105, 124, 140][i], [166, 173, 176, 173, 166][i], 7, '#fffdf8'));

/**
 * Index 0 has the mouth shut and 1 has it open, the order in which Level_415 uses its frames.
 */
export const mister = [false, true].map((isOpen) => frog('mister', GREEN, isOpen, topHat));
export const missis = [false, true].map((isOpen) => frog('missis', '#5cbf8a', isOpen, ribbon));

/**
 * Nothing changes along its length, so it can be stretched in height without distorting a pattern.
 */
export const tongue = drawn(
  'tongue',
  26,
  100,
  box(0, 0, 26, 100, TONGUE),
  box(0, 0, 6, 100, tint(TONGUE, 0.25)),
);
/**
 * Twice as wide as the tongue, 52 to 26, so it stands out as a round end.
 */
export const tip = drawn('tip', 52, 52, circle(26, 26, 25, TONGUE), oval(20, 16, 10, 6, tint(TONGUE, 0.4)));

/** Two tongues in a bow. */
export const knot = drawn(
  'knot',
  190,
  130,
  line('M88 76Q60 104 44 120M102 76Q130 104 146 120', shade(TONGUE), 24),
  line(
    'M95 64C60 4 12 12 16 56C20 96 70 82 95 64C130 4 178 12 174 56C170 96 120 82 95 64',
    shade(TONGUE),
    30,
  ),
  line('M95 64C60 4 12 12 16 56C20 96 70 82 95 64C130 4 178 12 174 56C170 96 120 82 95 64', TONGUE, 22),
  circle(95, 64, 22, shade(TONGUE)),
  circle(95, 62, 19, TONGUE),
  oval(88, 55, 7, 5, tint(TONGUE, 0.5)),
);

/**
 * 10 units wider than the 750-wide pond.
 */
export const cord = drawn('cord', 760, 10, box(0, 2, 760, 6, colours.red, 3));
/**
 * The clapper comes first; the body then covers its upper half, down to 42.
 */
export const bell = drawn(
  'bell',
  44,
  50,
  circle(22, 42, 7, shade(colours.yellow)),
  shape('M22 4C38 4 36 24 42 38Q22 46 2 38C8 24 6 4 22 4Z', colours.yellow),
  line('M14 14Q11 22 10 28', tint(colours.yellow, 0.6), 4),
);

/**
 * The darker oval lies 12 lower and shows as the leaf's thickness. The notch comes last, so it
 * cuts the veins too.
 */
export const leaf = drawn(
  'leaf',
  320,
  136,
  oval(160, 76, 156, 56, shade('#4fae62')),
  oval(160, 64, 156, 56, '#6cc873'),
  line('M160 64L34 44M160 64L70 104M160 64L176 118M160 64L262 96M160 64L130 12', shade('#6cc873'), 5),
  shape('M160 64L316 40V8H232Z', POND),
);

/**
 * `y` is the foot, and the stem grows up from it. With foot 212 and height 150 the stem ends at
 * 62, and the brown head reaches from 22 to 106.
 */
const reed = (x: number, y: number, height: number): string =>
  line(`M${x} ${y}Q${x + 8} ${y - height / 2} ${x} ${y - height}`, '#3f8f5a', 9) +
  box(x - 11, y - height - 40, 22, 84, '#8a5a33', 11);

/** It holds one end of the cord. */
export const tiedReed = drawn(
  'tied-reed',
  60,
  230,
  reed(30, 212, 150),
  oval(30, 214, 24, 8, tint(POND, 0.3)),
  line('M20 112H40M20 120H40', colours.red, 7) + line('M36 118L46 138M30 118L32 140', colours.red, 5),
);

/** A pond in the evening, with a mossy stone on each side. */
export function pond() {
  // The water begins here and is 970 high, which fills the picture down to 2000.
  const shore = 1030;
  // `x` is the stone's middle. Its dark patch in the water goes first, then the stone, then moss
  // with a ragged lower edge.
  const stone = (x: number): string =>
    oval(x, 1152, 150, 40, blend(POND, '#1f5560', 0.35)) +
    shape(
      `M${x - 128} 1146Q${x - 136} 1044 ${x - 60} 1034H${x + 60}Q${x + 136} 1044 ${x + 128} 1146Q${x} 1184 ${x - 128} 1146Z`,
      '#9aa39b',
    ) +
    shape(
      `M${x - 126} 1082Q${x - 118} 1040 ${x - 60} 1034H${x + 60}Q${x + 118} 1040 ${x + 126} 1082Q${x + 96} 1066 ${x + 70} 1088Q${x + 34} 1062 ${x} 1084Q${x - 40} 1062 ${x - 74} 1088Q${x - 100} 1066 ${x - 126} 1082Z`,
      '#86b95a',
    );
  // The hills reach down to 1100, and the water painted after them cuts them off at the shore.
  // Ripples are scattered by a remainder: i = 3 gives x 30 + 699 % 620 = 109 and y 1228. The
  // stones stand 238 to each side of the middle, 375.
  return backdrop(
    'pond',
    box(0, 0, 750, 2000, '#ffe3b8'),
    circle(375, 880, 210, '#fff1cf') + circle(375, 880, 140, '#ffd27a'),
    shape('M0 960Q160 860 330 950T750 920V1100H0Z', '#b9cf86'),
    shape('M0 1000Q200 930 420 990T750 970V1100H0Z', '#8fbf6e'),
    box(0, shore, 750, 970, POND),
    row(14, (i) =>
      line(`M${30 + ((i * 233) % 620)} ${shore + 36 + i * 54}q18 -9 36 0t36 0`, tint(POND, 0.28), 5),
    ),
    reed(330, 1046, 150) + reed(368, 1050, 210) + reed(412, 1046, 120),
    stone(137) + stone(613),
  );
}
