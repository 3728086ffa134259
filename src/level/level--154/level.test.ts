/*
 * Plays the level with real taps and physics, and checks the counts, the emptying after a failure
 * and the win.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { engine, Label, tap, wait } from '../../engine';
import { physics } from '../../engine/physics';
import answer from './answer';
import { BottleBall } from './bottle-ball';

test('each tap drops a ball, but not a hasty one, and an empty option none', async () => {
  const play = await playLevel('--154');
  const { ballRootNode } = play.root.get(BottleBall);
  const large = play.hands.find('large');
  // The second tap falls within the 0.2 seconds of the click lock.
  await play.perform([tap('large', 2), wait(0.3)]);
  expect(ballRootNode.children).toHaveLength(1);
  // Four taps count in all, but only three large balls exist: the last tap finds "0".
  for (let more = 0; more < 3; more++) await play.perform([tap('large'), wait(0.3)]);
  expect([ballRootNode.children.length, large.child('count')!.get(Label).string]).toEqual([3, '0']);
});

test('a jar that is too full is emptied, and can be filled anew', async () => {
  const play = await playLevel('--154');
  const { ballRootNode, startAmount, optionNode } = play.root.get(BottleBall);
  // Small balls first leave the large ones too high, so gameFail clears the jar and restores the
  // counts.
  await play.perform(answer.tempting);
  const counts = optionNode.children.map((option) => Number(option.child('count')!.get(Label).string));
  expect([ballRootNode.children.length, counts]).toEqual([0, startAmount]);
  await play.perform(answer.solve);
  await play.run(2);
  expect(play.happened('game_success2')).toBe(true);
  // Closing the scene has to stop the physics that the level switched on.
  engine.openScene(null);
  expect(physics.enabled).toBe(false);
});
