import { box, circle, drawn, line, oval, row, scattered } from '../../look';

/** A long hedge, high enough for a cat. */
export const hedge = drawn(
  'hedge',
  750,
  240,
  row(11, (i) => circle(i * 75, 48 + (i % 2) * 8, 47, '#2c7a5c')),
  box(0, 44, 750, 196, '#2c7a5c'),
  row(26, (i) => circle(15 + ((i * 97) % 720), 40 + scattered(i) * 130, 13, i % 2 ? '#358a68' : '#25694f')),
);

/** Lawn and a path of slabs. Nothing crosses the sides, so that one strip follows the other. */
export const path = drawn(
  'garden-path',
  750,
  900,
  box(0, 0, 750, 900, '#3f8f62'),
  box(0, 0, 750, 12, '#2f7550'),
  row(16, (i) => {
    const [x, y] = [24 + ((i * 173) % 690), 40 + scattered(i) * 90];
    return line(`M${x} ${y}l-6 -15M${x} ${y}V${y - 20}M${x} ${y}l7 -14`, '#2f7550', 5);
  }),
  box(0, 180, 750, 170, '#8f8aa8'),
  box(0, 180, 750, 9, '#a9a4c2'),
  box(0, 341, 750, 12, '#726d8c'),
  row(5, (i) => line(`M${75 + i * 150} 192L${61 + i * 150} 338`, '#726d8c', 6)),
  row(18, (i) => {
    const [x, y] = [24 + ((i * 211) % 690), 410 + scattered(i, 7) * 420];
    return i % 3
      ? line(`M${x} ${y}l-6 -15M${x} ${y}V${y - 20}M${x} ${y}l7 -14`, '#2f7550', 5)
      : oval(x, y, 9, 9, '#d9c9f2') + oval(x, y, 4, 4, '#ffe9a3');
  }),
);

/** All that one sees of a cat behind a hedge. */
export const tail = drawn(
  'cat-tail',
  70,
  130,
  line('M30 128Q22 84 38 56T40 20', '#d98f14', 25),
  line('M30 128Q22 84 38 56T40 20', '#ffb52b', 19),
  line('M26 92L36 88M31 62L43 66M40 38L48 32', '#d98f14', 6),
  line('M42 28L40 20', '#fff1d6', 18),
);
