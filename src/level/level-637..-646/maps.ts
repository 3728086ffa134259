import { NONE, type PathGraph } from '../../component/num-soldier';

/** A node: the number of its soldier, its place in columns and rows, and where the road goes on to the left and right. */
type Spot = readonly [number: number, column: number, row: number, left?: number | null, right?: number];

interface Map {
  /** Behind a fork the first soldier stands further out than down: players swipe along the road. */
  spots: Readonly<Record<number, Spot>>;
  /** From each dead end to the fight, by ids; the first is the dead end. */
  ways: readonly (readonly number[])[];
  /** On which side the ways' links stand, where that is the right one. */
  rightWays?: readonly number[];
  enemies: readonly number[];
  /** In which order those on the map are sent. */
  groups?: readonly (readonly number[])[];
  /** The swipes that win, and some that don't. */
  wins: string;
  loses: string;
}

export const maps: Record<string, Map> = {
  '-637': {
    spots: {
      1: [1, 0, 0, 2, 7],
      2: [0, -2, 1, 3],
      3: [3, -2.4, 3, 4],
      4: [3, -1.6, 5, 5],
      5: [0, -1.6, 7],
      7: [0, 2, 1, null, 8],
      8: [1, 2.6, 2.2, null, 9],
      9: [1, 1.8, 3.4, null, 10],
      10: [1, 2.6, 4.6, null, 11],
      11: [1, 1.8, 5.8, null, 12],
      12: [0, 1.8, 7],
    },
    ways: [
      [5, 6],
      [12, 13],
    ],
    rightWays: [12],
    enemies: [6],
    wins: 'L',
    loses: 'R',
  },
  '-638': {
    spots: {
      1: [1, 0, 0, 2, 9],
      2: [0, -2, 0.8, 3],
      3: [1, -2.6, 2.2, 4],
      4: [0, -2, 3.3, 5],
      5: [1, -1.2, 4.4, 6],
      6: [1, -2, 5.7, 7],
      7: [0, -2, 7],
      9: [0, 2, 0.8, null, 10],
      10: [1, 2.4, 2.8, null, 11],
      11: [1, 1.7, 4.8, null, 12],
      12: [0, 1.7, 7],
    },
    ways: [
      [7, 8, 9],
      [12, 13],
    ],
    enemies: [4],
    wins: 'L',
    loses: 'R',
  },
  '-639': {
    spots: {
      1: [1, 0, 0, 2, 7],
      2: [0, -2, 1, 3],
      3: [1, -2.5, 3, 4],
      4: [3, -1.7, 5, 5],
      5: [0, -1.7, 7],
      7: [0, 1.8, 0.7, null, 8],
      8: [1, 2.7, 1.9, 9],
      9: [1, 1.9, 3, 10],
      10: [0, 1.1, 3.8, null, 11],
      11: [1, 1.5, 4.9, 12],
      12: [1, 2.5, 5.7, 13],
      13: [0, 2.4, 7],
    },
    ways: [
      [5, 6],
      [13, 14, 15],
    ],
    enemies: [5, 3],
    wins: 'R',
    loses: 'L',
  },
  '-640': {
    spots: {
      1: [1, 0, 0, 2, 8],
      2: [0, -1.8, 0.8, 3],
      3: [2, -2.6, 2, 4],
      4: [0, -2.2, 3.1, 5],
      5: [1, -2.7, 4.2, 6],
      6: [1, -2.1, 5.5, 7],
      7: [0, -2.1, 7],
      8: [0, 1.2, 0.7, 9],
      9: [1, 1.6, 1.7, 10],
      10: [1, 1.2, 2.8, 11, 15],
      11: [0, 0.2, 3.6, 12],
      12: [2, -0.4, 4.6, 13],
      13: [2, 0.1, 5.8, 14],
      14: [0, 0.1, 7],
      15: [0, 2.2, 3.6, null, 16],
      16: [3, 2.6, 4.3, null, 17],
      17: [0, 2.2, 7],
    },
    ways: [
      [7, 18],
      [14, 18],
      [17, 18],
    ],
    enemies: [6],
    wins: 'RL',
    loses: 'L',
  },
  '-641': {
    spots: {
      1: [1, 0, 0, 2, 12],
      2: [0, -1.2, 0.7, 3],
      3: [1, -1.7, 1.7, 4],
      4: [1, -1.3, 2.8, 5, 8],
      5: [0, -2.3, 3.6, 6],
      6: [1, -2.6, 4.3, 7],
      7: [0, -2.3, 7],
      8: [0, -0.4, 3.6, null, 9],
      9: [2, 0.1, 4.3, null, 10],
      10: [2, -0.5, 5.6, null, 11],
      11: [0, -0.4, 7],
      12: [0, 1.6, 0.7, null, 13],
      13: [1, 2.5, 1.7, null, 14],
      14: [2, 1.8, 2.9, null, 15],
      15: [1, 2.6, 4.1, null, 16],
      16: [1, 1.8, 5.4, null, 17],
      17: [0, 1.8, 7],
    },
    ways: [
      [7, 18],
      [11, 18],
      [17, 18],
    ],
    enemies: [5, 6],
    wins: 'LR',
    loses: 'LL',
  },
  '-642': {
    spots: {
      1: [2, 0, 0, 2, 7],
      2: [1, -1.8, 1.1, 3],
      3: [1, -2.6, 2.3, 4],
      4: [2, -2, 3.6, 5],
      5: [1, -2.6, 5, 6],
      6: [0, -2.1, 7],
      7: [0, 0.9, 0.6, null, 8],
      8: [1, 1.3, 1.5, 9, 13],
      9: [0, 0.3, 2.4, 10],
      10: [1, -0.3, 3.2, 11],
      11: [3, 0.3, 4.9, 12],
      12: [0, 0.1, 7],
      13: [0, 2.2, 2.3, null, 14],
      14: [1, 2.7, 3.2, null, 15],
      15: [3, 2, 5, null, 16],
      16: [0, 2.1, 7],
    },
    ways: [
      [6, 18],
      [12, 18],
      [16, 17, 18],
    ],
    enemies: [7, 3, 3],
    groups: [
      [15, 14, 11, 10, 8],
      [5, 4, 3, 2],
    ],
    wins: 'L',
    loses: 'RR',
  },
  '-643': {
    spots: {
      1: [1, 0, 0, 2, 12],
      2: [0, -1.6, 0.6, 3],
      3: [2, -2.5, 1.6, 4],
      4: [1, -1.4, 2.9, 5, 8],
      5: [0, -2.4, 3.6, 6],
      6: [3, -2.7, 4.3, 7],
      7: [0, -2.3, 7],
      8: [0, -0.6, 3.6, null, 9],
      9: [1, -0.1, 4.2, null, 10],
      10: [2, -0.7, 5.6, null, 11],
      11: [0, -0.4, 7],
      12: [0, 1, 0.7, null, 13],
      13: [1, 1.4, 1.5, 14, 15],
      14: [1, 0, 2.3, 4],
      15: [1, 2.4, 2.3, null, 16],
      16: [1, 2.7, 3.8, null, 17],
      17: [1, 1.9, 5, null, 18],
      18: [0, 2, 7],
    },
    ways: [
      [7, 20],
      [11, 20],
      [18, 19, 20],
    ],
    enemies: [2, 7, 3],
    groups: [
      [10, 9, 7, 6, 5, 4, 3, 2],
      [18, 17, 16, 15, 13, 12],
      [11, 8, 14],
    ],
    wins: 'LR',
    loses: 'RR',
  },
  '-644': {
    spots: {
      1: [2, 0, 0, 2, 3],
      2: [0, -1.2, 0.7, 4],
      3: [0, 1.2, 0.7, null, 5],
      4: [1, -1.6, 1.8, 6, 7],
      5: [3, 1.6, 1.8, 8, 9],
      6: [1, -2.5, 2.6, 10],
      7: [2, -0.7, 2.6, null, 11],
      8: [1, 0.7, 2.6, 15],
      9: [1, 2.5, 2.6, null, 12],
      10: [3, -2.7, 4.1, 13],
      11: [2, -0.6, 4.2, null, 14],
      12: [1, 2.7, 4.1, null, 16],
      13: [2, -2.3, 5.4, 17],
      14: [1, -1, 5.5, null, 18],
      15: [3, 0.7, 4.7, 19],
      16: [2, 2.2, 5.4, null, 20],
      17: [0, -2.3, 7],
      18: [0, -0.8, 7],
      19: [0, 0.6, 7],
      20: [0, 2.1, 7],
    },
    ways: [
      [17, 21],
      [18, 21],
      [19, 21],
      [20, 21],
    ],
    enemies: [2, 8, 6, 4],
    groups: [
      [20, 16, 12, 9],
      [19, 15, 8, 5],
      [18, 14, 11, 7],
      [17, 13, 10, 6, 4, 2, 3],
    ],
    wins: 'LL',
    loses: 'LR',
  },
  '-645': {
    spots: {
      1: [2, 0, 0, 2, 14],
      2: [1, -1.2, 0.8, 3],
      3: [1, -1.7, 1.9, 4, 8],
      4: [2, -2.6, 2.9, 5],
      5: [2, -2.5, 4.1, 6],
      6: [2, -2.7, 5.4, 7],
      7: [0, -2.4, 7],
      8: [1, -0.9, 2.8, null, 9],
      9: [1, 0, 3.9, 10, 11],
      10: [4, -1, 4.8, 12],
      11: [3, 1, 4.8, null, 13],
      12: [0, -0.9, 7],
      13: [0, 0.7, 7],
      14: [1, 1.2, 0.8, null, 15],
      15: [1, 1.7, 1.9, 16, 17],
      16: [2, 0.9, 2.8, 9],
      17: [2, 2.6, 2.9, null, 18],
      18: [2, 2.5, 4.6, null, 19],
      19: [0, 2.2, 7],
    },
    ways: [
      [7, 21],
      [12, 21],
      [13, 21],
      [19, 20, 21],
    ],
    enemies: [5, 10, 8],
    groups: [[19, 18, 17], [12, 10], [13, 11], [9, 16, 15, 14], [8], [7, 6, 5, 4, 3, 2]],
    wins: 'RLL',
    loses: 'RR',
  },
  '-646': {
    spots: {
      1: [2, 0, 0, 2, 14],
      2: [2, -1, 0.8, 3],
      3: [2, -1.6, 1.8, 4, 8],
      4: [2, -2.5, 2.7, 5],
      5: [1, -2.1, 3.9, 6, 11],
      6: [2, -2.8, 4.5, 7],
      7: [0, -2.6, 7],
      8: [1, -0.8, 2.6, null, 9],
      9: [2, -0.9, 3.8, null, 10],
      10: [3, 0, 4.9, 13],
      11: [3, -1.2, 5, null, 12],
      12: [0, -1.3, 7],
      13: [0, 0, 7],
      14: [0, 1, 0.7, null, 15],
      15: [4, 1.5, 1.7, 16, 17],
      16: [2, 0.5, 3, 10],
      17: [1, 2.5, 2.4, null, 18],
      18: [1, 2.2, 3.5, null, 19],
      19: [2, 1.9, 4.6, 20, 22],
      20: [1, 1, 5.3, 21],
      21: [0, 1.2, 7],
      22: [2, 2.8, 5.3, null, 23],
      23: [0, 2.5, 7],
    },
    ways: [
      [7, 25],
      [12, 25],
      [13, 25],
      [21, 25],
      [23, 24, 25],
    ],
    enemies: [3, 11, 9, 6],
    groups: [
      [23, 22, 19, 18, 17, 15, 14],
      [21, 20],
      [13, 10, 16],
      [9, 8],
      [12, 11],
      [7, 6, 5, 4, 3, 2],
    ],
    wins: 'RRR',
    loses: 'RL',
  },
};

/** The start, the room of a column and of a row, and the place of the fight. */
const [TOP, COLUMN, ROW] = [222, 108, 75];
const FIGHT: readonly [number, number] = [230, -395];

export const pathOf = ({ spots }: Map): PathGraph =>
  Object.fromEntries(
    Object.entries(spots).map(([id, [number, column, row, left, right]]) => [
      id,
      {
        number,
        pos: [column * COLUMN, TOP - row * ROW] as const,
        leftPath: left ?? NONE,
        rightPath: right ?? NONE,
      },
    ]),
  );

/** From the dead ends to the fight. What lies between turns off before it. */
export function attackPathOf(map: Map): PathGraph {
  const graph: PathGraph = {};
  const ground = pathOf(map);
  for (const way of map.ways) {
    const [x, y] = ground[way[0]].pos;
    for (const [index, id] of way.entries()) {
      const next = way[index + 1] ?? NONE;
      const isRight = map.rightWays?.includes(id);
      const between = [x, (y + FIGHT[1]) / 2] as const;
      graph[id] = {
        number: 0,
        pos: index === 0 ? [x, y] : next === NONE ? FIGHT : between,
        leftPath: isRight ? NONE : next,
        rightPath: isRight ? next : NONE,
      };
    }
  }
  return graph;
}
