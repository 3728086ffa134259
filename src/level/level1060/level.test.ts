/*
 * Plays level 1060 by scripted gestures and checks that the cradle comes in once, that the baby
 * keeps up with the hands, and that the mother does not recover before the closing.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, perform, Sprite, tap, wait } from '../../engine';
import answer from './answer';
import { faces } from './aubergines';

it('the cradle comes once, however often the knife is touched', async () => {
  const play = await playLevel('1060');
  const [cut, pause, ...rest] = answer.solve;
  await play.perform([cut, pause]);
  const { x } = play.hands.find('cradle');
  await play.perform([tap('knife', 3), wait(1)]);
  // The cradle moves by a distance, not to a place: a second change of tools would take it from x
  // 280 to -20.
  expect(play.hands.find('cradle').x).toBe(x);
  await play.perform([(hands) => perform(hands, rest), wait(5)]);
  expect(play.happened('game_success2')).toBe(true);
});

it('the baby lies in the hands, however fast they take it', async () => {
  const play = await playLevel('1060');
  await play.perform([...answer.solve.slice(0, 2), drag('hands', 'inside', 0.1), wait(0.2)]);
  // The lift takes 0.1 s while the hands are still moving, so the wait of 0.2 s lets it end before
  // the distance is measured.
  expect(play.hands.find('baby').distanceTo(play.hands.find('hands/tip'))).toBeLessThan(1);
});

it('she is only healthy once the zip is closed, and the hand shows from where to go on', async () => {
  const play = await playLevel('1060');
  await play.perform([...answer.solve.slice(0, -1), wait(3.5)]);
  const [cursor, hand, face] = ['cursor', 'hand', 'face'].map((name) => play.hands.find(name));
  // The lead of the hand over the cursor is taken before the zip is pulled part of the way, and
  // has to be the same afterwards.
  const ahead = hand.y - cursor.y;
  await play.perform([drag('cursor', { x: 0, y: -220 })]);
  expect(hand.y - cursor.y).toBe(ahead);
  expect(face.getComponent(Sprite)?.frame).toBe(faces.relieved);
});
