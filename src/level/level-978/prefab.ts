/*
 * Draws a three-armed spinner on a fingertip and gives it a collider for gripping. Level_978 takes
 * both nodes and the collider: the hand carries the spinner about, and the spinner turns under the
 * finger.
 */
import finger from 'noto:index-pointing-up';
import { level } from '../../component/level';
import { node, PolygonCollider, picture, use } from '../../engine';
import { at, circle, colours, drawn, oval, paper, shade, shape, tint } from '../../look';
import { Level_978 } from './level';
import words from './words';

const SIZE = 460;
const MIDDLE = SIZE / 2;
/** From the middle to an arm's end. */
const ARM = 146;

/**
 * Shapes are drawn round the origin with the arm pointing up, then turned and moved to the middle.
 */
const arm = (degrees: number, shapes: string) => at(MIDDLE, MIDDLE, shapes, 1, degrees);
const web = (colour: string) => shape('M-62 -130Q-38 -60 -70 -10H70Q38 -60 62 -130Z', colour);
const ring = (colour: string) => circle(0, -ARM, 76, colour);
/**
 * The innermost disc is 22 smaller than the radius, so the radius has to stay above 22.
 */
const bearing = (x: number, y: number, radius: number, colour: string) =>
  circle(x, y, radius, shade('#c9d3dd')) +
  circle(x, y, radius - 8, '#dfe7ee') +
  circle(x, y, radius - 22, colour) +
  oval(x - radius * 0.25, y - radius * 0.3, 8, 5, tint(colour, 0.7));
const BODY = colours.cool;
const TURNS = [0, 120, 240];

/**
 * The shaded arms all come first, so no edge covers a bright face. The bright body is lifted by 7
 * as one group; inside arm, that shift would turn with each arm.
 */
const spinner = drawn(
  'spinner',
  SIZE,
  SIZE,
  ...TURNS.map((turn) => arm(turn, web(shade(BODY)) + ring(shade(BODY)))),
  at(
    0,
    -7,
    [...TURNS.map((turn) => arm(turn, web(BODY) + ring(BODY))), circle(MIDDLE, MIDDLE, 84, BODY)].join(''),
  ),
  ...TURNS.map((turn, index) =>
    arm(turn, bearing(0, -ARM - 4, 52, [colours.red, colours.yellow, colours.fresh][index])),
  ),
  bearing(MIDDLE, MIDDLE - 4, 62, colours.white),
);

/** Round the arms, and round the hollows between them, so that a flick soon leaves it. */
const outline = Array.from({ length: 36 }, (_, index) => {
  const angle = (index * 10 * Math.PI) / 180;
  // The maximum with 0 comes before the root, since a negative base would give NaN. At 90 degrees
  // the reach is 104 + 90 = 194, at 70 about 168, and at 30, in a hollow, 104.
  const reach = 104 + 90 * Math.max(0, Math.cos(3 * (angle - Math.PI / 2))) ** 0.5;
  return { x: Math.cos(angle) * reach, y: Math.sin(angle) * reach };
});

const top = picture('spinner', spinner, { width: 410, with: [use(PolygonCollider, { points: outline })] });
/**
 * Its offset from the spinner, (-58, -240), is kept by the rules while carrying.
 */
const circleNode = picture('hand', finger, { x: -58, y: -240, width: 360 });

export default level({
  words,
  scene: [
    paper({ colour: tint(colours.orange, 0.6), pattern: 'waves' }),
    node('place', { y: 0 }, [circleNode, top]),
  ],
  severalFingers: true,
  rules: [Level_978, { top, circle: circleNode, topPolygonCollider: top.get(PolygonCollider) }],
});
