/*
 * Plays level -290 and checks how drags move the puff: by the finger's path from a distant start,
 * and not at all from a thing on the table.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, find, Sprite } from '../../engine';

it('moves the tool from anywhere, and paints where the tool is', async () => {
  const play = await playLevel('-290');
  await play.run(0.5);
  const puff = find('Canvas/levelNode/kvorm_qev_level-290/puff')!;
  // The two numbers are read before the drag and stay as they were, whatever the puff does later.
  const { x, y } = puff.position;
  // The finger goes from 200, -300 to 230, 50, which is 30 across and 350 up, and the puff is
  // expected to shift by just that. The filling above 0 shows that it also painted.
  await play.perform([drag({ x: 200, y: -300 }, { x: 230, y: 50 })]);
  expect(puff.x).toBeCloseTo(x + 30);
  expect(puff.y).toBeCloseTo(y + 350);
  const filling = find('Canvas/levelNode/kvorm_qev_level-290/progress/bar/filling')!;
  expect(filling.get(Sprite).fillRange).toBeGreaterThan(0);
});

it('moves no tool from what stands on the table', async () => {
  const play = await playLevel('-290');
  const puff = play.hands.find('puff');
  const { position } = puff;
  await play.perform([drag('thing0', { x: 0, y: 0 })]);
  expect(puff.position).toEqual(position);
});
