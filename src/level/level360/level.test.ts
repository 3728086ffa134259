/*
 * Checks where the cage has to be left to catch the chick, that a mere tap on it changes nothing,
 * and that it can't be pulled out of the picture.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap } from '../../engine';

// The two depths lie just either side of the point where the chick's top edge would stick out of
// the cage.
it.each<[string, number, boolean]>([
  ['round the whole chick', 98, true],
  ['that its head sticks out of', 102, false],
])('a cage left on the way, %s', async (_, below, isCaught) => {
  const play = await playLevel('360');
  const { x, y } = play.hands.find('chick');
  await play.perform([drag('cage', { x: 0, y: y - below })]);
  // One walk takes 5 seconds, so 6 let the chick pass the cage whatever happens.
  await play.run(6);
  expect(play.happened('game_success1')).toBe(isCaught);
  // A free chick has started over by now. At 1.3 screens of 750 in 5 seconds it covers 195 a
  // second, so it is still near its start.
  if (!isCaught) expect(play.hands.find('chick').x).toBeGreaterThan(x - 400);
});

it('a tapped cage is no answer, and stays where it is', async () => {
  const play = await playLevel('360');
  const cage = play.hands.find('cage');
  const { position } = cage;
  await play.perform([tap('cage')]);
  await play.run(1);
  expect(play.sounds).not.toContain('wrong');
  expect(cage.position).toEqual(position);
});

it('the cage stays in the picture, however far it is pulled', async () => {
  const play = await playLevel('360');
  const cage = play.hands.find('cage');
  await play.perform([drag('cage', { x: 360, y: -170 })]);
  // 375 is half of a screen 750 wide: the cage's right side stops exactly at the border.
  expect(cage.x + cage.width / 2).toBe(375);
});
