import strawberry from 'noto:strawberry';
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const CREAM = '#fff3f0';
const SPONGE = '#f2bd72';
const WALL = '#b9e3dc';

/** From a height in the scene, y up, to one in the backdrop. */
const down = (y: number): number => 1000 - y;
/** The floor begins here, and the table. */
const [FLOOR, TABLE] = [34, -300];

/** A party that is about to begin. The hole in the wall is the first place to look. */
export const party = () =>
  backdrop(
    'party',
    box(0, 0, 750, 2000, WALL),
    row(8, (i) => box(22 + i * 96, 0, 34, down(FLOOR), tint(WALL, 0.16))),
    box(0, down(FLOOR + 24), 750, 26, CREAM),
    box(0, down(FLOOR), 750, 900, '#c99a6b') + box(0, down(FLOOR), 750, 8, 'rgba(0,0,0,.12)'),
    row(4, (i) => line(`M0 ${down(FLOOR - 50 - i * 66)}H750`, '#b78856', 4)),
    // Bunting under the question.
    line(`M-10 ${down(316)}Q375 ${down(214)} 760 ${down(316)}`, colours.white, 6),
    row(9, (i) => {
      const x = 38 + i * 84;
      const y = down(314) + 98 * (1 - ((x - 375) / 385) ** 2) * 0.5 + 2;
      return at(
        x,
        y,
        shape('M-26 0H26L0 48Z', [colours.red, colours.yellow, colours.purple, colours.fresh][i % 4]),
        1,
        (375 - x) / -32,
      );
    }),
    // The table.
    box(0, down(TABLE + 46), 750, 900, '#fdfaf3') + box(0, down(TABLE + 46), 750, 10, colours.white),
    row(10, (i) => circle(-2 + i * 84, down(TABLE - 150), 42, '#f2e6d2')),
    box(0, down(TABLE - 150), 750, 1000, '#f2e6d2'),
    row(40, (i) =>
      circle(
        30 + (i % 8) * 98 + (Math.floor(i / 8) % 2) * 49,
        down(TABLE - 200) + Math.floor(i / 8) * 74,
        9,
        '#e7b9b0',
      ),
    ),
  );

/** The hole in the wall, to look into. */
export const hole = drawn(
  'hole',
  100,
  104,
  shape('M0 104V50Q0 0 50 0T100 50V104Z', shade(WALL)),
  shape('M10 104V52Q10 10 50 10T90 52V104Z', '#3c2a3a'),
);

const strawberries = (first: number, last: number): string =>
  row(last - first + 1, (i) => {
    const x = 44 + (first + i) * 57;
    const y = 62 + 26 * (1 - ((x - 215) / 190) ** 2);
    return oval(x, y + 22, 24, 13, CREAM) + placed(strawberry, x, y, 46, -45);
  });

const cake =
  shape('M16 86Q215 40 414 86V268Q215 318 16 268Z', SPONGE) +
  line('M16 172Q215 222 414 172', CREAM, 22) +
  line('M16 190Q215 240 414 190', colours.red, 9) +
  shape(
    'M12 74Q215 10 418 74V116Q398 152 378 120Q356 190 332 128Q306 166 284 134Q258 206 232 138Q206 170 184 136Q158 196 132 130Q108 160 88 124Q66 176 44 118Q28 138 12 112Z',
    colours.pink,
  ) +
  oval(215, 76, 203, 56, tint(colours.pink, 0.3));

/** What is cut out of the front, from the cake's middle on. */
const CUT = shape('M132 118L215 64L298 118V292Q215 304 132 292Z', '#000');

/** The cake on its stand, with a hollow where the cut piece belongs. */
export const hollowCake = drawn(
  'hollow-cake',
  430,
  350,
  oval(215, 336, 180, 12, 'rgba(0,0,0,.12)') + box(165, 292, 100, 42, '#cfdbe6', 12),
  oval(215, 288, 213, 34, '#cfdbe6') + oval(215, 280, 213, 32, '#eaf1f7'),
  cake,
  strawberries(0, 1),
  strawberries(5, 6),
  inside(
    'cake-hollow',
    CUT,
    box(0, 0, 430, 350, '#c98f48') +
      circle(215, 216, 118, '#a8692f') +
      circle(215, 206, 84, '#8a5426') +
      line('M132 118L215 64L298 118', CREAM, 12),
  ),
);

/** The piece that fits in, with the same middle: only its edges tell that the cake is cut. */
export const piece = drawn(
  'piece',
  190,
  350,
  at(
    -120,
    0,
    inside('cake-piece', CUT, cake + line('M132 292V118L215 64L298 118V292', 'rgba(120,60,30,.45)', 7)) +
      strawberries(2, 4),
  ),
);

/** Somebody's tail hangs out. */
export const tail = drawn(
  'tail',
  130,
  90,
  line('M8 8C40 12 44 50 74 50S104 30 116 62', shade('#f59aa8'), 13) +
    line('M8 8C40 12 44 50 74 50S104 30 116 62', '#f9b3bd', 8),
);

/** A body for the mouse's face, with a full belly. */
export const belly = drawn(
  'belly',
  130,
  110,
  oval(65, 60, 54, 50, '#b5bcc4') + oval(65, 68, 36, 38, '#eceff2'),
  circle(32, 40, 12, '#f9b3bd') + circle(98, 40, 12, '#f9b3bd'),
  ...[
    [52, 60],
    [74, 52],
    [66, 78],
    [84, 74],
  ].map(([x, y]) => circle(x, y, 4, SPONGE)),
);
