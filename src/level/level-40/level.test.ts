/*
 * Plays the answer and samples both sides of the moment SEEN, 1.2: the pain still shows at 1.1,
 * the head at 1.4.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import answer from './answer';

it('shows whom it hurts until he comes out', async () => {
  const play = await playLevel('-40');
  const [pain, head] = ['ouch', 'head'].map((name) => play.hands.find(name));
  await play.perform(answer.solve);
  await play.run(1.1);
  expect([pain.active, head.scale]).toEqual([true, 0]);
  await play.run(0.3);
  expect([pain.active, head.scale > 0]).toEqual([false, true]);
});
