import { expect, test } from 'vitest';
import { Cfg, TConfig, withPlace } from './index';
import { GameModeSelect, spareMap } from './spareTables';

const idsOf = (name: string | number) =>
  [...Cfg.findLevelMap(name)!.getAll().values()].map((row) => row.levelID);

test('a row answers to its number and to its text', () => {
  expect(Cfg.GameMode.get('3')).toBe(Cfg.GameMode.get(3));
  expect(Cfg.GameMode.get(0)).toBeUndefined();
  expect(Cfg.GameMode.get(Cfg.GameMode.count + 1)).toBeUndefined();
});

test('the registry answers by name, and with nothing for names it lacks', () => {
  expect(Cfg.find('LevelMap1032')).toBe(Cfg.LevelMap1032);
  for (const name of ['LevelMap1001-1', 'Unit', 'LevelMap1009', 'LevelMap', 'toString', 'find']) {
    expect(Cfg.find(name)).toBeUndefined();
  }
});

test('a table takes over the rows of another, which keeps its own', () => {
  const main = new TConfig('LevelMap1001', Cfg.LevelMap1001.getAll());
  main.initByMap(Cfg.LevelMap1001_1.getAll());
  expect(main.count).toBe(136);
  expect(main.get(136)).toMatchObject({ levelID: '-81', SpecialUnlock: 0, mapID: 1 });
  expect(main.get(137)).toBeUndefined();
  expect(Cfg.LevelMap1001_1.count).toBe(136);
});

test.each([
  ['1001', 221, '-1', '-1098'],
  ['1001_1', 136, '-1', '-81'],
  ['1001_4', 161, '-1', '-110'],
  ['2001', 216, '-1', '-575'],
  ['999', 26, '-1', '673'],
  ['test', 142, '-1', '-124'],
  ['1002', 27, '768', '-205'],
  ['1010', 15, '-266', '-265'],
  ['1029', 50, '-886', '-935'],
  ['1036', 7, '-1335', '-1341'],
])('LevelMap%s has %i levels, from %s to %s', (name, count, first, last) => {
  const ids = idsOf(name);
  expect(ids).toHaveLength(count);
  expect(new Set(ids).size).toBe(count);
  expect([ids[0], ids.at(-1)]).toEqual([first, last]);
});

test.each(['1001', '1001_1', '1018'])('on the map no two levels of LevelMap%s share a place', (name) => {
  const places = [...Cfg.findLevelMap(name)!.getAll().values()].map((row) => {
    const { mapID, levelPoint } = withPlace(row);
    return `${mapID}: ${levelPoint}`;
  });
  expect(new Set(places).size).toBe(places.length);
});

test('an order counts up as well as down', () => {
  expect(idsOf(1010).slice(3, 7)).toEqual(['-274', '-272', '-271', '-270']);
});

const specialOf = (name: string | number) =>
  [...Cfg.findLevelMap(name)!.getAll().values()]
    .filter((row) => row.isSpecial)
    .map((row) => `${row.id}>${row.SpecialUnlock}`);

test.each([
  ['1001', 72, '6>221', '219>221'],
  ['1001_1', 44, '6>50', '135>136'],
  ['2001', 71, '6>215', '216>215'],
  ['1002', 9, '3>26', '27>26'],
  ['1024', 1, '3>4', '3>4'],
  ['1029', 16, '3>50', '48>50'],
])('LevelMap%s has %i special levels', (name, count, first, last) => {
  const special = specialOf(name);
  expect(special).toHaveLength(count);
  expect([special[0], special.at(-1)]).toEqual([first, last]);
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
  expect(Cfg.LevelMap1032.filter({ VideoUnlock: 1 })).toHaveLength(13);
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
  expect(Cfg.LevelMaptest.get(142)).toMatchObject({ mapID: 18, levelPoint: [52, 387], reward: [] });
  expect(Cfg.LevelMap1001_1.get(125)).toMatchObject({ levelPoint: [132, -397], reward: [10002, 350] });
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
  expect([map.count, new Set(ids).size]).toEqual([count, different]);
  expect(ids.slice(0, 5)).toEqual(['-1', '1051', '-7', '-5', '-11']);
  expect(map.get(row.id)).toMatchObject(row);
  expect(Cfg.find(name)).toBeUndefined();
});
