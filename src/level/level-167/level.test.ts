/*
 * Checks when the dream counts as eaten: with the bowl too near, and with the finger still down.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke } from '../../engine';

it('does not feed him while the dream is at the bowl', async () => {
  const play = await playLevel('-167');
  await play.run(0.1);
  const [dream, bowl, mouth] = ['dream', 'bowl', 'mouth'].map((name) => play.hands.find(name));
  // With both at one point, taste() finds the bowl too near and returns before it looks at the
  // mouth.
  bowl.worldPosition = mouth.worldPosition;
  const home = dream.position;
  await play.perform([stroke(['dream', 'mouth', { x: 200, y: 300 }], 1)]);
  expect(dream.position).toEqual(home);
  expect(play.hands.find('errorNode').active).toBe(true);
  await play.run(4);
  expect(play.happened('game_success1')).toBe(false);
});

it('feeds him before the finger is lifted, without a wrong mark after that', async () => {
  const play = await playLevel('-167');
  await play.run(0.1);
  // The stroke goes on to the bowl, but eat() has taken the dream's handlers away, so the drop
  // marks nothing.
  await play.perform([stroke(['dream', 'mouth', 'bowl'], 1)]);
  await play.run(0.5);
  expect(play.hands.find('dream').scale).toBe(0);
  expect(play.hands.find('errorNode').active).toBe(false);
  await play.run(1.5);
  expect(play.happened('game_success1')).toBe(true);
});
