/*
 * Checks the player's record from loading to saving: migration and repair of stored fields,
 * joining with what another page has stored, login days, level progress, coins, fans and the
 * removal of advertisements. A test starts a Game on a named host, often with a stored record or
 * switches, acts through GameData.instance, and then compares the live record, the stored text or
 * the log of events. A reload starts again from what was saved, which shows what really lasts.
 * Tests that swap rows of a Cfg table put the old ones back, as the tables are shared.
 */
import { afterEach, describe, expect, onTestFinished, test } from 'vitest';
import { Game } from '../../../test/game';
import { SmallShelf } from '../../../test/smallShelf';
import { Cfg, numbered } from '../../config';
import { events, host, Label, replaceHost, textStorage } from '../../engine';
import { ResPath, TimeUtils } from '../../frame';
import { Platform } from '../../platform';
import type { Tamsel } from '../../platform/server/tamsel';
import type { UILevelSelectView } from '../level-select/view';
import { GameData } from './gameData';

/**
 * Assigned anew by each test, so that the hook below can end whichever game ran last.
 */
let game: Game;
afterEach(() => game.end());

/**
 * Reads the saved text, not the live record, so a change that was never saved doesn't show up
 * here.
 */
const stored = () => JSON.parse(host.storage.get('vipra3') ?? 'null');
/**
 * A function, because the instance is to be looked up afresh after a reload.
 */
const player = () => GameData.instance;
const fields = (list: Record<string, unknown>) => JSON.parse(JSON.stringify(list));

describe('what is loaded', () => {
  test('a first start writes all fields, in their order', () => {
    game = new Game('android');
    expect(Object.keys(stored()).slice(0, 4)).toEqual([
      'topLevel',
      'key',
      'lastLoginTimestamp',
      'loginTimestamp',
    ]);
    // A field added to or taken from the saved record changes this count.
    expect(Object.keys(stored())).toHaveLength(31);
    expect(stored()).toMatchObject({ topLevel: 0, power: 10, isNewUser: true, mapIndex: 0, powerRestore: 0 });
  });

  // Each row gives a name, what is stored before the start, and the fields expected after it. In
  // the first, 3 of `key` are turned into 150 of `key2`, so 40 becomes 190. The repairs go field
  // by field: a bad value falls back or is dropped, and its good neighbours stay.
  test.each([
    [
      'the single top level',
      { topLevel: 12, key: 3, key2: 40 },
      { topLevels: { 1001: 12 }, key: 0, key2: 190 },
    ],
    ['a migrated record', { topLevel: 0, topLevels: { 1001: 7 } }, { topLevels: { 1001: 7 }, key2: 0 }],
    ['no pending stamina', { powerRestore: null }, { powerRestore: null }],
    ['damaged numbers', { topLevels: { 1001: 2.5, 1002: -3 } }, { topLevels: { 1001: 2, 1002: 0 } }],
    ['a number as text', { key2: '900', power: 3 }, { key2: 0, power: 3 }],
    ['null in the place of a list', { fansPlaceIDs: null, key2: 5 }, { fansPlaceIDs: [], key2: 5 }],
    ['one bad level among good ones', { topLevels: { 1001: 9, 1002: null } }, { topLevels: { 1001: 9 } }],
    ['a list in the place of a map', { topLevels: [3], loginDay: 4 }, { topLevels: {}, loginDay: 4 }],
    ['a field of another program', { toString: 1, key2: 5 }, { key2: 5 }],
    ['a text that is no record', 'abc', { key2: 0, power: 10 }],
    ['a list', '[1,2]', { key2: 0, power: 10 }],
  ])('%s', (_name, record, expected) => {
    game = new Game('android', { record });
    expect(stored()).toMatchObject(fields(expected));
    // Every object inherits toString, so only a check for an own property tells whether the stored
    // one was taken over.
    expect(Object.hasOwn(player()._vo, 'toString')).toBe(false);
  });

  test('a migrated top level is gone from the next save, and 0 in the one of the next run', () => {
    game = new Game('android', { record: { topLevel: 12 } });
    expect(stored()).not.toHaveProperty('topLevel');
    game.reload();
    expect(stored()).toMatchObject({ topLevel: 0, topLevels: { 1001: 12 } });
  });
});

test('an older page takes over what a newer one has earned, and wipes nothing out', async () => {
  game = new Game('android', { record: { topLevels: { 1001: 4 }, key2: 100, jieyaUnlock: { '-952': 1 } } });
  const select = await game.open<UILevelSelectView>(ResPath.UILevelSelectView);
  // Plays the part of the other page: it changes the stored text behind the back of the live
  // record.
  const write = (changes: object) => host.storage.set('vipra3', JSON.stringify({ ...stored(), ...changes }));
  // The newer page has gone on, and the older one, which hasn't heard of it, sells a hint.
  write({ topLevels: { 1001: 8, 1002: 1 }, jieyaUnlock: { '-952': 1, '-953': 1 } });
  // The live record still has the old levels. Saving the sale must take only the coins from it,
  // 100 - 50 = 50, and the levels from the storage.
  player().addKey(-50);
  const earned = { topLevels: { 1001: 8, 1002: 1 }, jieyaUnlock: { '-952': 1, '-953': 1 } };
  expect(stored()).toMatchObject({ ...earned, key2: 50 });
  // Both have won the same level apart from each other.
  write({ topLevels: { 1001: 10, 1002: 1 }, key2: 75 });
  // Changed in memory only. Both sides have now moved on from 8, to 9 here and to 10 in the
  // storage, and the larger one wins. The coins changed in the storage alone, so 75 is taken as it
  // is.
  player().setTopLevel(9);
  events.emit('onshow');
  expect([player().getTopLevel(), player().getKey()]).toEqual([10, 75]);
  // The open view has to follow as well, without being opened again.
  expect(select.dict.lblLevelProgress.get(Label).string).toMatch(/^10\//);
});

test('what two pages spend and earn at once is counted together', () => {
  game = new Game('android', { record: { key2: 200, loginDay: 3 } });
  host.storage.set('vipra3', JSON.stringify({ ...stored(), key2: 150, loginDay: 4 }));
  // Both pages started at 200 and spent 50 each, so the join gives 150 + 150 - 200 = 100. A plain
  // overwrite would lose one of the two purchases.
  player().setKey(150);
  player().saveData();
  expect(stored()).toMatchObject({ key2: 100, loginDay: 4 });
});

test('what finds no room for a while counts together with what another page stores then', async () => {
  const shelf = new SmallShelf();
  // The storage is replaced before the game starts, so that the record is written to the small
  // shelf from the beginning. What replaceHost returns undoes it after the test.
  onTestFinished(replaceHost({ storage: textStorage(() => shelf) }));
  game = new Game('android', { record: { key2: 100 } });
  await game.run(0.1);
  // From here on the shelf has no room for a longer text.
  shelf.room = shelf.size;
  player().addKey(900);
  // The host's storage answers with the new balance although the shelf couldn't take it, and the
  // failure is announced once.
  expect([stored().key2, game.count('not-saved')]).toEqual([1000, 1]);
  shelf.room = Number.POSITIVE_INFINITY;
  // Read from the shelf itself, which still holds the record with 100 coins; the other page spends
  // 20 of them.
  const other = { ...JSON.parse(shelf.getItem('vipra3')!), key2: 80, topLevels: { 1001: 8 } };
  shelf.setItem('vipra3', JSON.stringify(other));
  player().addKey(1);
  // The join has to start from the 100 that last reached the shelf, not from the 1000 that found
  // no room: 1001 + 80 - 100 = 981.
  expect(stored()).toMatchObject({ key2: 981, topLevels: { 1001: 8 } });
});

test('fields of a later version are written back', () => {
  game = new Game('android', { record: { key2: 5, gems: 70 } });
  player().addKey(1);
  expect(stored()).toMatchObject({ key2: 6, gems: 70 });
});

test('tables that come late change every count, and whoever shows one hears of it', async () => {
  game = new Game('tt', { record: { topLevels: { 1001: 100 } } });
  const select = await game.open<UILevelSelectView>(ResPath.UILevelSelectView);
  const shown = () => select.dict.lblLevelProgress.get(Label).string;
  // The short series is in play here, so the top level of 100 is capped to its count.
  expect(shown()).toBe(`${Cfg.LevelMap999.count}/${Cfg.LevelMap999.count}`);
  // The mode is changed before the event, to show that the count remembered for 1001 is dropped
  // even while another mode is the present one.
  player().setGameMode(1002);
  player().getMaxLevel();
  Object.assign((Platform.instance.server as Tamsel).switchTable, { isAuditing: 0 });
  events.emit('bms-switch');
  player().setGameMode(1001);
  expect(player().getMaxLevel()).toBe(Cfg.LevelMap1001.count);
  // The mode is back at 1001 only now, so the view is told once more to show its count.
  events.emit('mapcount-update');
  expect(shown()).toBe(`100/${Cfg.LevelMap1001.count}`);
});

test('days count once each, and runs within a day', () => {
  game = new Game('android');
  const comeBack = () => events.emit('server-time-update', 0);
  const counts = () => [player().getLoginDay(), player().getCurDayLoginNum(), player().getIsNewUser()];
  // Two updates within one run count as a single login.
  comeBack();
  comeBack();
  expect(counts()).toEqual([1, 1, true]);
  // Saves before the reload, as the next run knows only what was stored. The clock counts in
  // milliseconds, hence the factor.
  const restart = (seconds: number) => {
    player().saveData();
    game.clock.time += seconds * 1000;
    game.reload();
    comeBack();
  };
  restart(60);
  expect(counts()).toEqual([1, 2, true]);
  // A new day raises the day count, starts the runs of the day at 1 again and ends the time as a
  // new user.
  restart(24 * 3600);
  expect(counts()).toEqual([2, 1, false]);
  expect(game.count('player-secondDay')).toBe(1);
  expect(player()._vo.loginTimestamp).toBe(TimeUtils.instance.getServerTime());
});

describe('progress', () => {
  // Only the level right after the top one raises it: with 5 reached, a win at 6 gives 6, while 4
  // and 8 change nothing. The event is therefore expected once or not at all, which is top - 5.
  test.each([
    [6, 6],
    [4, 5],
    [8, 5],
  ])('a win at level %i leaves the top level at %i', (level, top) => {
    game = new Game('android', { record: { topLevels: { 1001: 5 } } });
    player().setCurLevel(level);
    player().checkTopLevel();
    expect(player().getTopLevel()).toBe(top);
    expect(game.count('next-topLevel')).toBe(top - 5);
  });

  // The switch counts only on hosts that can be under review, so wx plays the full table even with
  // 1.
  test.each([
    ['tt', 1, 'LevelMap999'],
    ['tt', 0, 'LevelMap1001'],
    ['wx', 1, 'LevelMap1001'],
  ] as const)('on %s, under review %i, the main series is %s', (hostName, isAuditing, map) => {
    game = new Game(hostName, { switches: { isAuditing } });
    expect(player().getRandomMapName()).toBe(map);
    expect(player().getMaxLevel()).toBe(Cfg.find(map)?.count);
  });

  test('a shorter table caps both levels, and takes nothing away', () => {
    game = new Game('android', { record: { topLevels: { 1001: 150 } } });
    // Kept for the last line, since initByMap replaces the rows of the shared table.
    const main = Cfg.LevelMap1001.getAll();
    Cfg.LevelMap1001.initByMap(Cfg.LevelMap1001_1.getAll());
    events.emit('bms-switch');
    player().setCurLevel(150);
    const { count } = Cfg.LevelMap1001_1;
    expect([player().getTopLevel(), player().getCurLevel()]).toEqual([count, count]);
    // A level of the longer table that was begun before counts all the same.
    player().setCurLevel(151);
    // The win is judged by the uncapped numbers: 151 - 1 equals the stored 150, so the top level
    // rises although the table is shorter.
    player().checkTopLevel();
    expect(player().getTopLevelByGameMode(1001)).toBe(151);
    Cfg.LevelMap1001.initByMap(main);
  });

  // Between them the rows show themes that open at 20 and at 25, and none after 30.
  test.each([
    [18, 2],
    [22, 3],
    [30, 0],
  ])('at level %i the next theme is %i levels away', (top, distance) => {
    game = new Game('android', { record: { topLevels: { 1001: top } } });
    expect(player().getNextGameModeUnlockLevel()).toBe(distance);
  });

  test('the last open theme is announced first, and each only until it is dismissed', () => {
    game = new Game('android', { record: { topLevels: { 1001: 30 } } });
    expect(player().getNewGameMode()).toBe(1003);
    player().setIsNotFirstEnterGameNode(1003, true);
    // Dismissing doesn't pick another theme by itself; this call does. The loop lets the last
    // match win, so 1003 comes before 1002.
    player().updateTotalPassLevel();
    expect(player().getNewGameMode()).toBe(1002);
  });

  test('a mode that a video has opened stays open after a reload', () => {
    game = new Game('android');
    expect(player().getGameModeIsUnlock(1002)).toBe(false);
    // Saves by itself, so the reload needs no saveData before it.
    player().setGameModeUnlockByVideo(1002, 1);
    game.reload();
    expect(player().getGameModeIsUnlock(1002)).toBe(true);
  });
});

test('coins change by an event, and are saved', () => {
  game = new Game('android', { record: { key2: 100 } });
  player().addKey(-30);
  // The arguments are the change, the new balance and the old one.
  expect(game.log.find(({ name }) => name === 'key-change')?.args).toEqual([-30, 70, 100]);
  expect(stored().key2).toBe(70);
  player().addKey(0);
  expect(game.count('key-change')).toBe(1);
});

test('fans wait, are recruited and stand on fifteen places', () => {
  const before = Cfg.FansRole.getAll();
  const role = (getWay: number, value: number) => ({ roleName: '', getWay, value, displayType: 0, desc: '' });
  // Set before the game starts, because loading already fills the list of waiting fans. With level
  // 5 reached, the role that needs 3 waits and the one that needs 9 doesn't.
  Cfg.FansRole.initByMap(numbered([role(1, 3), role(1, 9), role(2, 0), role(2, 0)]));
  game = new Game('android', { record: { topLevels: { 1001: 5 }, fansPlaceIDs: Array(15).fill(90) } });
  expect(player()._vo.fansRecruitList).toEqual([1]);
  expect(player().recruitFans()).toBe(true);
  expect(player().recruitFans()).toBe(false);
  // With all fifteen places taken, the newcomer gets the last index, 14, and the number of places
  // stays the same.
  expect(game.log.find(({ name }) => name === 'fans-place')?.args).toEqual([14, 1]);
  expect(player().getFansPlaceLen()).toBe(15);
  expect(player().getNextUnlockFansRoleLevel()).toBe(9);
  // Five are asked for, but only two roles have getWay 2. They are sorted because their order
  // isn't fixed.
  expect(player().getVideoRoleList(5).sort()).toEqual([3, 4]);
  Cfg.FansRole.initByMap(before);
});

test('who has bought the removal of advertisements sees neither interstitials nor banners any more', async () => {
  game = new Game('ios', { switches: { bannerAd: 0 } });
  // Asks for both kinds and returns how often the host was called so far. The counts add up, so an
  // unchanged pair means that nothing new was shown.
  const asked = () => {
    Platform.instance.showFullAd();
    Platform.instance.showBannerAd();
    return ['fullscreenAds', 'showBanner'].map((name) => game.host.callsOf(name).length);
  };
  expect(asked()).toEqual([1, 1]);
  host.globals.iOSSendMsg('paySuccessful');
  await game.run(0.1);
  expect(game.host.callsOf('hiddenBanner')).toHaveLength(1);
  expect(asked()).toEqual([1, 1]);
  // Drops the platform object too, so that the purchase can't be remembered by it and has to
  // survive the restart by other means.
  Platform._instance = null;
  game.reload();
  expect(asked()).toEqual([1, 1]);
});
