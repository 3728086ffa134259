/*
 * Plays the pillow level and checks what a tap on the winner does while two clouds are still
 * there.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { rub, tap } from '../../engine';

it('whoever points at somebody before all are seen is reminded of the others', async () => {
  const play = await playLevel('-423');
  const others = ['cloud0', 'cloud1'].map((name) => play.hands.find(name));
  // Noted before anything is touched, as the measure for all later comparisons.
  const places = others.map(({ x }) => x);
  await play.perform([rub('cloud2-layer')]);
  // Rubbing one cloud away must not stir the others, otherwise the next check would prove nothing
  // about the tap.
  expect(others.map(({ x }) => x)).toEqual(places);
  await play.perform([tap('1')]);
  expect(others.map(({ x }, index) => x !== places[index])).toEqual([true, true]);
  await play.run(1);
  // The shaking is over by now. Rounding forgives a small remainder, and works because both clouds
  // start at whole numbers, -240 and 0.
  expect(others.map(({ x }) => Math.round(x))).toEqual(places);
  expect(play.sounds).not.toContain('wrong');
});
