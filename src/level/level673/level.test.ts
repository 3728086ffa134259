/*
 * Drags the wand by its feather, then taps it and a cat.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke, tap, wait } from '../../engine';

it('the toy is taken by its feather, too, stays where it is let go, and is no answer', async () => {
  const play = await playLevel('673');
  const wand = play.hands.find('wand');
  await play.perform([
    stroke(['plume', { x: 0, y: -250 }, { x: 0, y: 170 }, { x: -200, y: -300 }], 1.5),
    wait(0.5),
    tap('wand'),
  ]);
  const { x, y } = wand.position;
  // The plume sits at (-66, 70) from the wand, so a finger let go at (-200, -300) leaves the wand
  // at (-134, -370).
  expect([x, y].map(Math.round)).toEqual([-134, -370]);
  await play.perform([tap('cat1')]);
  await play.run(1);
  expect([play.happened('game_success1'), play.sounds.includes('wrong')]).toEqual([true, false]);
});
