/*
 * Plays the spinner level with scripted strokes and checks the state of its rules: when it spins
 * on, when it stops, and how far it turns with the finger.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, stroke, tap } from '../../engine';
import answer from './answer';
import { Level_978 } from './level';

it('a flick sets it spinning until it is gripped again', async () => {
  const play = await playLevel('-978');
  const rules = play.root.get(Level_978);
  await play.perform(answer.tempting);
  expect(rules.isRotate).toBe(false);
  await play.perform(answer.solve);
  // The last step runs from (120, 90) to (320, -90), clockwise, hence -1.
  expect([rules.isRotate, rules.rotateDir]).toEqual([true, -1]);
  await play.perform([tap({ on: 'spinner' })]);
  expect(rules.isRotate).toBe(false);
});

it('a finger that is lifted on an arm only turns it, however swift', async () => {
  const play = await playLevel('-978');
  // The way is about 73 units long, more than FLICK, but ends 54 from the middle, inside the
  // outline's least reach of 104.
  const way = [
    { on: 'spinner', y: 120 },
    { on: 'spinner', x: 20, y: 50 },
  ];
  await play.perform([stroke(way, 0.1)]);
  expect(play.root.get(Level_978).isRotate).toBe(false);
});

it('it turns with the finger across its left side, also where it was carried', async () => {
  const play = await playLevel('-978');
  const { top } = play.root.get(Level_978);
  await play.perform([drag({ on: 'hand', y: -100 }, { on: 'hand', y: 50 })]);
  expect(top.y).toBeGreaterThan(100);
  const before = top.angle;
  await play.perform([
    stroke([
      { on: 'spinner', x: -90, y: 20 },
      { on: 'spinner', x: -90, y: -20 },
    ]),
  ]);
  // The finger goes from about 167.5 to -167.5 degrees. The raw difference of -335 becomes 25 only
  // after 360 is added.
  expect(top.angle - before).toBeCloseTo(25, 0);
});
