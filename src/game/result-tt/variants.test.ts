/*
 * Runs the pages that some hosts open over the result in simulated games and checks the way on,
 * the rewards and the share buttons. The win helper starts a game on a given host, opens the
 * result for level 3 and waits for that host's page; the tests then call the page's handlers
 * directly and let game time pass with game.run. Outcomes are read from the count of game-next
 * events, the player's power and the pages still open. The variable game is shared by the helper
 * and the tests, so a new game has to be assigned before pages are looked up.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { Game } from '../../../test/game';
import { resources } from '../../engine';
import { ResPath, type View, type ViewPath } from '../../frame';
import { Platform } from '../../platform';
import type { HostName } from '../../platform/doubles';
import type { UIOppoResultView } from '../oppo-result/view';
import { GameData } from '../record';
import type { UIResultView } from '../result/view';
import type { UIShareQqView } from '../share-qq/view';
import type { UIResultView_ttView } from './view';

let game: Game;
afterEach(() => game.end());

/**
 * With ResultVideoAfterLevel at 0, level 3 counts as a level with a video, because 3 > 0. Together
 * with the power of 1 set in win, which is below 3, this makes oppo and vivo open their own page.
 */
const switches = { isAuditing: 0, ResultVideoAfterLevel: 0, staminaPerAds: 5 };

/** Wins a level; the host's own page opens over the result. */
async function win<V extends View>(host: HostName, page: string, more = {}): Promise<V> {
  game = new Game(host, { switches: { ...switches, ...more }, record: { power: 1 } });
  GameData.instance.setCurLevel(3);
  await game.open(ResPath.UIResultView, 3);
  await game.until(() => game.isOpen(page));
  await game.run(0.5);
  return game.view(page) as V;
}

const pages = [ResPath.UIResultView, ResPath.UIResultView_tt, ResPath.UIOppoResult, ResPath.UIQQShare];
const everyPage = [...pages, ResPath.UIHomeBtn];
const stillOpen = () => everyPage.filter((page) => game.isOpen(page));

test.each<[HostName, string, (page: any) => void]>([
  ['tt', ResPath.UIResultView_tt, (page: UIResultView_ttView) => page.onBtnNextClick()],
  ['vivo', ResPath.UIOppoResult, (page: UIOppoResultView) => page.onBtnNext()],
  ['oppo', ResPath.UIOppoResult, () => (game.view(ResPath.UIResultView) as UIResultView).onBtnNextClick()],
  ['qq', ResPath.UIQQShare, (page: UIShareQqView) => page.onBtnNext()],
])('%s: the way on leads one level further and leaves nothing behind', async (host, path, next) => {
  const page = await win(host, path);
  next(page);
  // The second call stands for a double tap: the count of game-next below must still be 1.
  next(page);
  await game.run(2);
  expect(game.count('game-next')).toBe(1);
  expect(stillOpen()).toEqual([]);
});

test('the stamina video gives seven points and leads on', async () => {
  const page = await win<UIOppoResultView>('oppo', ResPath.UIOppoResult);
  page.onBtnVideoOppoClick();
  await game.run(2);
  // The player starts with 1 point, so 1 + 7 = 8; staminaPerAds, which is 5 here, plays no part in
  // this sum.
  expect([GameData.instance.getPower(), game.count('game-next')]).toEqual([8, 1]);
});

test('a share sheet on QQ that is closed at once can be opened again at once', async () => {
  const page = await win<UIShareQqView>('qq', ResPath.UIQQShare);
  Platform.instance.server.shareList = [{ title: 'Look!', image: 'look.png' }];
  for (let taps = 0; taps < 2; taps++) {
    page.onBtnShare();
    await game.run(1.1);
  }
  expect(game.host.callsOf('shareAppMessage')).toHaveLength(2);
});

test.each<[HostName, ViewPath, button: string, canShare: boolean]>([
  ['qq', ResPath.UIPigResult, 'btnShare_Page1', true],
  ['oppo', ResPath.UIPigResult, 'btnShare_Page1', false],
  ['qq', ResPath.UIQQShare, 'btnShare', true],
  ['ks', ResPath.UIResultView, 'btnShare', true],
])('%s: %s offers a share only when there is one', async (host, path, button, canShare) => {
  // The first round has an empty list and must hide the button on every host; the second has one
  // entry and shows it where canShare is true.
  for (const shareList of [[], [{ title: 'Look!', image: 'look.png' }]]) {
    game = new Game(host, { switches });
    Platform.instance.server.shareList = shareList;
    const page = await game.open(path, 3);
    await game.run(2);
    expect(page.dict[button].activeInHierarchy).toBe(canShare && shareList.length > 0);
    // The next round overwrites the variable, so the game is ended inside the loop. The last one
    // is ended again by afterEach, which means end has to bear a second call.
    game.end();
  }
});

describe('a clip on ByteDance', () => {
  test('whose page is not loaded leaves the result with its own way on', async () => {
    // Bound before the spy is set, so the mock can hand every other path to the real loader
    // without calling itself.
    const load = resources.load.bind(resources);
    const offline = vi.spyOn(resources, 'load').mockImplementation((kind, path) => {
      return path === ResPath.UIResultView_tt ? Promise.reject(new Error('offline')) : load(kind, path);
    });
    game = new Game('tt', { switches });
    const page = await game.open<UIResultView>(ResPath.UIResultView, 3);
    // The cross of the result comes two seconds after opening, so three seconds is enough. The
    // check on activeInHierarchy also needs Result1 to be switched on again, which happens when
    // the result hears that the other page was not loaded.
    await game.run(3);
    offline.mockRestore();
    expect(page.dict.btnClose.activeInHierarchy).toBe(true);
  });

  // The last two numbers are power and levels: a shared clip gives 1 + 5 = 6 points and one level,
  // a refused one leaves the 1 point and keeps the page open.
  test.each([
    ['shared', () => Promise.resolve(), 6, 1],
    ['refused', () => Promise.reject(), 1, 0],
  ] as const)('that is %s', async (_, answer, power, levels) => {
    const page = await win<UIResultView_ttView>('tt', ResPath.UIResultView_tt);
    Platform.instance.shareRecord = answer;
    page.onBtnShareClick();
    await game.run(2);
    expect([GameData.instance.getPower(), game.count('game-next')]).toEqual([power, levels]);
    expect(game.isOpen(ResPath.UIResultView_tt)).toBe(levels === 0);
  });

  test('a new theme is announced before the next level', async () => {
    const page = await win<UIResultView_ttView>('tt', ResPath.UIResultView_tt);
    // Set after the page has opened, as the handler looks for a new theme at the moment of the
    // tap.
    GameData.instance.setNewGameMode(1002);
    page.onBtnNextClick();
    await game.run(2);
    const told = game.log.find(({ name }) => name === ResPath.UIGameModeUnlockTips);
    expect(told?.args).toEqual([1002]);
    // The announcement takes the place of game-next here, so the next level must not have begun
    // yet.
    expect(game.count('game-next')).toBe(0);
  });
});

test('for some seconds the page for clips has no way on, if a switch says so', async () => {
  const page = await win<UIResultView_ttView>('tt', ResPath.UIResultView_tt, { Shareswitch: 3 });
  expect(page.dict.btnClose.active).toBe(false);
  // Half a second has already passed in win, so this reaches 3.5 seconds and is past the pause of
  // 3.
  await game.run(3);
  expect(page.dict.btnClose.active).toBe(true);
});
