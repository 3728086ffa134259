import { afterEach, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { type Node, tap } from '../../engine';
import { ResPath } from '../../frame';
import type { VideoCourse } from '../../platform/doubles';
import { TOY_MODE } from '../modes';
import { GameData } from '../record';

let game: Game;
afterEach(() => game.end());

const toys = (): readonly Node[] => game.view(ResPath.LevelGame).dict.JieYaShenQi.child('content')!.children;
const chosen = () => game.log.filter(({ name }) => name === 'jumpToLevel').map(({ args }) => args[0]);
const isLocked = (toy: Node) => toy.child('videoNode')!.opacity > 0;

test('four toys are free, each other one costs a single video', async () => {
  game = new Game('android');
  GameData.instance.setGameMode(TOY_MODE);
  await game.open(ResPath.LevelGame);
  await game.until(() => toys().length === 17);
  await game.run(0.5);
  expect(toys().map(isLocked)).toEqual(Array.from({ length: 17 }, (_, i) => i >= 4));

  const play = async (index: number, course: VideoCourse) => {
    game.host.playVideo = () => course;
    await game.perform(toys()[index], tap(toys()[index]));
    await game.run(0.3);
  };
  await play(0, 'closed early');
  await play(4, 'closed early');
  await play(4, 'watched');
  await play(4, 'closed early');
  expect(chosen()).toEqual(['-952', '-956', '-956']);
  expect(isLocked(toys()[4])).toBe(false);
  expect(GameData.instance.getCurLevel()).toBe(1);
});
