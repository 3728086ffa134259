import bee from 'noto:honeybee';
import rose from 'noto:rose';
import {
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/** The garden is as large as the whole wall, and its middle behind the middle of the wall. */
export const GARDEN = { width: 1100, height: 900 };
const MIDDLE = { x: GARDEN.width / 2, y: GARDEN.height / 2 };

/** Where the flower's stem passes his hand, from the garden's middle, y up. */
const STEM = { x: -4, hand: -122 };

const x = MIDDLE.x + STEM.x;
const hand = MIDDLE.y - STEM.hand;

/** What lies behind the wall: a single flower, and a sign that knows of it. */
export const garden = drawn(
  'garden',
  GARDEN.width,
  GARDEN.height,
  box(0, 0, GARDEN.width, GARDEN.height, '#b8e8ff'),
  ...[180, 470, 830].map(
    (left, i) =>
      oval(left, 330 + i * 16, 54, 18, '#ffffff') +
      circle(left - 10, 318 + i * 16, 24, '#ffffff') +
      circle(left + 18, 324 + i * 16, 18, '#ffffff'),
  ),
  shape('M0 520Q280 450 560 505T1100 480V900H0Z', '#b9e08c'),
  shape('M0 566Q300 520 600 560T1100 540V900H0Z', colours.meadow),
  row(46, (i) => {
    const [left, top] = [scattered(i) * GARDEN.width, 585 + scattered(i, 2) * 300];
    return line(`M${left} ${top}l-5 -13M${left + 5} ${top}l2 -16`, shade(colours.meadow), 4);
  }),
  // The sign.
  box(MIDDLE.x - 272, 446, 14, 150, shade(colours.wood), 4),
  shape(
    `M${MIDDLE.x - 310} 396H${MIDDLE.x - 232}L${MIDDLE.x - 198} 433L${MIDDLE.x - 232} 470H${MIDDLE.x - 310}Z`,
    shade(colours.wood),
  ),
  shape(
    `M${MIDDLE.x - 310} 390H${MIDDLE.x - 232}L${MIDDLE.x - 198} 427L${MIDDLE.x - 232} 464H${MIDDLE.x - 310}Z`,
    tint(colours.wood, 0.3),
  ),
  placed(rose, MIDDLE.x - 268, 427, 58),
  // The flower.
  line(`M${x - 6} ${hand + 60}Q${x} ${hand - 30} ${x} ${hand - 90}`, shade(colours.green), 11),
  shape(
    `M${x} ${hand - 22}Q${x + 44} ${hand - 66} ${x + 54} ${hand - 30}Q${x + 32} ${hand - 8} ${x} ${hand - 22}Z`,
    colours.green,
  ),
  placed(rose, x + 2, hand - 134, 138),
  placed(bee, x - 48, hand - 222, 44),
);

/** The frame round the garden: its opening is `PANE`, no wider than the flower needs. */
export const PANE = { width: 156, height: 264 };
const [WIDE, HIGH] = [PANE.width + 44, PANE.height + 56];
export const frame = drawn(
  'frame',
  WIDE,
  HIGH,
  `<path fill-rule="evenodd" d="M6 10H${WIDE - 6}V${HIGH - 14}H6ZM22 28V${28 + PANE.height}H${22 + PANE.width}V28Z" fill="#e2cfc0"/>`,
  `<path fill-rule="evenodd" d="M6 4H${WIDE - 6}V${HIGH - 20}H6ZM20 26V${26 + PANE.height}H${24 + PANE.width}V26Z" fill="#fffaf2"/>`,
  box(0, HIGH - 30, WIDE, 24, '#fffaf2', 8) + box(0, HIGH - 12, WIDE, 10, '#e2cfc0', 5),
  shape(`M40 40H84L36 130V46Z`, 'rgba(255,255,255,.4)'),
);
