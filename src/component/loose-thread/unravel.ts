import {
  clip,
  Figure,
  type NodeData,
  node,
  type PartMotion,
  type Picture,
  type Point,
  picture,
  use,
} from '../../engine';
import { circle, drawn, line, shade } from '../../look';
import { yarnBall } from './pictures';

/** One row of something knitted, its middle and how wide it is shown. */
export interface Row extends Point {
  frame: Picture;
  width: number;
}

export interface Unravelling {
  /** From the one that comes off first to the last. */
  rows: readonly Row[];
  colour: string;
  /** Where the thread is pulled. */
  paw: Point;
  /** The colour of the paws that pull. */
  fur: string;
  /** Where the ball of yarn grows, and how wide it gets. */
  ball: Point & { width: number };
  /** How thick the thread is, if it is no thin one. */
  thickness?: number;
  /** How long one has to pull. */
  seconds: number;
  /** What is seen of the thief, behind his paws. */
  thief: readonly NodeData[];
}

/** The share of the last row that comes off all at once. */
const LAST_BIT = 0.3;

const rounded = (value: number): number => Math.round(value * 100) / 100;

/** A knitted thing that comes undone row by row, to and fro, while a thief pulls and his ball grows. */
export function unravelling(options: Unravelling): NodeData<Figure> {
  const { rows, colour, paw, fur, ball, thickness = 7, seconds, thief } = options;
  const each = seconds / rows.length;
  const motions: Record<string, PartMotion> = {};
  const threadWidth: Record<number, number> = {};
  const threadAngle: Record<number, number> = {};
  const knitted = rows.map(({ frame, x, y, width }, index) => {
    // One row comes off from the right, the next from the left.
    const way = index % 2 ? 1 : -1;
    const [from, until] = [rounded(index * each), rounded((index + 1) * each)];
    const scaleX = { [from]: 1, [until]: 0 };
    // Whoever is caught at the very last sees that something was left.
    if (index === rows.length - 1) scaleX[rounded(until - 0.02)] = LAST_BIT;
    motions[`row${index}`] = { scaleX };
    for (const [time, side] of [
      [from + 0.01, -way],
      [until, way],
    ]) {
      const end = { x: x + (side * width) / 2 - paw.x, y: y - paw.y };
      threadWidth[rounded(time)] = Math.hypot(end.x, end.y);
      threadAngle[rounded(time)] = (Math.atan2(end.y, end.x) * 180) / Math.PI;
    }
    return picture(`row${index}`, frame, { x: x + (way * width) / 2, y, width, anchorX: way > 0 ? 1 : 0 });
  });
  const pulls = (first: number, second: number) =>
    Object.fromEntries(
      Array.from({ length: Math.ceil(seconds / 0.25) }, (_, i) => [i * 0.25, i % 2 ? second : first]),
    );
  const along = (share: number): Point => {
    const angle = (threadAngle[0.01] * Math.PI) / 180;
    return { x: rounded(paw.x + Math.cos(angle) * share), y: rounded(paw.y + Math.sin(angle) * share) };
  };
  const [near, far] = [along(-16), along(38)];
  Object.assign(motions, {
    thread: { width: threadWidth, angle: threadAngle },
    ball: { scale: { 0: 0.2, [seconds]: 1 }, angle: { 0: 0, [seconds]: -900 } },
    paw0: { x: pulls(near.x, far.x), y: pulls(near.y, far.y) },
    paw1: { x: pulls(far.x, near.x), y: pulls(far.y, near.y) },
  });
  const thread = drawn(
    `thread-${thickness}`,
    100,
    thickness,
    line(`M0 ${thickness / 2}H100`, colour, thickness),
  );
  const pawPicture = drawn('paw', 48, 48, circle(24, 24, 23, shade(fur)), circle(24, 22, 20, fur));
  return node(
    'unravelling',
    { with: [use(Figure, { clips: [clip('pull', seconds, motions)], paused: true })] },
    [
      ...knitted,
      picture('ball', yarnBall(colour), { x: ball.x, y: ball.y, width: ball.width, scale: 0.2 }),
      ...thief,
      picture('thread', thread, { ...paw, anchorX: 0, height: thickness }),
      picture('paw0', pawPicture, near),
      picture('paw1', pawPicture, far),
    ],
  );
}
