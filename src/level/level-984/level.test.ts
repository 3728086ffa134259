/*
 * Plucks all the petals and checks that they fall, then that they are home again.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it('plucked petals fall to the ground, and the flower grows back when all are gone', async () => {
  const play = await playLevel('-984');
  const petals = play.hands.find('petals').children;
  const homes = petals.map(({ position }) => position);
  // Plucking is ignored for the first second, while the flower grows.
  await play.run(1.1);
  await play.perform(petals.map((petal) => drag(petal.name, { on: petal.name, y: 20 }, 0.1)));
  await play.run(1.2);
  expect(petals[0].y).toBeLessThan(-240);
  // The last petal asks 3 seconds after its own release whether all are gone; only then are they
  // put back.
  await play.run(3);
  expect(petals.map(({ position }) => position)).toEqual(homes);
});
