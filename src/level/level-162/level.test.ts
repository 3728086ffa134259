/*
 * Wipes the car with water gun and towel along one shared path, then checks that the wax tin is
 * accepted right after.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke } from '../../engine';
import { Level_162 } from './level';

/** Once over the car, roof included, as one wipes it: not too thoroughly. */
const way = [
  [-15, -74],
  [-295, -134],
  [305, -134],
  [305, -14],
  [-295, -34],
  [-135, 26],
  [185, 26],
  [-295, -74],
  [305, -74],
].map(([x, y]) => ({ x, y }));

// Two finished steps put the bar at 0.333 * 2 = 0.666, within the 0.005 that two digits allow
// around 2/3. Getting past 0.67 therefore takes waxing that counts.
it('takes the wax as soon as the car looks dry', async () => {
  const play = await playLevel('-162');
  const { progBar } = play.root.get(Level_162);
  for (const tool of ['gun', 'towel']) await play.perform([stroke([tool, ...way], 4)]);
  expect(progBar.fillRange).toBeCloseTo(2 / 3, 2);
  await play.perform([stroke(['wax-tin', { x: -15, y: -74 }], 1)]);
  expect(progBar.fillRange).toBeGreaterThan(0.67);
  expect(play.sounds).not.toContain('wrong');
});
