import { type NodeData, type Picture, picture } from '../../engine';
import { backdrop, box, circle, colours, drawn, line, placed, row, shade, shape, tint } from '../../look';
import { heads } from './animals';
import { CELL, SIDE } from './passengers';

/** The upper left corner of the grid, and the opening round it. */
export const CORNER = { x: (-SIDE * CELL) / 2, y: 290 };
const EDGE = 8;
const OPENING = SIDE * CELL + 2 * EDGE;
/** The train reaches from here down to the platform. */
const [TOP, PLATFORM] = [343, -350];
const HIGH = TOP - PLATFORM;
/** The middle of the train's side, and of its opening. */
const TRAIN_Y = (TOP + PLATFORM) / 2;
export const OPENING_Y = CORNER.y - (SIDE * CELL) / 2;
/** The opening in the train's picture, from above. */
const HOLE = { x: (750 - OPENING) / 2, y: TOP - CORNER.y - EDGE };

/** From the middle of the picture of the backdrop, which is as high as the tallest phone. */
const down = (y: number): number => 1000 - y;

export interface StationLook {
  wall: string;
  floor: string;
  /** The colour of the line. */
  train: string;
}

/** A tiled wall, the dark of the track, and a platform with its yellow edge. */
export const station = ({ wall, floor }: StationLook): NodeData => {
  const edge = down(PLATFORM);
  const soft = tint(wall, 0.35);
  return backdrop(
    'station',
    box(0, 0, 750, 2000, wall),
    row(60, (i) => box((i % 6) * 125 + 5, Math.floor(i / 6) * 65 + 5, 115, 55, soft, 8)),
    box(0, down(TOP) - 4, 750, HIGH + 4, '#3b4352'),
    box(0, edge, 750, 2000 - edge, floor),
    row(5, (i) => line(`M0 ${edge + 150 + i * 130}H750`, shade(floor), 4)),
    row(4, (i) => line(`M${75 + i * 200} ${edge + 30}L${i * 260 - 15} 2000`, shade(floor), 4)),
    box(0, edge, 750, 26, colours.yellow),
    row(25, (i) => circle(15 + i * 30, edge + 13, 6, shade(colours.yellow))),
    box(0, edge + 26, 750, 6, shade(floor)),
    // Here one queues.
    line(`M285 ${edge + 52}V${edge + 142}M465 ${edge + 52}V${edge + 142}`, colours.white, 9),
    row(2, (i) => line(`M345 ${edge + 206 + i * 26}l30 -22l30 22`, colours.white, 9)),
  );
};

/** What one sees through an open door: a floor of soft squares. */
export const interior: Picture = drawn(
  'interior',
  OPENING,
  OPENING,
  box(0, 0, OPENING, OPENING, '#e6d9c3'),
  row(SIDE * SIDE, (i) =>
    box(
      EDGE + (i % SIDE) * CELL + 2,
      EDGE + Math.floor(i / SIDE) * CELL + 2,
      CELL - 4,
      CELL - 4,
      '#fbf4e4',
      14,
    ),
  ),
);

const METAL = '#f1f4f7';

/** The paint of a train: metal with a stripe in the colour of its line. */
const paint = (width: number, colour: string): string =>
  box(0, 0, width, HIGH, METAL) +
  box(0, 0, width, 16, shade(METAL)) +
  box(0, HIGH - 34, width, 34, colour) +
  box(0, HIGH - 12, width, 12, shade(colour));

const hole = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}v${height}h${width}v${-height}Z`;

/** The part of a carriage with its door. */
const frontOf = (colour: string): Picture =>
  drawn(
    'front',
    750,
    HIGH,
    `<mask id="opening"><path d="M0 0H750V${HIGH}H0Z${hole(HOLE.x, HOLE.y, OPENING, OPENING)}" fill="#fff" fill-rule="evenodd"/></mask>`,
    `<g mask="url(#opening)">${paint(750, colour)}</g>`,
    `<path d="${hole(HOLE.x, HOLE.y, OPENING, OPENING)}" fill="none" stroke="${colour}" stroke-width="10" stroke-linejoin="round"/>`,
    row(2, (i) => box(24 + i * 688, 300, 14, 150, colours.yellow, 7)),
  );

/** The rest of a carriage, with those who found a seat. */
const sideOf = (colour: string): Picture =>
  drawn(
    'side',
    748,
    HIGH,
    paint(748, colour),
    row(2, (i) => {
      const x = 40 + i * 354;
      const seated = row(3, (j) =>
        placed(heads[1 + ((i * 3 + j) % 6) + 4], x + 65 + j * 92, 392 - (j % 2) * 22, 96),
      );
      return `${box(x, 110, 314, 330, '#5f7f99', 34)}${box(x + 10, 120, 294, 310, '#bfe3f5', 26)}${seated}${box(x, 424, 314, 26, shade(METAL), 8)}`;
    }),
  );

const WIDE = OPENING / 2;
/** A door's window, from the corner of its half. */
const WINDOW = { x: 24, y: 34, width: WIDE - 48, height: 480 };
const { x: LEFT, y: HEAD, width: PANE, height: TALL } = WINDOW;

/** One half of a door. One sees through its window who has squeezed in. */
const leaf: Picture = drawn(
  'leaf',
  WIDE,
  OPENING,
  `<path d="M0 0H${WIDE}V${OPENING}H0Z${hole(LEFT, HEAD, PANE, TALL)}" fill="#d5dde5" fill-rule="evenodd"/>`,
  box(LEFT, HEAD, PANE, TALL, 'rgba(176,222,245,.3)'),
  shape(`M40 ${HEAD + TALL}L190 ${HEAD}H236L86 ${HEAD + TALL}Z`, 'rgba(255,255,255,.3)'),
  line(hole(LEFT, HEAD, PANE, TALL), '#8e9dab', 9),
  box(0, 0, 7, OPENING, '#8e9dab'),
  box(WIDE - 7, 0, 7, OPENING, '#8e9dab'),
  box(LEFT, HEAD + TALL + 24, PANE, 52, '#c3cdd7', 14),
);

/** Half an opening: so far a half moves to be shut or open. */
const HALF = OPENING / 4;
export const DOOR = { shut: HALF, open: HALF + OPENING / 2 - 12 };

/** The parts of a carriage, its middle where its door is. */
export const carriageParts = (colour: string): NodeData[] => [
  picture('left', leaf, { x: -DOOR.shut, y: OPENING_Y }),
  picture('right', leaf, { x: DOOR.shut, y: OPENING_Y, scaleX: -1 }),
  picture('rear', sideOf(colour), { x: -749, y: TRAIN_Y }),
  picture('head', sideOf(colour), { x: 749, y: TRAIN_Y }),
  picture('front', frontOf(colour), { y: TRAIN_Y }),
];

export const cellPicture: Picture = drawn(
  'cell',
  CELL,
  CELL,
  box(1, 1, CELL - 2, CELL - 2, 'rgba(255,255,255,.75)', 14),
);
export const displayPicture: Picture = drawn(
  'display',
  OPENING,
  46,
  box(0, 0, OPENING, 46, '#20252e', 14),
  box(4, 4, OPENING - 8, 38, '#2f3744', 10),
);
