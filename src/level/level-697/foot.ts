import shoe from 'noto:running-shoe';
import { at, backdrop, box, circle, drawn, line, placed, row, scattered, shade, tint } from '../../look';

const STONE = '#d9cfc3';
const JEANS = '#3f6fae';

/** A pavement, seen by somebody who is close to it. */
export const pavement = backdrop(
  'pavement',
  box(0, 0, 750, 2000, '#f3c9a4'),
  row(8, (r) =>
    row(6, (c) =>
      box(-60 + c * 150 + (r % 2) * 75, 560 + r * 76, 140, 66, (r * 3 + c) % 4 ? '#e9b78d' : '#eec19b', 6),
    ),
  ),
  box(0, 1150, 750, 900, STONE),
  box(0, 1150, 750, 14, tint(STONE, 0.5)),
  row(5, (i) => line(`M${-120 + i * 230} 2000L${60 + i * 160} 1168`, shade(STONE), 6)),
  line('M0 1330H750M0 1590H750', shade(STONE), 6),
  row(18, (i) => circle(scattered(i) * 750, 1190 + scattered(i, 2) * 460, 5, shade(STONE))),
);

/** The middle of the shoe, in the picture of the leg. */
export const SHOE = { x: 200, y: 640 };

/** A leg that is thinking of something else. It is on its way down, toes first. */
export const leg = drawn(
  'leg',
  760,
  860,
  at(
    SHOE.x,
    SHOE.y,
    at(
      76,
      -34,
      box(-46, -66, 92, 80, '#fff7ec', 12) +
        line('M-38 -34H38', '#e8635c', 9) +
        box(-74, -1000, 148, 950, shade(JEANS)) +
        box(-74, -1000, 116, 950, JEANS) +
        line('M-46 -900V-130', tint(JEANS, 0.3), 7) +
        box(-84, -104, 168, 54, tint(JEANS, 0.35), 12),
      1,
      62,
    ) + at(0, 0, placed(shoe, 0, 0, 330, -15), '-1 1'),
    1,
    -16,
  ),
);
