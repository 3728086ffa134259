/*
 * Holds the graphs on which the police and the thief move, and the points at which their spots are
 * drawn. A spot's number ties the two together: it is the key in `mapData` and the index in the
 * list of points, and the scene builds the children of `lidRoot` in that same order. The points
 * are looked up by the board object itself, so a board has to be passed on as it is: an equal copy
 * would find nothing.
 */
import type { Point } from '../../engine';

/** Spots by their numbers, each with those that a line joins it to. */
export type Lines = Readonly<Record<string, readonly number[]>>;

export interface BoardRow {
  /** Where the pursuer starts. */
  policePosIndex: number;
  /** Where the one who flees starts. */
  thiefPosIndex: number;
  /**
   * Each line is listed at both of its ends. Pieces read the list of the spot they stand on, so an
   * entry at one end only would be a one-way line, and the picture draws a line only from its
   * lower number to its higher one.
   */
  mapData: Lines;
}

/** The boards of the levels that have no script of their own. */
export const policeCatchThiefConfig: Readonly<Record<string, BoardRow>> = {
  '-687': {
    policePosIndex: 3,
    thiefPosIndex: 5,
    mapData: {
      0: [1, 2],
      1: [0, 3, 4],
      2: [0, 4, 5],
      3: [1, 6],
      4: [1, 2, 6, 7],
      5: [2, 7],
      6: [3, 4, 7],
      7: [4, 5, 6],
    },
  },
  '-688': {
    policePosIndex: 4,
    thiefPosIndex: 6,
    mapData: {
      0: [1, 2],
      1: [0, 2, 3, 5],
      2: [0, 1, 4],
      3: [1, 6],
      4: [2, 5, 7],
      5: [1, 4, 6, 8],
      6: [3, 5, 9],
      7: [4, 8],
      8: [5, 7, 9],
      9: [6, 8],
    },
  },
  '-689': {
    policePosIndex: 3,
    thiefPosIndex: 8,
    mapData: {
      0: [1, 2, 4],
      1: [0, 3, 4],
      2: [0, 4, 5],
      3: [1, 6],
      4: [0, 1, 2, 6, 7],
      5: [2, 7],
      6: [3, 4, 8],
      7: [4, 5, 8],
      8: [6, 7],
    },
  },
  '-1308': {
    policePosIndex: 7,
    thiefPosIndex: 9,
    mapData: {
      0: [1, 2, 3],
      1: [0, 3, 4],
      2: [0, 5],
      3: [0, 1, 5, 6],
      4: [1, 6],
      5: [2, 3, 7, 8],
      6: [3, 4, 8, 9],
      7: [5, 10],
      8: [5, 6, 10, 11],
      9: [6, 11],
      10: [7, 8, 11],
      11: [9, 8, 10],
    },
  },
  '-1309': {
    policePosIndex: 2,
    thiefPosIndex: 9,
    mapData: {
      0: [2, 3],
      1: [3, 4],
      2: [0, 5],
      3: [0, 1, 5, 6, 8],
      4: [1, 6],
      5: [2, 3, 7, 8],
      6: [3, 4, 8, 9],
      7: [5, 10],
      8: [5, 6, 10, 11, 3],
      9: [6, 11],
      10: [7, 8],
      11: [9, 8],
    },
  },
};

/** The easiest board, and the largest: a grid with one slanting line. */
export const sixSpots: BoardRow = {
  policePosIndex: 3,
  thiefPosIndex: 2,
  mapData: { 0: [1, 2, 3], 1: [0, 4], 2: [0, 5], 3: [0, 4, 5], 4: [1, 3, 5], 5: [2, 3, 4] },
};
/**
 * The slanting line is 11 to 14. Without it the grid is a chequerboard on which every step changes
 * colour. Both start on the same colour, so the police would always land on the colour the thief
 * is not on, and could never catch him. Going round the triangle 10, 11, 14 breaks that rhythm.
 */
export const fifteenSpots: BoardRow = {
  policePosIndex: 7,
  thiefPosIndex: 0,
  mapData: {
    0: [1, 4],
    1: [0, 2, 5],
    2: [1, 3, 6],
    3: [2, 7],
    4: [0, 5, 8],
    5: [1, 4, 6, 9],
    6: [2, 5, 7, 10],
    7: [3, 6, 11],
    8: [4, 9, 12],
    9: [5, 8, 10, 13],
    10: [6, 9, 11, 14],
    11: [7, 10, 14],
    12: [8, 13],
    13: [9, 12, 14],
    14: [10, 11, 13],
  },
};

const all = (...places: [x: number, y: number][]): readonly Point[] => places.map(([x, y]) => ({ x, y }));
/**
 * Spots are numbered row by row from the top, left to right: with four in the first row, the
 * second begins at 4.
 */
const grid = (rows: readonly [y: number, xs: readonly number[]][]): readonly Point[] =>
  rows.flatMap(([y, xs]) => xs.map((x) => ({ x, y })));

/** Where the spots of each board lie, so that no lines cross. */
export const places = new Map<BoardRow, readonly Point[]>([
  [sixSpots, all([0, 200], [-260, 0], [260, 0], [0, -170], [-190, -450], [190, -450])],
  [
    fifteenSpots,
    grid([
      [190, [-277, -92, 92, 277]],
      [-30, [-277, -92, 92, 277]],
      [-250, [-277, -92, 92, 277]],
      [-470, [-277, -92, 92]],
    ]),
  ],
  [
    policeCatchThiefConfig['-687'],
    all([0, 200], [-160, 20], [160, 20], [-280, -190], [0, -170], [280, -190], [-140, -410], [140, -410]),
  ],
  [
    policeCatchThiefConfig['-688'],
    all(
      [70, 210],
      [-100, 60],
      [240, 60],
      [-270, -70],
      [240, -180],
      [10, -180],
      [-230, -290],
      [230, -430],
      [20, -420],
      [-200, -490],
    ),
  ],
  [
    policeCatchThiefConfig['-689'],
    all(
      [0, 210],
      [-180, 60],
      [180, 60],
      [-285, -150],
      [0, -110],
      [285, -150],
      [-170, -320],
      [170, -320],
      [0, -490],
    ),
  ],
  ...['-1308', '-1309'].map((key): [BoardRow, readonly Point[]] => [
    policeCatchThiefConfig[key],
    grid([
      [210, [-120, 120]],
      [40, [-280, 0, 280]],
      [-140, [-150, 150]],
      [-320, [-280, 0, 280]],
      [-490, [-120, 120]],
    ]),
  ]),
]);
