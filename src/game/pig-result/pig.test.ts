import { afterEach, describe, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg } from '../../config';
import { Label } from '../../engine';
import { ResPath } from '../../frame';
import type { VideoCourse } from '../../platform/doubles';
import type { UIPigRewardView } from '../pig-reward/view';
import { GameData } from '../record';
import type { UIPigResultView } from './view';

let game: Game;
afterEach(() => game.end());

async function win(switches = {}, record: object = { power: 5 }): Promise<UIPigResultView> {
  game = new Game('oppo', { switches, record });
  return winAgain();
}

/** A pig that stands there is left first. */
async function winAgain(level = 3): Promise<UIPigResultView> {
  if (game.isOpen(ResPath.UIPigReward))
    await Promise.all([game.view(ResPath.UIPigReward).onClose(), game.run(1)]);
  GameData.instance.setCurLevel(level);
  const page = await game.open<UIPigResultView>(ResPath.UIPigResult, level);
  await game.run(1.2);
  return page;
}

const textOf = (page: UIPigResultView | UIPigRewardView, name: string) => page.dict[name].get(Label).source;

/** How full the gift bar says it is. */
const filling = (page: UIPigResultView) => /\d+/.exec(textOf(page, 'rangeLabel'))![0];

test.each([
  [3, ['33', '66', '100', '33']],
  [1, ['100', '100']],
  [0, ['100', '100']],
  [7, ['14', '28', '42', '57']],
])('with an interval of %d the bar fills to %j', async (GiftInterval, filled) => {
  const shown: string[] = [];
  let page = await win({ GiftInterval });
  for (const _ of filled) {
    shown.push(filling(page));
    page.onBtnNext();
    await game.run(1);
    page = await winAgain();
  }
  expect(shown).toEqual(filled);
});

test('a full bar begins anew with the next win, also when the level is played again instead of opening the gift', async () => {
  const shown: string[] = [];
  let page = await win({ GiftInterval: 2 });
  for (const goOn of ['onBtnNext', 'onBtnRestart', 'onBtnNext', 'onBtnNext'] as const) {
    shown.push(filling(page));
    page[goOn]();
    await game.run(1);
    page = await winAgain();
  }
  expect([...shown, game.count(ResPath.UIPigReward)]).toEqual(['50', '100', '50', '100', 1]);
});

test('the way on leads one level further, and to the gift when the bar is full', async () => {
  const page = await win({ GiftInterval: 2 });
  page.onBtnNext();
  page.onBtnNext();
  page.pigNext2();
  await game.run(1);
  expect([game.count('game-next'), game.count(ResPath.UIPigReward)]).toEqual([1, 0]);
  (await winAgain()).onBtnNext();
  await game.run(1);
  expect([game.count('game-next'), game.count(ResPath.UIPigReward)]).toEqual([1, 1]);
});

test('behind the last level of a mode lies the start scene', async () => {
  await win();
  (await winAgain(Cfg.LevelMap999.count)).onBtnNext();
  expect(game.count('game-next')).toBe(0);
});

test('without stamina the panel for more opens, and the page stays', async () => {
  const page = await win({}, { power: 0 });
  page.onBtnNext();
  expect(game.log.find(({ name }) => name === ResPath.UIPowerNoEnough)?.args).toEqual([3]);
  expect(game.isOpen(ResPath.UIPigResult)).toBe(true);
});

test.each<[VideoCourse, number, number]>([
  ['watched', 10, 1],
  ['closed early', 5, 0],
])('a ticked video that was %s', async (course, power, levels) => {
  const page = await win({ StoryNotTouchMistake: 0 });
  game.host.playVideo = () => course;
  page.onCheckBoxClick();
  page.onBtnNext();
  await game.run(1.5);
  expect([GameData.instance.getPower(), game.count('game-next')]).toEqual([power, levels]);
  // The second button, which stands there now, leads on as well.
  if (levels > 0) return;
  page.onCheckBoxClick();
  page.onBtnNext();
  expect(game.count('game-next')).toBe(1);
});

describe('the golden pig', () => {
  async function broken(): Promise<UIPigRewardView> {
    game = new Game('oppo', { record: { power: 5 } });
    GameData.instance.setCurLevel(3);
    const page = await game.open<UIPigRewardView>(ResPath.UIPigReward);
    const counted: string[] = [];
    for (let tap = 0; tap < 8; tap++) {
      page.onBtnHitClickCallBack();
      await game.run(0.05);
      counted.push(textOf(page, 'lblPowerRewardNum'));
    }
    expect(counted).toEqual(['x0', 'x1', 'x2', 'x3', 'x3', 'x4', 'x5', 'x6']);
    expect(page.dict.Reward.active).toBe(true);
    return page;
  }

  test('lets the player leave once it has fallen apart', async () => {
    const page = await broken();
    page.onBtnGiveUpClickCallBack();
    await game.run(4);
    expect(game.count('game-next')).toBe(0);
    page.onBtnGiveUpClickCallBack();
    await game.run(1);
    expect([GameData.instance.getPower(), game.count('game-next')]).toEqual([5, 1]);
    const left = game.log.findIndex(({ name }) => name === 'game-next');
    expect(game.log.slice(left).map(({ args }) => args[0])).toContain('Gift_giveup_1001_003');
  });

  test('gives stamina for a video, and leads on once when the player has left meanwhile', async () => {
    const page = await broken();
    await game.run(4);
    let end = (_: VideoCourse) => {};
    game.host.playVideo = () =>
      new Promise((resolve) => {
        end = resolve;
      });
    page.onBtnRewardClickCallBack();
    await game.run(0.1);
    page.onBtnGiveUpClickCallBack();
    await game.run(1);
    end('watched');
    await game.run(1);
    expect([GameData.instance.getPower(), game.count('game-next')]).toEqual([11, 1]);
  });
});
