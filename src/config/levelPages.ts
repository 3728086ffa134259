/** Where a level's point stands on the pages of the map home screen, and the item given there. */
export interface LevelPage {
  levelName: string;
  mapID: number;
  levelPoint: readonly [x: number, y: number];
  reward: readonly [] | readonly [item: number, amount: number];
}

/** The points of a page, from the bottom up. */
const points = [
  [-26, -567],
  [132, -388],
  [-169, -169],
  [-19, -60],
  [135, 86],
  [-97, 270],
  [52, 387],
  [-29, 560],
] as const;

/** What every fifth level gives. */
const rewards: readonly (readonly [number, number])[] = [
  [1, 1],
  [2, 1],
  [1002, 1],
  [3, 1],
  [4, 1],
  [10002, 5],
  [5, 1],
  [1003, 1],
  [6, 1],
  [7, 1],
  [10002, 5],
  [8, 1],
  [1004, 1],
  [10002, 20],
  [9, 1],
  [10002, 30],
  [10, 1],
  [1005, 1],
  [10002, 90],
  [1006, 1],
  [10002, 150],
  [1007, 1],
  [10002, 200],
  [1008, 1],
  [10002, 350],
  [10002, 400],
  [10002, 1250],
  [10002, 2500],
];

export const rewardOf = (level: number) => (level % 5 === 0 && rewards[level / 5 - 1]) || [];

/** A level on a point of a page. */
export const pageOf = (mapID: number, point: number, level: number): LevelPage => ({
  mapID,
  levelPoint: points[point],
  levelName: String(level),
  reward: rewardOf(level),
});

/** Eight levels to a page. */
export const pages = (level: number): LevelPage => pageOf(Math.floor(level / 8) + 1, level % 8, level);

/** The points that thirteen levels in a row take. */
const round = [1, 2, 3, 4, 6, 7, 0, 1, 2, 3, 4, 5, 6];
const LAST_POINT = 125;

/** All levels on one page; each round stands a little further from its middle. */
export const mainPage = (level: number): LevelPage => ({
  mapID: 1,
  levelPoint: mainPoint(level > LAST_POINT ? LAST_POINT - 2 + ((level - LAST_POINT - 1) % 3) : level),
  levelName: String(level),
  reward: level <= LAST_POINT ? rewardOf(level) : level % 3 === 2 ? [10002, 350] : [],
});

function mainPoint(level: number): readonly [number, number] {
  const place = round[(level - 1) % round.length];
  const [x, y] = points[place];
  const further = Math.floor((level - 1) / round.length);
  return [x, place < 4 ? y - further : y + further];
}
