/*
 * Draws the nuts whole, broken and shelled, and the stone, the hand, the table and the jar. Depth
 * comes from one trick used throughout: a darker shape below, and a lighter, smaller or shifted
 * one on top. The whole nuts and the kernels are lists in the order of itemType's numbers, while
 * the shells go by its key names, so a new kind needs an entry in all three. The jar comes in
 * separate layers, so that kernels can lie between its back and its front.
 */
import chestnut from 'noto:chestnut';
import type { Picture } from '../../engine';
import { box, circle, colours, drawn, line, oval, placed, shade, shape, tint } from '../../look';

/**
 * The marks on the walnut and the macadamia have fixed coordinates for 100, so another size would
 * put them out of place.
 */
const SIZE = 100;
const MIDDLE = SIZE / 2;

/**
 * Shared by the whole nuts and their shells, so the pieces match. The chestnut's colour serves its
 * shell alone, as the whole one is a ready-made icon.
 */
const SHELL = { walnut: '#c28e57', chestnut: '#8a3b20', macadamia: '#8f5a38' };

/**
 * The lighter disc is shifted by 2 to the left and 4 up, which leaves a dark rim of 1 at the top
 * and 9 at the bottom. The dark disc stays in the very middle, so the outline doesn't wobble when
 * roll() turns the nut.
 */
const round = (colour: string, ...marks: string[]) => [
  circle(MIDDLE, MIDDLE, 48, shade(colour)),
  circle(MIDDLE - 2, MIDDLE - 4, 43, colour),
  ...marks,
];

/**
 * The seam down the middle is shaded twice to stand out from the wrinkles on either side, and the
 * gleam comes last, on top of them.
 */
const walnut = drawn(
  'walnut',
  SIZE,
  SIZE,
  ...round(
    SHELL.walnut,
    line('M50 4Q40 26 50 50T50 96', shade(shade(SHELL.walnut)), 6),
    line('M30 18Q20 34 32 46M16 44Q30 58 22 70M36 60Q26 76 38 88', shade(SHELL.walnut), 5),
    line('M68 16Q80 30 66 42M84 44Q68 56 80 70M64 62Q74 76 62 88', shade(SHELL.walnut), 5),
    oval(32, 26, 9, 6, tint(SHELL.walnut, 0.5)),
  ),
);
const macadamia = drawn(
  'macadamia',
  SIZE,
  SIZE,
  ...round(
    SHELL.macadamia,
    oval(32, 28, 13, 9, tint(SHELL.macadamia, 0.45)),
    line('M62 30Q74 50 62 72', '#5d3520', 6),
    circle(70, 22, 4, '#5d3520'),
    circle(30, 66, 3, '#5d3520'),
  ),
);

/** Whole nuts, in the order of their kinds. */
export const wholeNuts: Picture[] = [
  walnut,
  drawn('chestnut', SIZE, SIZE, placed(chestnut, MIDDLE, MIDDLE, 104)),
  macadamia,
];

/**
 * Round on the left and jagged on the right, where the shell broke. The inner shape repeats the
 * outline a little smaller, so a dark edge remains.
 */
const half = (name: string, colour: string): Picture =>
  drawn(
    name,
    64,
    72,
    shape('M60 4Q4 8 4 36Q4 64 60 68Q46 52 54 36Q46 20 60 4Z', shade(colour)),
    shape('M50 10Q8 16 8 36Q8 54 44 60Q36 48 40 36Q36 22 50 10Z', colour),
  );

/** What flies off a broken nut. */
export const shells: Record<string, Picture> = {
  hetao: half('walnutShell', SHELL.walnut),
  banli: half('chestnutShell', SHELL.chestnut),
  xiaweiyiguo: half('macadamiaShell', SHELL.macadamia),
};

/**
 * For round kernels. The walnut's is lobed and has its own drawing, but all three share the size
 * of 64 by 64.
 */
const kernel = (name: string, colour: string, ...marks: string[]): Picture =>
  drawn(name, 64, 64, circle(32, 32, 30, shade(colour)), circle(31, 29, 26, colour), ...marks);

/** What was inside, in the order of the kinds. */
export const kernels: Picture[] = [
  drawn(
    'walnutKernel',
    64,
    64,
    shape(
      'M32 6Q46 -2 54 10Q66 20 58 34Q62 52 46 58Q38 66 32 56Q26 66 18 58Q2 52 6 34Q-2 20 10 10Q18 -2 32 6Z',
      '#c98d4e',
    ),
    shape(
      'M32 12Q44 4 50 14Q58 22 52 33Q54 46 43 52Q36 56 32 48Q28 56 21 52Q10 46 12 33Q6 22 14 14Q20 4 32 12Z',
      '#eac07f',
    ),
    line('M32 12V50M22 18Q26 26 18 32M42 18Q38 26 46 32M22 44Q26 40 24 36M42 44Q38 40 40 36', '#c98d4e', 4),
  ),
  kernel('chestnutKernel', '#f2c65c', line('M18 18Q30 30 22 46M40 12Q48 28 42 48', '#d9a23a', 4)),
  kernel('macadamiaKernel', '#fbedc8', oval(23, 22, 8, 5, '#ffffff')),
];

/** Flat below, where it strikes. */
export const stonePicture = drawn(
  'stone',
  180,
  130,
  shape('M20 118Q0 96 14 60Q30 14 88 8Q150 4 168 54Q182 96 162 118Q90 134 20 118Z', '#76808c'),
  shape('M26 104Q8 86 22 56Q36 18 88 14Q142 10 158 52Q170 84 156 104Q90 118 26 104Z', '#a7b0ba'),
  shape('M36 56Q46 28 84 24Q66 40 64 58Q48 66 36 56Z', '#c6cdd5'),
  oval(128, 74, 9, 6, '#8e98a3'),
  oval(108, 92, 5, 4, '#8e98a3'),
);

export const crackPicture = drawn(
  'crack',
  56,
  70,
  line('M30 4L20 22L36 34L22 50L32 66M36 34L50 40', '#4f5862', 6),
);

/**
 * In the stone's own two greys, the darker one for the lower face.
 */
export const chip = drawn(
  'chip',
  60,
  52,
  shape('M6 34L22 4L50 10L56 36L30 50Z', '#a7b0ba'),
  shape('M6 34L30 50L56 36L34 32Z', '#76808c'),
);

/** The end of a sleeve. */
export const cuff = (colour: string): Picture =>
  drawn('cuff', 130, 62, box(8, 0, 114, 50, colour, 16), box(0, 30, 130, 32, tint(colour, 0.6), 14));

/** A board over the whole screen, seen a little from above. */
export const tableTop = (colour: string): Picture =>
  drawn(
    'tableTop',
    750,
    190,
    box(0, 0, 750, 120, tint(colour, 0.25)),
    line('M20 26H250M330 40H560M120 66H420M540 84H730M60 100H220', tint(colour, 0.1), 5),
    box(0, 112, 750, 56, colour),
    box(0, 160, 750, 10, shade(colour)),
    box(0, 170, 750, 20, 'rgba(0,0,0,.1)'),
  );

/** The jar stands before what lies in it: one sees through its front. */
export const JAR = { width: 270, height: 270, wall: 16 };
/**
 * The pale body of the jar without an outline, which jarFront adds.
 */
export const jarBack = drawn(
  'jarBack',
  JAR.width,
  JAR.height,
  box(6, 4, 258, 262, 'rgba(214,240,250,.75)', 40),
);
/**
 * The rect has no filling, so whatever lies between the two layers stays visible. Its line of 10
 * runs round the middle of the wall, from 3 to 267, and so isn't cut off by the picture's edge of
 * 270.
 */
export const jarFront = drawn(
  'jarFront',
  JAR.width,
  JAR.height,
  `<rect x="8" y="6" width="254" height="258" rx="38" fill="none" stroke="#8cc3d9" stroke-width="10"/>`,
  line('M34 50V200', 'rgba(255,255,255,.8)', 12),
  line('M34 224V230', 'rgba(255,255,255,.8)', 12),
);
export const jarRim = drawn(
  'jarRim',
  250,
  30,
  box(0, 0, 250, 30, '#8cc3d9', 15),
  box(6, 4, 238, 14, '#c4e6f2', 7),
);
/**
 * The darker sheet lies lower and shows as a strip of 6 under the paper, like a thick edge.
 */
export const jarLabel = drawn(
  'jarLabel',
  180,
  104,
  box(0, 4, 180, 100, shade(colours.paper), 18),
  box(0, 0, 180, 98, colours.paper, 18),
);

/**
 * Here length is the y at which the finger ends, not how long it is: 106 gives a line of 46, from
 * 60 down. The lighter line is 7 narrower, which leaves a rim of 3.5 on each side. The upper ends
 * are hidden by the back of the hand, so grip must draw that after the fingers.
 */
const finger = (x: number, length: number) =>
  line(`M${x} 60V${length}`, shade(colours.skin), 34) + line(`M${x} 56V${length - 3}`, colours.skin, 27);

/** A hand that holds something from above. */
export const grip = drawn(
  'grip',
  150,
  130,
  line('M30 56Q12 74 20 98', shade(colours.skin), 30),
  line('M32 54Q16 72 22 95', colours.skin, 23),
  box(18, 6, 114, 76, shade(colours.skin), 36),
  finger(46, 106),
  finger(75, 112),
  finger(104, 108),
  finger(130, 96),
  box(22, 4, 110, 66, colours.skin, 32),
);
