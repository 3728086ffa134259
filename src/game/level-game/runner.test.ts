import { afterEach, describe, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg, numbered } from '../../config';
import { events, label, node, prefab, resources } from '../../engine';
import { ResPath } from '../../frame';
import { GameData } from '../record';

/** Three levels without rules: the tests report for them. */
const series = ['-90001', '-90002', '-90003'];
const missing = '-90009';
resources.provide('prefab', (path) => {
  const id = series.find((each) => path.endsWith(`kvorm_qev_level${each}`));
  return id ? () => prefab(node(`level${id}`, {}, [label('title', 'Why?')])) : null;
});

const mainSeries = Cfg.LevelMap1001.getAll();
let game: Game;

function begin(host: 'android' | 'wx' = 'android', options = {}): Game {
  game = new Game(host, options);
  Cfg.LevelMap1001.initByMap(numbered(series.map((levelID) => ({ levelID }))));
  GameData.instance.updateMapCount();
  return game;
}

afterEach(() => {
  game.end();
  Cfg.LevelMap1001.initByMap(mainSeries);
});

const shownLevel = () => game.view(ResPath.LevelGame).dict.levelNode.children.map((child) => child.name);

async function win(): Promise<void> {
  events.emit('game_success1');
  await game.run(0.1);
  events.emit('game_success2');
  await game.run(0.1);
}

test('levels follow one another, and the top level rises with each win', async () => {
  begin();
  await game.open(ResPath.LevelGame);
  expect(shownLevel()).toEqual(['level-90001']);
  await win();
  expect(GameData.instance.getTopLevel()).toBe(1);
  events.emit('game-next');
  await game.run(0.1);
  expect(shownLevel()).toEqual(['level-90002']);
});
