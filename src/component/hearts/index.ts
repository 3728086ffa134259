import heart from 'noto:red-heart';
import { clip, Figure, type NodeData, type NodeOptions, node, picture, use } from '../../engine';

/** Where each heart begins, as a share of the width, and how large it gets. */
const HEARTS = [
  [0.1, 1],
  [-0.42, 0.7],
  [0.46, 0.62],
  [-0.16, 0.86],
  [0.3, 0.74],
] as const;
/** Seconds from one heart to the next, and of one heart's way. */
const [EVERY, WAY] = [0.3, 1.5];

const rounded = (seconds: number): number => Math.round(seconds * 100) / 100;

/**
 * Hearts rise one after the other for as long as their node shows. Usually it is hidden until two have found
 * each other: `hearts('love', { width: 300 }, { y: 80, active: false })`.
 */
export function hearts(
  name: string,
  { width = 280, rise = 190, size = 84 } = {},
  options: NodeOptions<[]> = {},
): NodeData<Figure> {
  const parts = HEARTS.map(([side], index) =>
    picture(`heart${index}`, heart, { x: side * width, width: size, scale: 0 }),
  );
  const motions = HEARTS.map(([side, scale], index) => {
    const at = (share: number) => rounded(index * EVERY + share * WAY);
    return [
      `heart${index}`,
      {
        x: { [at(0)]: side * width, [at(0.5)]: [side * width + 16, 'sineInOut'], [at(1)]: side * width - 10 },
        y: { [at(0)]: 0, [at(1)]: [rise, 'quadOut'] },
        scale: { [at(0)]: 0, [at(0.2)]: [scale, 'backOut'] },
        opacity: { [at(0.6)]: 255, [at(1)]: 0 },
      },
    ] as const;
  });
  const rising = clip(
    'rising',
    rounded(HEARTS.length * EVERY + WAY),
    Object.fromEntries(motions as never),
    0,
  );
  return node(name, { ...options, with: [use(Figure, { clips: [rising] })] }, parts);
}

/** How many hearts fly out in a burst. */
const BURST = 9;

/** Hearts that burst out of one place when the rules say `play('explode')`, and are unseen before and after. */
export function heartBurst(name: string, reach: number, options: NodeOptions<[]> = {}): NodeData<Figure> {
  const parts = Array.from({ length: BURST }, (_, index) =>
    picture(`heart${index}`, heart, { width: index % 2 ? 84 : 60, scale: 0 }),
  );
  const motions = parts.map((part, index) => {
    const angle = (index / BURST) * 2 * Math.PI + 0.4;
    const far = index % 2 ? reach : reach * 0.62;
    return [
      part.name,
      {
        x: { 0: 0, 0.7: [Math.round(Math.cos(angle) * far), 'quadOut'] },
        y: { 0: 0, 0.7: [Math.round(Math.sin(angle) * far), 'quadOut'], 1.2: Math.sin(angle) * far - 30 },
        scale: { 0: 0, 0.3: [1, 'backOut'], 0.8: 1, 1.2: [0, 'quadIn'] },
      },
    ] as const;
  });
  const explode = clip('explode', 1.2, Object.fromEntries(motions as never));
  return node(name, { ...options, with: [use(Figure, { clips: [clip('wait', 1), explode] })] }, parts);
}
