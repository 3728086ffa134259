import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { distance, drag, wait } from '../../engine';

it('a hat that lay on the wrong clothes goes back when these are gone', async () => {
  const play = await playLevel('-126');
  const hat = play.hands.find('toque');
  const { position } = hat;
  await play.perform([drag('toque', 'bathing'), wait(0.6)]);
  expect(distance(hat.position, position)).toBeGreaterThan(100);
  await play.perform([drag('goggles', 'bathing'), wait(1)]);
  expect(distance(hat.position, position)).toBeCloseTo(0);
});
