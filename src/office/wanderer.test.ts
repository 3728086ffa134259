/*
 * Plays the office with seeded random taps, wins, pauses and reloads, and checks at intervals that
 * the screens and the data agree. Each run starts from emptied data and a new game; a step does
 * one thing and then lets game time pass. The helpers share the variable `game`, so it must be set
 * before they are called.
 */
import { beforeAll, expect, test } from 'vitest';
import { dice, SEED } from '../../test/dice';
import { Game } from '../../test/game';
import { events, middleOf, touch } from '../engine';
import { Data, ResPath } from '../frame';
import { GameData } from '../game';
import { controllers } from '../launch/controllers';
import '../launch/places';
import { UIGuideCtrl } from './guide/ctrl';
import { IdleGameCtrl } from './idle-game/ctrl';
import { officeControllers } from './index';
import { UIOfflineRewardCtrl } from './offline-reward/ctrl';

/** So often somebody taps whatever there is, also two things at once, and leaves and comes back at any moment. */
const GAMES = Number(process.env.GAMES ?? 2);
const STEPS = 200;

const pages = [ResPath.UIAdviser, ResPath.UIOffice, ResPath.UIRankView, ResPath.UIAim];
const popups = [ResPath.UIGlobalMultTips, ResPath.UIOfflineReward];

let game: Game;
const isShown = (path: string) => game.isOpen(path) && game.view(path).node.activeInHierarchy;

/** The level is solved at once, and the map comes. */
function win(): void {
  const player = GameData.instance;
  const level = player.getCurLevel();
  // A level that was solved before raises nothing; only a new top level is saved and announced.
  if (level > player.getTopLevel()) {
    player.setTopLevel(level);
    player.saveData();
    events.emit('next-topLevel');
  }
  events.emit(ResPath.UIHome, level, level + 1);
}

/** What must hold whenever the screens have come to rest. */
function check(told: string): void {
  const { data } = IdleGameCtrl;
  const isHere = isShown(ResPath.IdleGame);
  const group = UIGuideCtrl.data.getGuideIndex();
  const places = [ResPath.IdleGame, ResPath.UIHome, ResPath.LevelGame].filter(isShown);
  expect(places, told).toHaveLength(1);
  expect([isShown(ResPath.UIIdleGameCommon), data.getIsIdleGame(), !data.getIdleIsOffline()], told).toEqual([
    isHere,
    isHere,
    isHere,
  ]);
  if (!isHere) expect([...pages, ...popups].filter(isShown), told).toEqual([]);
  if (UIOfflineRewardCtrl.data.getOfflineTime() === 0)
    expect(isShown(ResPath.UIOfflineReward), told).toBe(false);
  // Group 3 is the lesson that starts with 'enter-idle', the third entry of the guide's table;
  // production must be barred during it and at no other time.
  expect([isShown(ResPath.UIGuide), data.getCanProd()], told).toEqual([group > 0, group !== 3]);
}

beforeAll(async () => {
  // Once imported, a module stays cached, so the screens' own dynamic imports needn't wait for
  // files while the test moves game time.
  await Promise.all(
    Object.values(import.meta.glob('./{*,art}/{prefab,advisers,buildings,items,map,rivals}.ts')).map((load) =>
      load(),
    ),
  );
});

test.each(Array.from({ length: GAMES }, (_, index) => SEED + index))(
  'wanderer %i never gets stuck, from the first lesson on',
  async (seed) => {
    const random = dice(seed);
    const one = <T>(all: readonly T[]): T => all[Math.floor(random() * all.length)];
    const told: string[] = [];

    async function breakOff(): Promise<void> {
      const isLost = random() < 0.3;
      told.push(isLost ? 'reload' : 'background');
      events.emit('onhide');
      game.clock.advance(one([20, 600]) * 1000);
      if (!isLost) {
        events.emit('onshow');
        return;
      }
      Data.allData.clear();
      game.reload();
      await game.run(0.1);
      events.emit(ResPath.UIHome);
    }

    async function tapSomething(): Promise<void> {
      const map = game.isOpen(ResPath.UIHome) ? game.view(ResPath.UIHome).dict.btnClose : null;
      const all = game.reachable().filter((node) => {
        return node !== map && (node.touchListeners || node.touchParts.button);
      });
      // `one` gives undefined for an empty list, and `middleOf` has to get a node.
      if (all.length === 0) return;
      // Both picks may be the same node, which puts two fingers on one spot.
      const nodes = random() < 0.15 ? [one(all), one(all)] : [one(all)];
      told.push(nodes.map(({ name }) => name).join(' and '));
      // The spots are fixed before the first touch, so the fingers lift where they landed even if
      // a screen has moved or closed meanwhile.
      const spots = nodes.map(middleOf);
      for (const [finger, spot] of spots.entries()) touch.input('start', finger, spot);
      await game.run(random() < 0.1 ? 1.5 : 0.05);
      for (const [finger, spot] of spots.entries()) touch.input('end', finger, spot);
    }

    Data.allData.clear();
    game = new Game('android', { screens: [...controllers, ...officeControllers] });
    await game.run(0.1);
    events.emit(ResPath.UIHome);
    await game.run(1);
    for (let step = 1; step <= STEPS; step++) {
      if (random() < 0.04) await breakOff();
      else if (isShown(ResPath.LevelGame)) win();
      else await tapSomething();
      await game.run(one([0.1, 1.2]));
      // Nine steps of ten end here; each tenth waits six more seconds and is checked, so 200 steps
      // make 20 checks, the last one at the very end.
      if (step % 10) continue;
      await game.run(6);
      check(told.slice(-12).join(', '));
    }
    expect(IdleGameCtrl.data.getHaveAdviser()).toBe(true);
    game.end();
  },
);
