import { at, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/** An open locker with a shelf of air in its door. */
export const locker = (colour: string) =>
  drawn(
    'locker',
    340,
    400,
    box(0, 6, 340, 394, shade(colour), 16),
    box(0, 0, 340, 390, colour, 16),
    box(20, 20, 300, 350, '#33485c', 10),
    box(20, 20, 300, 26, '#28394a', 10),
    box(20, 352, 300, 18, '#4a647c', 6),
    row(3, (i) => box(34 + i * 18, 30, 8, 8, '#5d7890', 4)),
    row(2, (i) => box(-2, 70 + i * 230, 14, 44, tint(colour, 0.4), 5)),
  );

const NUMBER = '#ffffff';

/** A jersey with padded shoulders. */
export const jersey = drawn(
  'jersey',
  150,
  140,
  shape(
    'M48 18Q14 14 4 52L10 84L40 80L38 132Q75 140 112 132L110 80L140 84L146 52Q136 14 102 18Q75 30 48 18Z',
    colours.plum,
  ),
  shape(
    'M48 18Q14 14 4 52L8 66Q36 58 50 24ZM102 18Q136 14 146 52L142 66Q114 58 100 24Z',
    tint(colours.plum, 0.25),
  ),
  shape('M54 18Q75 44 96 18L88 16Q75 26 62 16Z', colours.yellow),
  line('M9 76L40 72M141 76L110 72', colours.yellow, 8),
  // An eight: everybody reads it.
  circle(75, 74, 13, NUMBER) +
    circle(75, 102, 16, NUMBER) +
    circle(75, 74, 5, colours.plum) +
    circle(75, 102, 7, colours.plum),
);

/** A helmet with a grid before the face, seen from the side. */
export const helmet = drawn(
  'helmet',
  150,
  140,
  shape(
    'M12 76Q10 10 74 8Q132 8 136 66L92 70Q84 72 86 84L90 112Q90 124 78 124H44Q14 118 12 76Z',
    colours.plum,
  ),
  shape('M56 10Q78 6 98 13L92 40Q74 34 60 38Z', colours.yellow),
  circle(58, 84, 12, shade(colours.plum)),
  line('M88 82H138Q146 100 134 122H92M90 102H142M118 82L116 122', '#d6dce3', 8),
  oval(40, 40, 10, 16, 'rgba(255,255,255,.3)'),
);

/** The yellow card, in a hand. */
export const card = drawn(
  'yellow-card',
  130,
  150,
  at(
    66,
    52,
    box(-34, -48, 68, 92, shade(colours.yellow), 8) + box(-34, -50, 68, 90, colours.yellow, 8),
    1,
    8,
  ),
  shape(
    'M34 150V112Q34 84 62 84H92Q104 84 102 96Q112 98 108 110Q114 114 106 124Q104 138 92 150Z',
    colours.skin,
  ),
  line('M78 98H100M78 112H104M76 126H100', shade(colours.skin), 5),
  box(26, 136, 84, 14, colours.steel, 5),
);

/** A linesman's flag. */
export const flag = drawn(
  'flag',
  150,
  150,
  line('M24 10V142', colours.steel, 11),
  line('M24 104V142', colours.ink, 17),
  box(28, 12, 112, 80, colours.orange, 4),
  box(28, 12, 56, 40, colours.yellow, 4) + box(84, 52, 56, 40, colours.yellow, 4),
);

/** A bench before the lockers. */
export const bench = drawn(
  'bench',
  720,
  96,
  row(2, (i) => box(70 + i * 550, 30, 30, 62, colours.steel, 6)),
  box(0, 12, 720, 34, shade(colours.wood), 12),
  box(0, 4, 720, 32, '#c88f58', 12),
  line('M30 20H690', '#b57d48', 4),
);
