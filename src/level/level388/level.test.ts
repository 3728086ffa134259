/*
 * Drags two neighbours onto each other in both directions and expects the same meal.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';
import { Level388 } from './level';

it.each([
  ['fish2', 'fish3'],
  ['fish3', 'fish2'],
])('%s on %s: the bigger one eats, whichever was dragged', async (dragged, met) => {
  const play = await playLevel('388');
  const [small, big] = [play.hands.find('fish2'), play.hands.find('fish3')];
  await play.perform([drag(dragged, met)]);
  // The eater grows for 0.2 seconds, so by now it has reached 1 + 0.1. Of four fish, three are
  // left.
  await play.run(0.3);
  expect(small.active).toBe(false);
  expect(big.scale).toBeCloseTo(1.1);
  expect(play.root.get(Level388).finshNum).toBe(3);
});
