/*
 * Plays the level through gestures, then checks events and visible nodes once its timers have run
 * out.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, rub, tap, wait } from '../../engine';

// Restart is asked for 2.5 s after the sword is dropped, so running 3 s covers it.
it('a hero with a sword is toasted: nothing counts any more, and the level starts anew', async () => {
  const play = await playLevel('-410');
  await play.perform([drag('0', 'hero'), rub('dragon-layer', 'sponge')]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(false);
  expect(play.happened('onRestartBtn')).toBe(true);
});

// Eating takes 1.2 s: 0.2 s to the throat and five fades of 0.2 s. Until then a dragged sword
// isn't moved, yet letting go still brings the cross.
it('while the dragon eats, the sword stays where it is', async () => {
  const play = await playLevel('-410');
  const sword = play.hands.find('0');
  await play.perform([drag('1', 'mouth'), tap({ x: -225, y: -150 }), drag('0', 'hero', 0.3)]);
  expect(play.hands.find('errorNode').active).toBe(true);
  await play.run(1.5);
  expect(sword.active).toBe(true);
  expect(play.hands.find('1').active).toBe(false);
  await play.perform([drag('0', 'hero'), wait(1)]);
  expect(sword.active).toBe(false);
});
