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
import { circle, drawn, line, oval, row, shade, shadow, tint } from '../../look';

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

/** A ball of yarn. */
export const yarnBall = (colour: string): Picture =>
  drawn(
    'yarn-ball',
    200,
    200,
    circle(100, 100, 92, colour),
    row(4, (i) =>
      line(
        `M${26 + i * 20} ${150 - i * 6}Q${60 + i * 22} ${60 - i * 4} ${140 + i * 12} ${38 + i * 18}`,
        shade(colour),
        6,
      ),
    ),
    row(3, (i) =>
      line(
        `M${34 + i * 12} ${54 + i * 34}Q${90 + i * 10} ${80 + i * 30} ${120 + i * 14} ${164 - i * 8}`,
        tint(colour, 0.35),
        6,
      ),
    ),
  );

/** An animal that sits and looks at you; its face goes to `FACE` above the middle. */
export const sittingBody = (fur: string, belly: string): Picture =>
  drawn(
    'sitting-body',
    190,
    170,
    shadow(95, 158, 80),
    oval(95, 88, 62, 74, fur),
    oval(95, 98, 40, 54, belly),
    oval(48, 146, 34, 18, fur) + oval(142, 146, 34, 18, fur),
  );
export const FACE = 96;

/** An open book from outside, held before a face. */
export const bookCover = (colour: string, ...emblem: string[]): Picture =>
  drawn(
    'book-cover',
    200,
    140,
    `<rect x="14" y="4" width="172" height="120" rx="8" fill="#fffdf4"/>`,
    `<rect x="4" y="12" width="94" height="124" rx="9" fill="${colour}"/>`,
    `<rect x="102" y="12" width="94" height="124" rx="9" fill="${colour}"/>`,
    `<rect x="90" y="12" width="20" height="124" fill="${shade(colour)}"/>`,
    ...emblem,
  );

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
    motions[`row${index}`] = { scaleX: { [from]: 1, [until]: 0 } };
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

/** A row of stitches. */
export const stitches = (name: string, colour: string, width = 100, height = 40): Picture =>
  drawn(
    name,
    width,
    height,
    `<rect width="${width}" height="${height}" rx="9" fill="${colour}"/>`,
    row(Math.floor(width / 20), (i) =>
      line(`M${i * 20 + 4} ${height * 0.3}l6 ${height * 0.36}l6 -${height * 0.36}`, shade(colour), 4),
    ),
  );

/** Warns that somebody is about to look. */
export const alert = drawn(
  'alert',
  60,
  110,
  line('M30 16V62', '#fffdf8', 32) + circle(30, 92, 17, '#fffdf8'),
  line('M30 16V62', '#e8635c', 18) + circle(30, 92, 10, '#e8635c'),
);
