/*
 * Opens a place in a game on the host 'vivo', touches one of its buttons and expects that no
 * floating text comes up. Each place is opened once to count its touchable nodes, then anew for
 * every index, so that no touch changes what the next one meets. The variable game holds the
 * current game: the loop ends it before opening another, and afterEach ends the last.
 */
import { afterEach, expect, test } from 'vitest';
import { Button, events } from '../src/engine';
import { ResPath, type ViewPath } from '../src/frame';
import { GameData } from '../src/game';
import { TOY_MODE } from '../src/game/modes';
import { JieYaShenQiItem } from '../src/game/toys/item';
import { Game } from './game';

let game: Game;
afterEach(() => game.end());

/** What a player of a host without videos meets: a level, toys, and what opens over them. */
const places: [mode: number, path: ViewPath, told: unknown[], record?: object, switches?: object][] = [
  [1001, ResPath.LevelGame, []],
  [1001, ResPath.LevelGame, [], { power: 2 }],
  [1001, ResPath.LevelGame, [], { key2: 60 }],
  [1001, ResPath.LevelGame, [], { key2: 60, power: 2 }, { Adpannel: 2 }],
  [1001, ResPath.UIPowerNoEnough, [0]],
  [1001, ResPath.UIResultView, [3]],
  [1001, ResPath.UIOppoResult, []],
  [1001, ResPath.UIChallengeLevel, [4]],
  [1001, ResPath.UIGameModeSelect, []],
  [1001, ResPath.UIGameModeUnlockTips, [1002]],
  [TOY_MODE, ResPath.LevelGame, []],
];

/**
 * What a place brings is spread last and so wins over the defaults: { power: 2 } replaces the 8,
 * while isFristLogin stays false.
 */
async function open(mode: number, path: ViewPath, told: unknown[], record = {}, switches = {}) {
  game = new Game('vivo', {
    record: { power: 8, isFristLogin: false, ...record },
    switches: { ResultVideoAfterLevel: 0, ...switches },
  });
  GameData.instance.setGameMode(mode);
  events.emit(ResPath.LevelGame);
  await game.until(() => game.count('game-init') === 1);
  if (path !== ResPath.LevelGame) await game.open(path, ...told);
  // Some buttons come late.
  await game.run(13);
  return game.reachable().filter((node) => node.getComponent(Button) || node.getComponent(JieYaShenQiItem));
}

test.each(places)('where there are no videos, nothing in mode %i promises one: %s', async (...place) => {
  const { length } = await open(...place);
  // Without this, a place that shows no buttons would pass with nothing touched.
  expect(length).toBeGreaterThan(0);
  for (let index = 0; index < length; index++) {
    game.end();
    // The index finds the intended button only as long as every opening lists the nodes in the
    // same order.
    const button = (await open(...place))[index];
    await game.touchAt(button.worldPosition);
    await game.run(1);
    const toasts = game.log.filter(({ name }) => name === ResPath.UIFloatText);
    expect(toasts, button.name).toEqual([]);
  }
});
