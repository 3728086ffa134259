/*
 * Plays level 85 with the right halves in swapped places, then in the right ones.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

it('sends the halves home in the wrong order, and takes them in the right one', async () => {
  // The homes are read before the first drag, as the places to which both must return.
  const play = await playLevel('-85');
  const halves = ['emojis/0', 'emojis/1'].map((name) => play.hands.find(name));
  const homes = halves.map((half) => half.position);
  // Both are right emojis, but order counts: 0 belongs in slot0 and 1 in slot1.
  await play.perform([drag('emojis/0', 'slot1'), wait(0.3), drag('emojis/1', 'slot0'), wait(0.3)]);
  expect(halves.map((half) => half.position)).toEqual(homes);
  expect(play.hands.find('errorNode').active).toBe(true);
  // The closing wait leaves time for the win to play out.
  await play.perform([wait(0.3), drag('emojis/0', 'slot0'), drag('emojis/1', 'slot1'), wait(4)]);
  expect(play.happened('game_success2')).toBe(true);
});
