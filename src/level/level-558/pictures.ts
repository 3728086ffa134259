import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const SKIN = '#62b558';
const DARK = '#3f8f4c';
const MIDDLE = 350;

/** All parts of the head are drawn on a sheet of this size, so that they lie over each other as they are. */
const SHEET = [700, 760] as const;

const bothSides = (shapes: string) => shapes + mirrored(MIDDLE, shapes);

const upperJaw = (y: number, eyes: string) =>
  at(
    0,
    y,
    bothSides(circle(205, 84, 74, DARK) + circle(205, 78, 70, SKIN) + eyes) +
      shape('M54 300Q30 128 190 112H510Q670 128 646 300Q350 250 54 300Z', DARK) +
      shape('M58 284Q36 120 192 106H508Q664 120 642 284Q350 236 58 284Z', SKIN) +
      bothSides(oval(302, 168, 15, 10, DARK) + oval(130, 190, 26, 15, tint(SKIN, 0.25))) +
      line('M250 128H450', tint(SKIN, 0.3), 9) +
      row(7, (i) => {
        const x = 116 + i * 78;
        const edge = 286 - 24 * (1 - ((x - MIDDLE) / 290) ** 2);
        return shape(
          `M${x - 26} ${edge - 6}H${x + 26}L${x + 4} ${edge + 40}Q${x} ${edge + 46} ${x - 4} ${edge + 40}Z`,
          '#fffdf4',
        );
      }),
  );

const openEyes =
  circle(205, 76, 46, '#fffdf4') + circle(214, 88, 24, '#2d2430') + circle(222, 78, 8, '#ffffff');
const shutEyes = line('M172 66L226 84L172 104', '#2d2430', 12);

export const upper: Picture = drawn('croc-upper', ...SHEET, upperJaw(0, openEyes));
/** Shut, with a snap. */
export const bitten: Picture = drawn('croc-bitten', ...SHEET, upperJaw(238, shutEyes));

export const throat: Picture = drawn(
  'croc-throat',
  ...SHEET,
  shape('M62 250H638L652 560H48Z', '#9c3346'),
  shape('M110 330Q350 290 590 330L600 560H100Z', '#7d2438'),
  oval(MIDDLE, 560, 210, 74, '#f2879a'),
  line('M350 500V600', '#d9677d', 8),
);

/** What little is seen between jaws that are shut. */
export const gap: Picture = drawn('croc-gap', ...SHEET, shape('M80 490H620V600H80Z', '#7d2438'));

/** In front of the roots of the teeth. */
export const lower: Picture = drawn(
  'croc-lower',
  ...SHEET,
  shadow(MIDDLE, 730, 330),
  shape('M34 520Q350 606 666 520L650 650Q630 736 510 738H190Q70 736 50 650Z', DARK),
  shape('M34 520Q350 606 666 520L652 632Q630 716 510 718H190Q70 716 48 632Z', SKIN),
  line('M34 522Q350 608 666 522', '#f2879a', 20),
  bothSides(oval(150, 630, 30, 17, tint(SKIN, 0.25)) + circle(236, 674, 9, DARK)),
);

export const tooth: Picture = drawn(
  'tooth',
  82,
  170,
  shape('M2 170V60Q4 4 41 2Q78 4 80 60V170Z', '#e3d9c3'),
  shape('M2 170V60Q4 4 41 2Q66 4 68 60V170Z', '#fffdf4'),
  line('M18 60Q20 28 34 22', colours.white, 8),
);

/** A long building block. */
export const brick: Picture = drawn(
  'brick',
  112,
  250,
  // Its studs are at its side while it stands.
  row(
    4,
    (i) => box(84, 14 + i * 60, 28, 42, shade(colours.red), 7) + box(84, 14 + i * 60, 26, 34, colours.red, 7),
  ),
  box(0, 0, 92, 250, shade(colours.red), 9),
  box(6, 0, 86, 244, colours.red, 9),
  box(72, 10, 10, 226, tint(colours.red, 0.4), 5),
);
