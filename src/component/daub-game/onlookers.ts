import sparkles from 'noto:sparkles';
import { type Clip, clip, Figure, type NodeData, node, type Point, picture, use } from '../../engine';

/** Below the tallest phone's edge. */
export const BELOW = -960;

/** Comes up or grows a little later than the one before. */
const later = (index: number) => 0.12 * index;

const arrival = (guests: readonly NodeData[], height: number, stars: number): Clip =>
  clip('arrival', 1.2, {
    ...Object.fromEntries(
      guests.map(({ name }, index) => [
        name,
        { y: { 0: BELOW, [later(index)]: BELOW, [0.4 + later(index)]: [height, 'backOut'] } } as const,
      ]),
    ),
    ...Object.fromEntries(
      Array.from({ length: stars }, (_, index) => [
        `sparkle${index}`,
        { scale: { 0: 0, [later(2 * index)]: 0, [0.5 + later(2 * index)]: [1, 'backOut'] } } as const,
      ]),
    ),
  });

/** Who turns up when a picture is done, to a height in the scene, and sparkles beside it. Guests wait `BELOW`. */
export const onlookers = (
  guests: readonly NodeData[],
  height: number,
  stars: readonly Point[],
): NodeData<Figure> =>
  node(
    'onlookers',
    { active: false, with: [use(Figure, { clips: [arrival(guests, height, stars.length)] })] },
    [
      ...stars.map((place, index) =>
        picture(`sparkle${index}`, sparkles, { ...place, width: 112, scale: 0 }),
      ),
      ...guests,
    ],
  );
