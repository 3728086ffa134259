/*
 * Checks the config tables by lookups, by rules that hold over whole level maps, and by sample
 * rows worked out from the formulas. Most tests read the shared `Cfg` registry through `rowsOf`
 * and `idsOf`, which take a map's name without `LevelMap`. The registry's rows must stay as they
 * are, since later tests read them too; the test that swaps rows does so on a `TConfig` of its
 * own. Tables from `spareTables` are read directly, and `Cfg.find` must not know them.
 */
import { expect, test } from 'vitest';
import { Cfg, TConfig, withPlace } from './index';
import { idsIn, levelOrders } from './levelOrders';
import { GameModeSelect, spareMap } from './spareTables';

/**
 * `findLevelMap` puts the prefix back. `LevelMap1001_3` and `LevelMap1001_4` are not among these,
 * as they have no order of their own and reuse the rows of `LevelMap1001_2`.
 */
const orders = Object.keys(levelOrders).map((name) => name.replace('LevelMap', ''));
const rowsOf = (name: string | number) => [...Cfg.findLevelMap(name)!.getAll().values()];
const idsOf = (name: string | number) => rowsOf(name).map((row) => row.levelID);

test('a row answers to its number and to its text', () => {
  expect(Cfg.GameMode.get('3')).toBe(Cfg.GameMode.get(3));
  expect(Cfg.GameMode.get(0)).toBeUndefined();
  expect(Cfg.GameMode.get(Cfg.GameMode.count + 1)).toBeUndefined();
});

test('the registry answers by name, and with nothing for names it lacks', () => {
  expect(Cfg.find('LevelMap1032')).toBe(Cfg.LevelMap1032);
  // `toString` is inherited and `find` belongs to `Cfg` itself, so both stay unknown only because
  // the lookup asks for own keys of `tables`.
  for (const name of ['LevelMap1001-1', 'Unit', 'LevelMap1009', 'LevelMap', 'toString', 'find']) {
    expect(Cfg.find(name)).toBeUndefined();
  }
});

test('a table takes over the rows of another, which keeps its own', () => {
  const [long, short] = [Cfg.LevelMap1001.getAll(), Cfg.LevelMap1001_1.getAll()];
  const main = new TConfig('LevelMap1001', long);
  main.initByMap(short);
  expect([main.count, main.get(5)]).toEqual([short.size, short.get(5)]);
  expect([Cfg.LevelMap1001.getAll(), Cfg.LevelMap1001_1.getAll()]).toEqual([long, short]);
});

test.each(orders)('no level comes twice in LevelMap%s', (name) => {
  const ids = idsOf(name);
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
});

test.each(['1001', '1001_1', '1018'])('on the map no two levels of LevelMap%s share a place', (name) => {
  const places = rowsOf(name).map((row) => {
    // `mainPage` gives level 126 the point of level 123 again. `withPlace` overrides that with
    // `pages`, where the quotient and remainder of the id by 8 make a pair that no other id has.
    const { mapID, levelPoint } = withPlace(row);
    return `${mapID}: ${levelPoint}`;
  });
  expect(new Set(places).size).toBe(places.length);
});

test('an order counts up as well as down', () => {
  expect(idsIn('1051, -266..-268, -272..-270')).toEqual('1051 -266 -267 -268 -272 -271 -270'.split(' '));
});

const specialOf = (name: string | number) => rowsOf(name).filter((row) => row.isSpecial);

test.each([
  ['1001', 6],
  ['2001', 6],
  ['1002', 3],
  ['1024', 3],
  ['1029', 3],
])(
  'every third level of LevelMap%s from %i on is special, and opens with the last that is not',
  (name, first) => {
    const special = specialOf(name);
    // Where the count divides by three the last level is itself special, so the opener is the one
    // before it.
    const last = rowsOf(name)
      .filter((row) => !row.isSpecial)
      .at(-1)!.id;
    expect(special.map(({ id }) => id)).toEqual(special.map((_, index) => first + 3 * index));
    expect(new Set(special.map((row) => row.SpecialUnlock))).toEqual(new Set([last]));
  },
);

test('in the shorter main series each special level opens a little later than the one before', () => {
  const opens = specialOf('1001_1').map((row) => [row.id, row.SpecialUnlock]);
  // The opener is 46 + 2 * level / 3: level 6 gives 50, level 9 gives 52. It is capped at the last
  // plain level.
  expect(opens.slice(0, 3)).toEqual([
    [6, 50],
    [9, 52],
    [12, 54],
  ]);
  // The formula meets the level's own number at 138 (46 + 92), so with 139 levels or more that one
  // would wait for its own win.
  expect(opens.filter(([id, opener]) => id === opener)).toEqual([]);
});

test('the toys after the fourth ask for a video', () => {
  expect(Cfg.LevelMap1032.get(4)).toEqual({
    id: 4,
    levelID: '-955',
    isSpecial: 0,
    SpecialUnlock: 0,
    Name: '拇指琴',
    VideoUnlock: 0,
  });
  expect(Cfg.LevelMap1032.filter({ VideoUnlock: 1 })).toHaveLength(Cfg.LevelMap1032.count - 4);
});

test('both lists of modes have three themes, and every mode has its levels', () => {
  for (const table of [Cfg.GameMode, Cfg.GameMode_2]) {
    expect(table.filter({ NewYearMode: '0' })).toHaveLength(3);
    for (const { GameModeID } of table.getAll().values()) expect(Cfg.findLevelMap(GameModeID)).toBeDefined();
  }
  expect([Cfg.GameMode.count, Cfg.GameMode_2.count]).toEqual([26, 19]);
  expect(Cfg.GameMode_2.get(2)).toMatchObject({ GameModeID: 1003, UnlockLevel: 40, BMSFlag: 1 });
});

test('a choice of side modes, which the registry does not list', () => {
  expect([GameModeSelect.count, GameModeSelect.get(7)]).toEqual([
    7,
    { id: 7, GameModeID: 1007, GameModeName: 'DAriv' },
  ]);
  expect(Cfg.find('GameModeSelect')).toBeUndefined();
});

test('levels stand on the pages of the map', () => {
  // 142 / 8 gives page 17 + 1 and remainder 6, the point [52, 387]. 142 is no multiple of five,
  // hence no reward.
  expect(Cfg.LevelMaptest.get(142)).toMatchObject({ mapID: 18, levelPoint: [52, 387], reward: [] });
  // Level 125 is in the tenth round, so its point [132, -388] moves out by 9 to -397.
  expect(Cfg.LevelMap1001_1.get(125)).toMatchObject({ levelPoint: [132, -397], reward: [10002, 350] });
  // Past 125 the last three points repeat: 126 stands where 123 does, at 560 + 9.
  expect(Cfg.LevelMap1001_1.get(126)).toMatchObject({ levelPoint: [-29, 569] });
});

test.each([
  ['LevelMap1', 127, 126, { id: 126, SpecialUnlock: 127, mapID: 18 }],
  ['LevelMap2', 142, 142, { id: 140, isSpecial: 1, reward: [10002, 2500] }],
  ['LevelMap4', 142, 142, { id: 142, mapID: 18, levelPoint: [52, 387] }],
  ['LevelMap', 142, 141, { id: 3, isSpecial: 0, SpecialUnlock: 50, levelPoint: [0, -100] }],
])('the earlier order %s has %i levels, %i of them different', (name, count, different, row) => {
  const map = spareMap(name);
  const ids = [...map.getAll().values()].map(({ levelID }) => levelID);
  // A repeated level is expected in some of these orders: 127 levels with 126 different ids means
  // that one comes twice.
  expect([map.count, new Set(ids).size]).toEqual([count, different]);
  expect(ids.slice(0, 5)).toEqual(['-1', '1051', '-7', '-5', '-11']);
  expect(map.get(row.id)).toMatchObject(row);
  expect(Cfg.find(name)).toBeUndefined();
});
