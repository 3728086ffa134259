/*
 * Draws the mosquito, its red belly and what each one wears, and the sleeping bag. Everything that
 * belongs to a mosquito is drawn on one sheet size at its final place, so the layers fit when they
 * are stacked with the same middle and width. Moving a part of the body therefore means moving the
 * clothes that lie on it, and a new end of the sting has to go into STING, by which the prefab
 * places the whole animal.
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
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/**
 * The full belly paints the chest once more in this colour, so that the red seems to begin behind
 * it.
 */
const SKIN = '#a9b4d3';
/** All parts of a mosquito are drawn on a sheet of this size. Its sting ends at `STING`. */
const SHEET = [250, 230] as const;
/** The end of the sting, from the middle of the sheet (y up). */
export const STING = { x: -117, y: -62 };

/**
 * Drawn upwards from the origin, so the turn swings a wing about its root on the back.
 */
const wing = (x: number, degrees: number) =>
  at(x, 84, faded(0.75, oval(0, -42, 21, 42, '#dff1ff')) + line('M0 -8V-70', '#b4cfe6', 4), 1, degrees);
/**
 * From the hip at height 118 to the knee at 152 and the foot at 192, whatever the lean. With x 120
 * and way -12 the knee is at x 108 and the foot at 103.2.
 */
const leg = (x: number, way: number) => line(`M${x} 118l${way} 34l${way * 0.4} 40`, '#55617d', 6);

/**
 * The keys are also the type of the parameter of mosquito, so a new look needs only a new entry
 * here. Each is drawn for the head around (84, 90).
 */
const eyes = {
  sweet: circle(84, 84, 17, colours.white) + circle(80, 87, 9, '#2d2430') + circle(83, 84, 3, colours.white),
  sly: circle(84, 84, 17, colours.white) + circle(79, 88, 8, '#2d2430') + line('M66 64L104 76', '#3d4764', 8),
  calm: line('M70 86Q84 98 98 86', '#3d4764', 6),
};

/** A mosquito that looks to the left. */
export const mosquito = (eye: keyof typeof eyes): Picture =>
  drawn(
    'mosquito',
    ...SHEET,
    wing(134, 12) + wing(152, 42),
    leg(120, -12) + leg(138, 4) + leg(154, 16),
    oval(186, 122, 54, 25, shade(SKIN)),
    oval(184, 118, 52, 23, tint(SKIN, 0.35)),
    row(3, (i) => line(`M${168 + i * 20} 99V137`, SKIN, 6)),
    oval(130, 104, 30, 27, SKIN),
    line('M58 110L8 176', '#55617d', 7),
    circle(84, 90, 36, SKIN),
    circle(96, 108, 8, '#f2a7b8'),
    line('M74 56Q66 32 50 30M94 56Q96 32 84 22', '#55617d', 5),
    eyes[eye],
  );

/** The belly of one who has had enough. */
export const fullBelly: Picture = drawn(
  'full-belly',
  ...SHEET,
  oval(190, 126, 60, 38, shade(colours.red)),
  oval(188, 121, 57, 35, colours.red),
  oval(172, 106, 20, 9, tint(colours.red, 0.5)),
  oval(130, 104, 30, 27, SKIN),
);

/**
 * The two white teeth belong to the cape and hang over the lower edge of the head, at 90 + 36 =
 * 126.
 */
export const cape: Picture = drawn(
  'cape',
  ...SHEET,
  shape(
    'M104 118Q150 130 186 100Q216 150 230 196Q206 178 190 196Q172 174 152 192Q140 168 120 178Z',
    '#2d2b45',
  ),
  shape('M106 120Q126 128 144 126Q140 160 122 176Z', colours.red),
  shape('M58 118L64 134L70 118Z', colours.white) + shape('M76 122L82 138L88 122Z', colours.white),
);

/**
 * Five petals at steps of 72 degrees close the circle around (104, 52), near the top of the head.
 */
const petal = (i: number) => at(104, 52, circle(0, -15, 11, colours.pink), 1, i * 72);
/**
 * The yellow middle comes last and covers the inner ends of the petals: they begin 4 from the
 * centre, and it reaches 9.
 */
export const blossom: Picture = drawn('blossom', ...SHEET, row(5, petal), circle(104, 52, 9, colours.yellow));

export const bib: Picture = drawn(
  'bib',
  ...SHEET,
  shape('M70 122Q92 134 114 118L122 172Q96 190 72 172Z', colours.white),
  line('M78 134Q94 142 110 132', '#cfd8e4', 4),
  circle(96, 158, 8, colours.red),
);

/**
 * Drawn upright around its own origin, then tipped by 24 degrees and set below the chest.
 */
export const carrot: Picture = drawn(
  'carrot',
  ...SHEET,
  at(
    118,
    156,
    shape('M-14 -20Q0 -28 14 -20Q10 20 0 40Q-10 20 -14 -20Z', colours.orange) +
      line('M0 -24V-44M-2 -24L-14 -40M2 -24L14 -40', colours.green, 7) +
      line('M-8 -6H0M2 8H8', shade(colours.orange), 4),
    1,
    24,
  ),
);

/** Somebody sleeps under the stars; the face is a picture of its own. */
export const sleepingBag: Picture = drawn(
  'sleeping-bag',
  460,
  170,
  shadow(230, 156, 220),
  box(4, 66, 170, 84, '#e9f1ff', 40),
  box(96, 34, 356, 122, shade(colours.orange), 60),
  box(96, 28, 356, 118, colours.orange, 58),
  row(5, (i) => line(`M${196 + i * 48} 30V144`, shade(colours.orange), 5)),
  line('M150 88H420', colours.yellow, 7),
);
