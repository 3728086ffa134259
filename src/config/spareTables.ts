import { type LevelMapRow, levelMap, special } from './levelMap';
import { idsIn, levelOrders } from './levelOrders';
import { type LevelPage, pageOf, pages, rewardOf } from './levelPages';
import { numbered, type Rows, TConfig } from './table';
import words from './words';

// Tables that the registry doesn't list: a choice of side modes, and further orders of the main series.

const chosen = [1008, 1012, 1010, 1011, 1004, 1013, 1007] as const;

/** The side modes that a switch opens for a time. */
export const GameModeSelect = new TConfig(
  'GameModeSelect',
  numbered(chosen.map((GameModeID) => ({ GameModeID, GameModeName: words.modes[GameModeID].zh }))),
);

const test = idsIn(levelOrders.LevelMaptest);
const dropped = ['-99', '-100', '-101', '-102', '-103', '-104'];
const added = ['-78', '-63', '-51', '-43', '45'];
const late = idsIn('1012, -13, -32..-36, -47..-49, -82, -83, -93, -94, -98');

/** An order in which -66 stands twice. */
function withTwo66(ids: readonly string[], first: number, second: number): string {
  const order = ids.filter((id) => id !== '-66');
  order.splice(first - 1, 0, '-66');
  order.splice(second - 1, 0, '-66');
  return order.join();
}

const onePage = [...test.filter((id) => !dropped.includes(id)), ...added];
const manyPages = onePage.filter((id) => !late.includes(id));

/** The same levels as in the test order, its middle part later. */
const rearranged = [
  ...test.slice(0, 32),
  ...test.slice(104, 117),
  ...test.slice(32, 104),
  ...test.slice(117),
];

const HIGHEST = 600;
const LOWEST = -3000;

/** Up for ten levels, then down. */
const onLine = (level: number): LevelPage => ({
  mapID: 1,
  levelPoint: [0, level <= 10 ? 100 * level - 400 : Math.max(LOWEST, HIGHEST - 100 * (level - 10))],
  levelName: String(level),
  reward: rewardOf(level),
});

/** Six levels, then eight, then seven to a page, and eight on the last one. */
function uneven(level: number): LevelPage {
  if (level <= 6) return pageOf(1, [1, 2, 3, 4, 6, 7][level - 1], level);
  if (level <= 14) return pageOf(2, level - 7, level);
  const page = Math.min(18, 3 + Math.floor((level - 15) / 7));
  return pageOf(page, (level - 15) % 7, level);
}

const unlocks = (level: number, count: number) => Math.min(count, 48 + (2 * level) / 3);

const maps: Record<string, () => Rows<LevelMapRow>> = {
  LevelMap1: () =>
    levelMap(withTwo66(manyPages, 71, 115), (level, count) => ({
      ...uneven(level),
      ...special(3, unlocks)(level, count),
    })),
  LevelMap2: () =>
    levelMap(rearranged.join(), (level) => ({ ...pages(level), isSpecial: level % 5 === 0 ? 1 : 0 })),
  LevelMap3: () =>
    levelMap(test.join(), (level) => ({ ...pages(level), isSpecial: level % 3 === 0 ? 1 : 0 })),
  LevelMap: () =>
    levelMap(withTwo66(onePage, 59, 122), (level, count) => ({
      ...onLine(level),
      ...special(3, unlocks)(level, count),
      isSpecial: level > 3 && level % 3 === 0 ? 1 : 0,
    })),
};
maps.LevelMap4 = maps.LevelMap3;

/** The reader of a further order. */
export const spareMap = (name: string): TConfig<LevelMapRow> => new TConfig(name, maps[name]());
