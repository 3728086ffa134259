import { expect, onTestFinished, test } from 'vitest';
import { events, find, instantiate, type Point, type Prefab, resources, screen, touch } from '../src/engine';
import { ResPath } from '../src/frame';
import { controllers } from '../src/launch/controllers';
import { officeControllers } from '../src/office';
import { UIGuideCtrl } from '../src/office/guide/ctrl';
import { Game } from './game';
import { ShownTexts } from './shownTexts';

const paths = [...new Set(Object.values(ResPath))].filter((path) => resources.has('prefab', path));
// The game gives up what a busy machine brings too late.
await Promise.all(paths.map((path) => resources.load('prefab', path)));

/** What a screen can't do without. */
const givenTo: Record<string, unknown[]> = {
  [ResPath.UIItemInfoTips]: [{ id: 1, type: 0, isGet: true }],
  [ResPath.UIItemReward]: [{ itemID: 1 }],
  [ResPath.UIOfflineReward]: [600],
  [ResPath.UIAim]: [1],
};

/** What is part of the page on which it lies, so that this one's own buttons can be tapped beside it. */
const parts: readonly string[] = [
  ResPath.UICurrency,
  ResPath.UIEffect,
  ResPath.UIFloatText,
  ResPath.UIFollow,
  ResPath.UIHomeBtn,
  ResPath.UIIdleGameCommon,
  ResPath.UIOppoAddDesktopIcon,
  ResPath.UIOppoResult,
  ResPath.UIQQShare,
  ResPath.UITTPower,
];

/** The guide would lie over some: it comes by itself. */
const screens = [...controllers, ...officeControllers].filter((each) => each !== UIGuideCtrl);

test.each(paths)('%s reads well in English, and no touch falls through it', async (path) => {
  const game = new Game('android', { screens });
  const texts = new ShownTexts('en');
  onTestFinished(() => {
    texts.end();
    game.end();
  });
  await game.run(0.1);
  const isOpened = events.has(path);
  if (isOpened) await game.open(path, ...(givenTo[path] ?? []));
  else find('Canvas')!.add(instantiate(await resources.load<Prefab>('prefab', path)));
  await game.run(1);
  expect(texts.chinese, 'texts that no words.ts translates').toEqual([]);
  if (isOpened && !parts.includes(path)) expect(gaps()).toEqual([]);
});

/** The points at which a finger would reach what lies behind all screens. */
function gaps(): Point[] {
  const steps = (length: number) => Array.from({ length: length / 40 }, (_, step) => step * 40 + 20);
  const points = steps(screen.width).flatMap((x) => steps(screen.height).map((y) => ({ x, y })));
  return points.filter((point) => !touch.takerAt(point));
}

test.each([
  ['-20000', 1],
  ['-daub-template', 1],
  ['-drawone-template', 0],
  ['-template', 0],
])('the template %s opens, and is solved by itself %i times', async (id, times) => {
  const game = new Game('android');
  onTestFinished(() => game.end());
  const path = `kvorm_qev/prefab/level/kvorm_qev_level${id}`;
  find('Canvas')!.add(instantiate(await resources.load<Prefab>('prefab', path)));
  await game.run(3);
  expect(game.count('game_success1')).toBe(times);
});
