import { expect, test } from 'vitest';
import { shownIn } from '../../../test/follower';
import { playLevel } from '../../../test/play';
import { drag, events } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { answerOf } from '../../level/rooms';
import { LANDED } from './block';
import { BuildingBlockGame } from './game';

async function tower(id: string) {
  const play = await playLevel(id);
  const game = play.hands.find('game').get(BuildingBlockGame);
  /** Moves the middle of the first block, which is a whole one, to the left. */
  const pull = (way: number, seconds: number) => {
    const { x, y } = play.hands.root.toLocal(game.polyList[0].node.toWorld({ x: -100, y: 210 }));
    return play.perform([drag({ x, y }, { x: x - way, y }, seconds)]);
  };
  return { play, game, pull };
}

test.each([
  ['a short pull leaves the others alone', 90, 0.5, [true, 'static']],
  ['a long one wakes the tower', 120, 0.5, [true, 'dynamic']],
  ['a hasty one moves no block', 210, 0.1, [false, 'static']],
])('%s', async (_, way, seconds, expected) => {
  const { game, pull } = await tower('-647');
  await pull(way, seconds);
  const [first, second] = game.polyList;
  expect([first.node.x < -80, second.get(RigidBody).type]).toEqual(expected);
});

test('a fallen ball is told once and asks for a restart; after a win it may fall', async () => {
  const lost = await tower('-647');
  lost.game.ball.y = -600;
  await lost.play.run(3);
  expect(lost.play.log.filter(({ name }) => name === 'onRestartBtn').length).toBe(1);

  const low = await tower('-647');
  for (const { node } of low.game.polyList) node.active = false;
  await low.play.run(5);
  expect(low.play.happened('onRestartBtn'), 'on the bare stand').toBe(true);

  const won = await tower('-647');
  for (let landed = 0; landed < 5; landed++) events.emit(LANDED);
  await won.play.run(4);
  won.game.ball.y = -600;
  await won.play.run(3);
  expect(['game_success1', 'onRestartBtn'].map((name) => won.play.happened(name))).toEqual([true, false]);
});

test('a hint also pulls what has sunk since a block below was pulled', async () => {
  const { play } = await tower('-647');
  const { solve } = await answerOf('-647');
  await play.perform([solve[2]]);
  await play.perform(await shownIn(play, solve));
  await play.run(5);
  expect(play.happened('level-won')).toBe(true);
});
