/*
 * Plays the choice of eggs from the opened page to the buttons that lead on, on a game whose own
 * clock `game.run` moves forward. The role table is changed before each test and put back after
 * it, so that levels 3 and 4 give known roles. `eggs` prepares the record and the outcome of
 * videos before it opens the page; the tests then call the page's handlers directly and read the
 * record, the labels and the visible nodes.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg, rows } from '../../config';
import { Label, Layout } from '../../engine';
import { ResPath } from '../../frame';
import '../fans/names';
import type { VideoCourse } from '../../platform/doubles';
import { GameData } from '../record';
import type { UIGetFansView } from './view';

/**
 * Kept as it was loaded, since `reachable` replaces the rows and the cleanup needs the old ones.
 */
const table = Cfg.FansRole.getAll();
/** Gives the level 3 a role that comes by the level alone (10), and the level 4 one that also needs a video (1). */
const reachable = () =>
  Cfg.FansRole.initByMap(
    rows([...table.values()].map((row) => ({ ...row, value: { 10: 3, 1: 4 }[row.id] ?? row.value }))),
  );

let game: Game;
// The fans' pictures load in real time, which the game's own would outrun.
beforeAll(() => import('../fans/pictures'));
beforeEach(reachable);
afterEach(() => {
  game.end();
  Cfg.FansRole.initByMap(table);
});

const videoRoles = [5, 6, 7, 9, 17];

/** Wins a level; so many of the roles that videos give are still missing. */
async function eggs(level: number, missing = 5, course: VideoCourse = 'watched'): Promise<UIGetFansView> {
  // Marks the roles after the first `missing` ones as owned: with 1, the player has 6, 7, 9 and 17
  // and lacks 5; with 5, none is owned.
  const fansRole = Object.fromEntries(videoRoles.slice(missing).map((id) => [id, 1]));
  game = new Game('android', { record: { fansRole } });
  game.host.playVideo = () => course;
  GameData.instance.setCurLevel(level);
  return game.open(ResPath.UIGetFans, level);
}

const waiting = () => GameData.instance._vo.fansRecruitList;
/**
 * Keeps the order in which the names are asked for, so the results can be compared as lists.
 */
const shown = (page: UIGetFansView, ...names: string[]) =>
  names.filter((name) => page.dict[name].activeInHierarchy);
const textOf = (page: UIGetFansView, name: string) => page.dict[name].get(Label).source;

test("whichever egg is chosen, the level's fan is in it; the result follows, once", async () => {
  const page = await eggs(3);
  // The fan is on the list before any egg is touched, because opening the page already adds it.
  expect(waiting()).toEqual([10]);
  expect(shown(page, 'egg0', 'egg1', 'egg2')).toHaveLength(3);
  page.chooseHandle(2);
  // This second choice has to be ignored, or the fan would show up in egg 0 as well.
  page.chooseHandle(0);
  await game.run(4);
  expect(textOf(page, 'name2')).toBe(Cfg.FansRole.get(10)!.roleName);
  expect(shown(page, 'goHome', 'tryAgain')).toEqual(['goHome', 'tryAgain']);
  page.goHomeHandle();
  page.goHomeHandle();
  await game.run(1);
  expect(waiting()).toEqual([10]);
  expect(game.log.filter(({ name }) => name === ResPath.UIResultView).map(({ args }) => args)).toEqual([[3]]);
});

test.each([
  [0, ['egg0'], 'name0'],
  [1, ['egg0', 'egg1'], 'name0'],
  [5, ['egg0', 'egg1', 'egg2'], 'name1'],
])(
  'with %i fans left for videos there are the eggs %j; the countdown chooses',
  async (missing, there, chosen) => {
    const page = await eggs(3, missing);
    expect(shown(page, 'egg0', 'egg1', 'egg2')).toEqual(there);
    // Five seconds of countdown, then the opening and the growing of the fans, fit into nine.
    await game.run(9);
    expect(textOf(page, chosen)).toBe(Cfg.FansRole.get(10)!.roleName);
    // With no fan left for videos there is one egg and nothing to try again for.
    expect(shown(page, 'btnGroup', 'tryAgain')).toEqual(missing ? ['btnGroup', 'tryAgain'] : ['btnGroup']);
  },
);

describe('a video', () => {
  test('gives a second choice among the others', async () => {
    const page = await eggs(3);
    page.chooseHandle(0);
    await game.run(4);
    page.tryAgainHandle();
    await game.run(1);
    // Two others were left; one more joins them and one is won, so two others and the won one make
    // three again.
    expect(page.currentEggAmount).toBe(3);
    // Whoever closes the game before the choice has the fan, too.
    const [, fan] = waiting();
    page.chooseHandle(1);
    await game.run(4);
    expect([waiting(), textOf(page, 'name1')]).toEqual([[10, fan], Cfg.FansRole.get(fan)!.roleName]);
    expect(shown(page, 'goHome', 'tryAgain')).toEqual(['goHome']);
  });

  test.each<[VideoCourse, number[]]>([
    ['watched', [1]],
    ['closed early', []],
  ])("that claims the level's fan: %s", async (course, fans) => {
    // The level's role needs a video here and no other fan is missing, so there is a single egg
    // and the button can only mean the claim.
    const page = await eggs(4, 0, course);
    page.chooseHandle(0);
    await game.run(4);
    expect(waiting()).toEqual([]);
    page.tryAgainHandle();
    await game.run(1);
    expect(waiting()).toEqual(fans);
    expect(shown(page, 'tryAgain')).toEqual(fans.length ? [] : ['tryAgain']);
  });
});

test('a fan whose picture fails to load comes without it', async () => {
  const page = await eggs(3, 0);
  // Exchanged after the page has read its row, so the name stays and the picture is looked for
  // under another id.
  page.mainEggData = { ...page.mainEggData!, id: 99 };
  page.chooseHandle(0);
  await game.run(4);
  expect(shown(page, 'goHome')).toEqual(['goHome']);
});

test('every second time in a run the buttons change places', async () => {
  const page = await eggs(3);
  expect(page.dict.btnGroup.get(Layout).reversed).toBe(true);
  page.goHomeHandle();
  await game.run(1);
  // Makes the count odd; the first page saw an even one and swapped its buttons.
  GameData.instance.addEnterEggTimes();
  const next = await game.open<UIGetFansView>(ResPath.UIGetFans, 3);
  expect(next.dict.btnGroup.get(Layout).reversed).toBe(false);
});
