/*
 * Draws the things on the sushi counter as pieces of SVG, joined in order so that later ones cover
 * earlier ones. Towel and salmon come from one striped slab, and pillow and rice share a canvas
 * size, so that Level17 can change one picture into the other without a jump. The remaining things
 * keep their looks throughout the level.
 */
import { at, box, circle, colours, drawn, line, mirrored, oval, row, shade, shape, tint } from '../../look';

const SALMON = '#ff9257';
/**
 * For the stripes on both slabs, and for the fringe and band of the towel.
 */
const CREAM = '#ffe9d6';
/**
 * Towel and salmon use both measures. Pillow and rice take the width, but are 120 high; a change
 * to either height has to be made in both pictures of the pair.
 */
const SIZE = { width: 236, height: 112 };

/** Orange with white stripes, folded or sliced. */
const stripes = row(5, (i) => line(`M${40 + i * 42} 96Q${22 + i * 42} 50 ${62 + i * 42} 14`, CREAM, 9));
/**
 * One outline serves as dark edge, clip and coloured face, so a change here keeps the three in
 * line.
 */
const slab = 'M12 84Q8 22 60 14H190Q228 18 226 66Q226 92 200 92H30Q14 94 12 84Z';
/**
 * The darker copy lies 9 lower and shows as the thickness of the slab. The clip is needed because
 * the stripes run past the outline: they start at y 96, while the slab ends at about 92. Towel and
 * salmon both carry the id "slab", with the same path behind it.
 */
const slabWith = (colour: string) =>
  at(0, 9, shape(slab, shade(colour))) +
  `<clipPath id="slab"><path d="${slab}"/></clipPath><g clip-path="url(#slab)">${shape(slab, colour)}${stripes}</g>`;

/** A towel, rolled up: fringes on one side, a label on the other. */
export const towel = drawn(
  'towel',
  SIZE.width,
  SIZE.height,
  row(7, (i) => line(`M${206} ${30 + i * 10}L${230} ${32 + i * 10}`, CREAM, 6)),
  slabWith('#f58a4c'),
  line('M204 22V92', CREAM, 7),
  box(20, 70, 34, 30, colours.white, 4),
  line('M27 80H47M27 89H41', '#9db4c6', 4),
);

/** The same without fringe and label, and with a shine. */
export const salmon = drawn(
  'salmon',
  SIZE.width,
  SIZE.height,
  slabWith(SALMON),
  line('M52 26Q60 22 78 22', '#ffffff', 7),
);

/**
 * A grey outline lies 6 below the white one and gives the pillow its lower edge. The canvas must
 * stay the same as that of the rice, which takes its place.
 */
export const pillow = drawn(
  'pillow',
  SIZE.width,
  120,
  shape(
    'M14 16Q30 22 60 16Q118 8 176 16Q206 22 222 16Q230 14 228 24Q218 60 228 100Q230 112 218 108Q118 120 18 108Q6 112 8 100Q18 60 8 24Q6 14 14 16Z',
    '#d5dfea',
  ),
  shape(
    'M14 10Q30 16 60 10Q118 2 176 10Q206 16 222 10Q230 8 228 18Q218 54 228 92Q230 104 218 100Q118 110 18 100Q6 104 8 92Q18 54 8 18Q6 8 14 10Z',
    '#fdfdfb',
  ),
  line('M34 26Q44 38 58 40M202 26Q192 38 178 40M34 86Q44 74 58 72M202 86Q192 74 178 72', '#d5dfea', 5),
  circle(118, 56, 7, '#d5dfea'),
);

/**
 * The grains look scattered but lie the same each time, since multiples of the index are wrapped
 * by remainders. Grain 4 gets x 24 + 212 % 190 = 46, y 26 + 148 % 74 = 26 and a turn of 188 % 180
 * = 8. The remainders keep x within 24 to 213 and y within 26 to 99, inside the block of rice.
 */
const grains = row(34, (i) =>
  at(
    24 + ((i * 53) % 190),
    26 + ((i * 37) % 74),
    '<ellipse rx="9" ry="5" fill="#ffffff" stroke="#dfe3da" stroke-width="2"/>',
    1,
    (i * 47) % 180,
  ),
);
/**
 * The grains come last, or the pale block would cover them.
 */
export const rice = drawn(
  'rice',
  SIZE.width,
  120,
  box(12, 14, 212, 102, '#dcdfd2', 38),
  box(12, 8, 212, 100, '#f7f7f0', 38),
  grains,
);

// ---- Not even half of a meal ---------------------------------------------------------------------------

/** A swimming ring that was made to look like a doughnut. */
export const ring = drawn(
  'ring',
  200,
  170,
  oval(100, 92, 94, 72, '#d98f4d'),
  oval(100, 82, 94, 72, '#f2b26c'),
  shape(
    'M10 78Q12 14 100 12Q188 14 190 78Q178 96 160 88Q146 118 118 100Q92 124 70 102Q44 116 36 90Q18 98 10 78Z',
    '#f47fa6',
  ),
  oval(100, 76, 32, 22, '#c2703a'),
  oval(100, 81, 30, 18, '#8f98a8'),
  row(11, (i) =>
    at(
      100 + Math.round(Math.cos(i * 0.571) * 62),
      66 + Math.round(Math.sin(i * 0.571) * 38),
      line('M-7 0H7', [colours.white, colours.yellow, colours.cool][i % 3], 7),
      1,
      i * 50,
    ),
  ),
  // The valve.
  box(156, 108, 22, 26, '#dfe8f0', 5),
  box(152, 128, 30, 14, colours.cool, 6),
);

/** A bow tie, wrapped like a sweet. */
const wing =
  shape('M92 44L20 8Q6 4 6 18V82Q6 96 20 92L92 58Z', colours.purple) +
  line('M76 50L30 30M76 52L30 70', shade(colours.purple), 6) +
  circle(36, 50, 7, tint(colours.purple, 0.6)) +
  circle(22, 24, 6, tint(colours.purple, 0.6)) +
  circle(22, 78, 6, tint(colours.purple, 0.6));
/**
 * The wing is mirrored about 110, the middle of the 220 wide canvas, so its inner edge at 92 comes
 * back at 128. The knot spans 78 to 142 and is drawn afterwards to hide both edges.
 */
export const bowTie = drawn(
  'bow-tie',
  220,
  104,
  line('M70 50Q110 -14 150 50', '#5e4aa0', 7),
  wing,
  mirrored(110, wing),
  box(78, 24, 64, 56, shade(colours.purple), 20),
  box(78, 20, 64, 56, tint(colours.purple, 0.18), 20),
  line('M92 32V62', tint(colours.purple, 0.55), 7),
);

/** A button off a coat, as brown and round as a biscuit. */
export const coatButton = drawn(
  'coat-button',
  160,
  150,
  oval(80, 82, 74, 66, '#8d5a2e'),
  oval(80, 72, 74, 66, '#cf9350'),
  oval(80, 72, 56, 49, '#b97b3c'),
  oval(80, 76, 55, 46, '#dba562'),
  row(4, (i) => circle(64 + (i % 2) * 32, 60 + Math.floor(i / 2) * 28, 9, '#6b3f1d')),
  line('M64 60L96 88M96 60L64 88', colours.red, 6),
  line('M96 88Q120 110 142 96T156 120', colours.red, 5),
);

/** What stands ready for a meal that hasn't come. */
export const soySauce = drawn(
  'soy-sauce',
  130,
  76,
  oval(65, 44, 62, 30, '#2f4f8f'),
  oval(65, 34, 62, 30, '#4f78c4'),
  oval(65, 34, 50, 22, '#3a1d16'),
  line('M38 28Q48 20 62 20', 'rgba(255,255,255,.5)', 5),
);
