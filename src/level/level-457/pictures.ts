/*
 * Draws the pictures of the fish level as vector shapes: the cat with its mouth shut and open, the
 * empty bowl and the wet prints. Both cats come from catWith, which paints the same body on the
 * same 440 by 520 canvas and lays the given face on top. The level can therefore swap one frame
 * for the other without the cat moving.
 */
import fish from 'noto:tropical-fish';
import {
  at,
  box,
  circle,
  drawn,
  inside,
  line,
  mirrored,
  oval,
  placed,
  row,
  shadow,
  shape,
  tint,
} from '../../look';

/**
 * Shared by body and faces, so a change of colour reaches both cats.
 */
const FUR = '#8793ad';
const DARK = '#6b7590';
const PALE = '#f4f1ee';

/**
 * Adds a mirror image about x 220, the middle of the 440 wide cat: a paw at x 160 gets its twin at
 * 280. What must not be mirrored stays outside. The pupils of the silent cat, at 158 and 306, are
 * both 12 to the right of their eyes' centres, 146 and 294; mirrored, they would squint.
 */
const both = (shapes: string): string => shapes + mirrored(220, shapes);

/** Sits on the floor; nobody would call its cheeks slim. */
const catWith = (name: string, ...face: string[]) =>
  drawn(
    name,
    440,
    520,
    shadow(220, 500, 170),
    line('M340 470Q430 470 410 380Q400 340 372 350', DARK, 34),
    shape('M110 480Q90 300 220 290T330 480Q330 500 220 500T110 480Z', FUR),
    oval(220, 410, 62, 80, PALE),
    both(oval(160, 482, 46, 24, PALE)),
    both(shape('M52 130L58 6Q120 20 160 62Z', FUR) + shape('M74 108L76 38Q112 46 134 74Z', '#f2a7b0')),
    oval(220, 172, 176, 132, FUR),
    row(3, (i) => line(`M${190 + i * 30} 46V${84 + (i % 2) * 14}`, DARK, 13)),
    both(line('M52 168H96M56 196L98 190', DARK, 11)),
    ...face,
  );

/**
 * The two big ovals reach just past the middle, to 222 and 218, and the smaller one covers the
 * notch where they meet. Faces paint this before nose and whiskers, which would otherwise vanish
 * beneath it.
 */
const cheeks = both(oval(130, 232, 92, 76, PALE)) + oval(220, 226, 60, 56, PALE);
const nose = shape('M202 186Q220 178 238 186Q232 206 220 208Q208 206 202 186Z', '#e8788a');
/**
 * White on pale fur, so each face adds them after the cheeks and they show mostly against the
 * darker head.
 */
const whiskers = both(line('M70 226L-6 212M70 246L-2 258', '#ffffff', 6));

/** It looks up to the ceiling and says nothing. It can't. */
export const silent = catWith(
  'cat-silent',
  both(oval(146, 138, 30, 32, '#ffffff')),
  row(2, (i) => circle([158, 306][i], 122, 16, '#2d2430') + circle([163, 311][i], 116, 5, '#ffffff')),
  cheeks,
  both(oval(92, 232, 24, 15, '#f7b8bd')),
  line('M206 232Q220 240 234 232', DARK, 8),
  nose,
  whiskers,
  shape('M240 238Q256 258 250 270Q240 280 232 268Q230 256 240 238Z', '#6fc7f5'),
);

/**
 * Used twice: painted as the dark mouth, then given to inside as the outline that cuts the water.
 * It spans y 178 to 346 and the water box starts at 236, so the upper part stays dark. The box may
 * be larger than the mouth, since whatever sticks out is cut away.
 */
const throat = oval(220, 262, 108, 84, '#6d2438');
/** There it is, and there is room to swim. */
export const speaking = catWith(
  'cat-speaking',
  both(line('M118 142Q146 112 174 142', '#2d2430', 12)),
  cheeks,
  throat,
  inside(
    'cat-mouth',
    throat,
    box(100, 236, 240, 130, '#6fc7f5') +
      line('M104 238q14 -10 28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0', tint('#6fc7f5', 0.5), 10),
  ),
  placed(fish, 222, 270, 132),
  both(shape('M150 200L172 192L166 228Z', '#ffffff')),
  nose,
  whiskers,
);

/** Nobody is at home. */
export const bowl = drawn(
  'bowl',
  280,
  250,
  shadow(140, 238, 90),
  inside(
    'fish-bowl',
    circle(140, 134, 104, '#ffffff'),
    box(0, 0, 280, 260, '#e4f6fd') +
      box(0, 116, 280, 140, '#7fd0f0') +
      oval(140, 116, 108, 11, '#b4e6f8') +
      oval(140, 236, 100, 34, '#f0cf8a') +
      line('M90 220Q76 186 92 160Q104 136 92 116', '#5cb874', 11) +
      line('M106 222Q116 196 106 172', '#79cd8c', 9) +
      shape('M160 214V186Q160 172 176 172H200Q216 172 216 186V214Z', '#d98aa0') +
      oval(188, 204, 13, 16, '#8a4a62'),
  ),
  `<circle cx="140" cy="134" r="104" fill="none" stroke="#a8d8ea" stroke-width="8"/>`,
  oval(140, 36, 66, 13, '#c8ebf6') + oval(140, 35, 54, 8, '#eefaff'),
  line('M66 110Q74 76 100 60', '#ffffff', 11),
);

/** Wet paws went this way. */
export const pawPrints = drawn(
  'paw-prints',
  300,
  130,
  row(4, (i) =>
    at(
      38 + i * 74,
      34 + (i % 2) * 44 + i * 8,
      oval(0, 6, 13, 10, '#8cc8e6') + row(3, (k) => circle(-12 + k * 12, -9 - (k % 2) * 4, 5, '#8cc8e6')),
      1,
      80,
    ),
  ),
);
