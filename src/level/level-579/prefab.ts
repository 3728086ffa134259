/*
 * Draws a ring-shaped track on which the runners go anticlockwise, with the finish at the bottom
 * and the snail just past it. Tapping the snail makes Level_579 show the ring round it and let the
 * red line grow between it and the finish. All places along the bottom lane derive from the
 * track's size and position.
 */
import flagPicture from 'noto:chequered-flag';
import dog from 'noto:guide-dog';
import horse from 'noto:horse';
import rabbit from 'noto:rabbit';
import snail from 'noto:snail';
import turtle from 'noto:turtle';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { picture, Sprite } from '../../engine';
import { box, colours, drawn, faded, line, meadow, shade, shape } from '../../look';
import { Level_579 } from './level';
import words from './words';

const [WIDTH, HEIGHT, LANE] = [680, 660, 128];
const TRACK = { x: 0, y: -130 };
/** The middle of the lane at the bottom, where the line is. */
const BOTTOM = TRACK.y - HEIGHT / 2 + LANE / 2;

/**
 * The rings are painted from the outside in, each covering the middle of the one before; what
 * stays visible of a ring is only the strip up to the next inset.
 */
const ring = (inset: number, colour: string) =>
  box(inset, inset, WIDTH - 2 * inset, HEIGHT - 2 * inset, colour, (HEIGHT - 2 * inset) / 2.1);
/**
 * Points right at 0 degrees and turns clockwise, so -90 points up and 180 left.
 */
const arrow = (x: number, y: number, degrees: number) =>
  faded(
    0.55,
    `<g transform="translate(${x} ${y}) rotate(${degrees})">${shape('M-20 -13L6 -13L6 -26L32 0L6 26L6 13L-20 13Z', colours.white)}</g>`,
  );
/**
 * The chequered line has two columns of eight squares of 16, which fill the lane's 128 exactly.
 * Adding the row number to the index shifts the colours by one in each row.
 */
const track = drawn(
  'track',
  WIDTH,
  HEIGHT + 10,
  `<g transform="translate(0 10)">${ring(0, shade('#d9704f'))}</g>`,
  ring(0, '#e4835f'),
  ring(8, '#f3a684'),
  ring(16, '#e4835f'),
  ring(LANE - 16, '#f3a684'),
  ring(LANE - 8, '#e4835f'),
  ring(LANE, '#9ccc62'),
  arrow(548, 500, -49),
  arrow(WIDTH - LANE / 2, 190, -90),
  arrow(440, LANE / 2, 180),
  arrow(LANE / 2, 400, 90),
  ...Array.from({ length: 16 }, (_, i) =>
    box(
      WIDTH / 2 - 16 + (i % 2) * 16,
      HEIGHT - LANE + Math.floor(i / 2) * 16,
      16,
      16,
      (i + Math.floor(i / 2)) % 2 ? '#ffffff' : '#2f3340',
    ),
  ),
);

/**
 * Has to agree with the chequered line, which is painted at the middle of the track.
 */
const FINISH = 0;
const SNAIL = 110;
const manNode = picture('snail', snail, { x: SNAIL, y: BOTTOM + 18, width: 104, scaleX: -1 });
const redCirle = picture('ring', foundRing(58), { x: SNAIL, y: BOTTOM + 16, active: false });
/**
 * Ends 60 before the snail's middle to leave room for the ring: 110 - 0 - 60 = 50.
 */
const lineWidth = SNAIL - FINISH - 60;
/**
 * Starts hidden and unfilled; Level_579 shows it and raises the fill from 0 to 1 in half a second.
 */
const redLine = picture(
  'redLine',
  drawn('red-line', lineWidth, 14, line(`M7 7H${lineWidth - 7}`, '#ff5a4f', 14)),
  {
    x: FINISH + lineWidth / 2,
    y: BOTTOM + 16,
    active: false,
    sprite: { kind: 'filled', fill: 'horizontal', fillRange: 0 },
  },
);
const ground = [
  meadow({ horizon: 270, grass: '#8fc653', trees: 'none', flowers: false }),
  picture('track', track, TRACK),
];
// Each of the others looks the way it runs, and is plainly further from the line.
const others = [
  picture('horse', horse, { x: -205, y: BOTTOM + 92, width: 134, scaleX: -1 }),
  picture('rabbit', rabbit, { x: -276, y: -20, width: 100 }),
  picture('dog', dog, { x: -30, y: TRACK.y + HEIGHT / 2 - LANE / 2 + 12, width: 120 }),
  picture('turtle', turtle, { x: 276, y: -80, width: 110 }),
];

/**
 * The snail is left out of bgNode, as it has its own listener in Level_579.
 */
export default level({
  words,
  scene: [
    ...ground,
    picture('flag', flagPicture, { x: 6, y: BOTTOM + 128, width: 110 }),
    ...others,
    manNode,
    redCirle,
    redLine,
  ],
  mark: { x: 0, y: -90 },
  base: { bgNode: [...ground, ...others] },
  rules: [Level_579, { manNode, redCirle, imgRedLine: redLine.get(Sprite) }],
});
