/*
 * Plays level 229 by dragging fruit, and checks the angle of the scales, the win and the way back.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

const off = (name: string) => drag(name, { x: 0, y: -480 });

// The angles are those of TILT with the sign turned. Without melon2, two things lie on either
// side, so the difference is 0, TILT gives 5 and the node ends at -5. The final -11 cancels the
// slope of the beam picture.
it.each<[string, string[], number]>([
  ['one melon less', ['melon2'], -5],
  ['one of each', ['melon2', 'pear1'], 0],
  ['more on the right', ['melon2', 'melon1'], -15],
  ['no pineapples', ['pear0', 'pear1'], 10],
  ['nothing at all', ['melon2', 'melon1', 'melon0', 'pear1', 'pear0'], -11],
])('%s: only nothing is even', async (_, gone, angle) => {
  const play = await playLevel('229');
  await play.perform(gone.map(off));
  await play.run(2.5);
  expect(play.hands.find('scales').angle).toBeCloseTo(angle);
  expect(play.happened('game_success1')).toBe(gone.length === 5);
});

it('a thing that is only shifted goes back to its place', async () => {
  const play = await playLevel('229');
  const melon = play.hands.find('melon0');
  const home = melon.position;
  await play.perform([drag('melon0', { on: 'melon0', x: 70, y: 20 })]);
  await play.run(0.6);
  expect(melon.position).toEqual(home);
});
