/*
 * Draws long food for a given number of cells, at 100 units a cell. `food` picks the list by
 * length and the kind by index, then passes the length in units to the drawing function. Ends and
 * wrappers are measured back from the right edge, so they move along with the length, while stroke
 * widths and the height stay the same.
 */
import type { Picture } from '../../engine';
import { box, circle, drawn, line, oval, row, shade, shape, tint } from '../../look';

// Long food from above, each 100 units high.

const baguette = (length: number): Picture =>
  drawn(
    'baguette',
    length,
    100,
    box(6, 20, length - 12, 68, '#b06a28', 34),
    box(6, 14, length - 12, 66, '#e5a04a', 33),
    box(26, 20, length - 60, 16, '#f3c37c', 8),
    row(Math.floor((length - 60) / 48), (i) => line(`M${38 + i * 50} 62L${62 + i * 50} 30`, '#fbe3b4', 12)),
  );

/**
 * The grooves stop at length - 66, short of the pale cut face centred at length - 36. Its five
 * seeds are 1.26 radians apart, about a fifth of a turn.
 */
const cucumber = (length: number): Picture =>
  drawn(
    'cucumber',
    length,
    100,
    box(8, 20, length - 16, 66, '#3c7d3a', 33),
    box(8, 15, length - 16, 64, '#63ad4f', 32),
    row(3, (i) => line(`M34 ${30 + i * 17}H${length - 66}`, '#8fcf6e', 5)),
    oval(length - 36, 47, 20, 27, '#e4f3c2'),
    row(5, (i) => oval(length - 36 + 10 * Math.cos(i * 1.26), 47 + 14 * Math.sin(i * 1.26), 3, 4, '#a9cf86')),
  );

/**
 * The tied ends come first so that the body covers their points. At length 200 the three marks
 * start at 66, 96 and 126, around the middle.
 */
const sausage = (length: number): Picture =>
  drawn(
    'sausage',
    length,
    100,
    shape(`M26 50L4 34V66Z M${length - 26} 50L${length - 4} 34V66Z`, '#a23f30'),
    box(16, 22, length - 32, 64, '#a23f30', 32),
    box(16, 17, length - 32, 62, '#d9604a', 31),
    box(40, 24, length - 84, 12, '#ee8f77', 6),
    row(3, (i) => line(`M${length / 2 - 34 + i * 30} 66l12 -20`, '#a23f30', 6)),
  );

/**
 * The wrapper comes last and hides the edge of the bar: at length 200 it begins at 138, while the
 * last square of a row reaches 106 + 38 = 144.
 */
const chocolate = (length: number): Picture =>
  drawn(
    'chocolate',
    length,
    100,
    box(8, 14, length - 16, 78, '#4f2d1b', 12),
    box(8, 10, length - 16, 74, '#7a4a2e', 12),
    row((length / 50) * 2 - 2, (i) => {
      // The count above is twice this number, which fills exactly two rows. Length 200 gives 3
      // columns and 6 squares; square 4 falls in column 1 of the second row, at x 62, y 48.
      const columns = length / 50 - 1;
      const x = 18 + (i % columns) * 44;
      const y = 17 + Math.floor(i / columns) * 31;
      return box(x, y, 38, 27, '#97613f', 6) + box(x + 5, y + 4, 24, 5, '#b98058', 2.5);
    }),
    box(length - 62, 6, 56, 84, '#c94f6d', 10),
    box(length - 62, 6, 12, 84, '#f4d9e0', 4),
  );

/**
 * The leaves meet at 48, 50 and are painted first, so the root covers where they join. The grooves
 * shorten towards the tip: 15, 13, then 11.
 */
const carrot = (length: number): Picture =>
  drawn(
    'carrot',
    length,
    100,
    row(3, (i) => line(`M48 50Q26 ${30 + i * 20} 10 ${20 + i * 30}`, i % 2 ? '#63ad4f' : '#3c7d3a', 13)),
    shape(
      `M40 52Q38 18 70 18L${length - 14} 44Q${length - 2} 52 ${length - 14} 60L70 88Q40 88 40 52Z`,
      '#c9661f',
    ),
    shape(
      `M40 48Q38 14 70 14L${length - 14} 42Q${length - 4} 48 ${length - 14} 55L70 81Q40 81 40 48Z`,
      '#f58a35',
    ),
    row(3, (i) => line(`M${74 + i * 34} ${24 + i * 5}v${15 - i * 2}`, '#c9661f', 6)),
  );

/**
 * The blue band runs from 52 to length - 40, just where the pale end begins; at length 200 that is
 * 160.
 */
const milk = (length: number): Picture =>
  drawn(
    'milk',
    length,
    100,
    box(8, 12, length - 16, 80, '#b9cddd', 12),
    box(8, 8, length - 16, 76, '#ffffff', 12),
    box(52, 8, length - 92, 76, '#5ac8fa'),
    shape(
      `M${length - 40} 8H${length - 20}Q${length - 8} 8 ${length - 8} 20V72Q${length - 8} 84 ${length - 20} 84H${length - 40}Z`,
      '#dcebf5',
    ),
    circle(30, 46, 15, shade('#e8635c')) +
      circle(30, 43, 15, '#e8635c') +
      circle(26, 39, 5, tint('#e8635c', 0.5)),
    shape(`M${length / 2 + 8} 26q22 26 0 38q-22 -12 0 -38Z`, '#ffffff'),
  );

const LONG = [baguette, cucumber];
const SHORT = [sausage, chocolate, milk, carrot];

/** Something to eat, two or three cells long. */
export const food = (length: number, index: number): Picture => {
  // Three cells take the long list, two the short one.
  const kinds = length > 2 ? LONG : SHORT;
  // The index wraps round, so any whole number from 0 works: with two cells, 5 % 4 = 1 gives
  // chocolate, 200 units long.
  return kinds[index % kinds.length](length * 100);
};
