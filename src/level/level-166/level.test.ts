/*
 * Checks a single shot of the tongue at two flies.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';

it('catches two flies that it touches at once, and is ready again after the meal', async () => {
  const play = await playLevel('-166');
  const [tongue, swarm] = [play.hands.find('tongue'), play.hands.find('flies')];
  // At the tongue's first turn, 45 degrees to the left.
  const [one, other] = swarm.children;
  await play.run(0.5);
  // Both lie 300 along the tongue and 25 to either side of it, so one shot meets both.
  one.worldPosition = tongue.toWorld({ x: -25, y: 300 });
  other.worldPosition = tongue.toWorld({ x: 25, y: 300 });
  await play.perform([tap({ x: 0, y: -560 })]);
  await play.run(0.4);
  // Two of the five are gone, and the tongue is back at 60.
  expect([swarm.children.length, tongue.height]).toEqual([3, 60]);
});
