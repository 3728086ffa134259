/*
 * Draws the stand as SVG: roll, cart, awning and dog. Later shapes are painted over earlier ones,
 * so the order of the arguments decides what lies in front. The roll and the dog are functions
 * that take the changing shapes as extra strings, which keeps the two versions of each alike in
 * everything else.
 */
import {
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  mirrored,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/**
 * Highlights and shadows are derived from such base colours with tint and shade, so one change
 * here recolours the whole crust.
 */
const CRUST = '#e9a04c';
const CRUMB = '#ffe9bf';
const INK = '#3d2418';

/** An open roll as long as a dachshund. */
const roll = (name: string, ...filling: string[]) =>
  drawn(
    name,
    470,
    190,
    oval(235, 168, 214, 18, 'rgba(0,0,0,.14)'),
    shape('M20 92Q14 20 96 16H374Q456 20 450 92Q440 130 380 130H90Q30 130 20 92Z', CRUST),
    shape('M44 64Q52 30 104 28H366Q418 30 426 64Q400 46 350 46H120Q70 46 44 64Z', tint(CRUST, 0.35)),
    shape('M34 96Q40 62 104 60H366Q430 62 436 96Q420 128 370 128H100Q50 128 34 96Z', CRUMB),
    oval(235, 98, 176, 24, shade(CRUMB)),
    ...filling,
    shape('M16 104Q40 126 110 126H360Q430 126 454 104Q462 172 372 174H98Q8 172 16 104Z', CRUST),
    shape('M24 116Q44 134 110 134H360Q426 134 446 116Q440 142 364 142H106Q34 142 24 116Z', tint(CRUST, 0.35)),
    line('M80 160H390', shade(CRUST), 6),
  );

const SAUSAGE = '#c9523f';
/**
 * The filling goes in after the crumb and before the front crust, so the sausage lies in the roll,
 * not on it. It runs from 4 to 466 while the bread ends at 20 and 450, so it sticks out on both
 * sides. Each mustard wave is 76 wide: five of them lead from 44 to 424.
 */
export const rolls = {
  empty: roll('empty'),
  filled: roll(
    'filled',
    box(4, 62, 462, 66, shade(SAUSAGE), 33),
    box(4, 58, 462, 62, SAUSAGE, 31),
    line('M40 76H400', tint(SAUSAGE, 0.45), 9),
    line(`M44 98${'q19 -26 38 0t38 0'.repeat(5)}`, colours.yellow, 13),
  ),
};

/** The cart below its counter. */
export const cart = drawn(
  'cart',
  640,
  300,
  shadow(320, 284, 290),
  row(2, (i) => {
    // The wheels stand at 130 and 510, evenly about the middle of the 640 wide cart.
    const x = 130 + i * 380;
    return (
      circle(x, 240, 50, colours.steel) + circle(x, 240, 34, colours.grey) + circle(x, 240, 11, colours.steel)
    );
  }),
  box(30, 36, 580, 190, colours.red, 18),
  inside(
    'cart-side',
    box(30, 36, 580, 190, '#000', 18),
    row(10, (i) => box(50 + i * 64, 36, 32, 190, colours.white)) + box(30, 36, 580, 18, 'rgba(0,0,0,.14)'),
  ),
  box(0, 0, 640, 46, shade(colours.wood), 14),
  box(0, 0, 640, 36, colours.wood, 14),
);

/**
 * One stripe of the awning with its rounded hem. The stripe is 70 wide at the top and 80 at the
 * bottom, so eight of them span 40 to 600 above and 0 to 640 below, and the roof slopes outwards.
 * It reaches to 98, over the hem that begins at 96, so no gap shows between them.
 */
const scallop = (i: number, colour: string): string =>
  shape(`M${i * 80} 96h80q0 50 -40 50t-40 -50Z`, colour) +
  shape(`M${40 + i * 70} 12h70L${i * 80 + 80} 98h-80Z`, colour);

/** The roof over it, on two poles. */
export const awning = drawn(
  'awning',
  640,
  560,
  row(2, (i) => box(36 + i * 552, 60, 16, 500, colours.white, 6)),
  row(8, (i) => scallop(i, i % 2 ? colours.white : colours.red)),
);

const BROWN = '#a4623c';

/**
 * The far legs come first and darker, then the near ones, then the body over the tops of both. Eye
 * and extras come last, or the head would cover them.
 */
const dachshund = (name: string, eye: string, ...over: string[]) =>
  drawn(
    name,
    520,
    230,
    shadow(250, 214, 220),
    line('M52 116Q18 100 14 58', shade(BROWN), 16),
    row(2, (i) => box(96 + i * 236, 150, 34, 62, shade(shade(BROWN)), 15)),
    row(2, (i) => box(62 + i * 236, 150, 36, 64, shade(BROWN), 15)),
    box(40, 92, 340, 92, shade(BROWN), 46),
    box(40, 88, 340, 86, BROWN, 43),
    line('M90 106H290', tint(BROWN, 0.25), 9),
    shape('M318 150Q326 60 392 34Q440 26 452 70Q448 130 372 166Z', BROWN),
    shape('M420 46Q470 60 508 82Q518 108 490 112Q430 116 410 92Z', tint(BROWN, 0.2)),
    oval(502, 88, 13, 11, INK),
    shape('M388 40Q346 40 338 92Q338 140 366 138Q398 130 406 62Z', shade(BROWN)),
    box(336, 132, 60, 18, colours.cool, 9),
    eye,
    ...over,
  );

const drop = (x: number, y: number): string =>
  shape(`M${x} ${y - 18}Q${x + 14} ${y + 4} ${x} ${y + 12}Q${x - 14} ${y + 4} ${x} ${y - 18}Z`, '#6fc7f5');

/**
 * In SVG y grows downwards: a mouth from 104 bent towards 96 frowns, and one from 98 bent towards
 * 112 smiles.
 */
export const dachshunds = {
  worried: dachshund(
    'worried',
    circle(436, 62, 14, '#ffffff') + circle(434, 56, 8, INK) + line('M418 40Q436 28 452 36', INK, 5),
    line('M440 104Q462 96 482 103', INK, 5),
    drop(388, 14),
    mirrored(388, drop(356, 26)),
  ),
  relieved: dachshund(
    'relieved',
    line('M424 64Q436 50 448 64', INK, 6),
    line('M442 98Q466 112 488 98', INK, 5),
  ),
};
