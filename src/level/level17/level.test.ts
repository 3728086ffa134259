/*
 * Plays level 17 and checks two things after each move: whether it was won, and whether the wrong
 * sound was heard.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, stroke, tap } from '../../engine';

/** To the left edge of the pillow, and from there along it. */
const alongIt = stroke(['towel', { on: 'pillow', x: -150, y: -10 }, { on: 'pillow', x: 100, y: -10 }], 2);

// The first move wins in passing: the level looks while the towel is held, and the path crosses
// the 20 either side of the middle. A tap on the pillow is refused with a sound.
it.each<[string, Move, boolean, boolean]>([
  ['the towel led over the pillow', alongIt, true, false],
  ['the towel on one end of the pillow', drag('towel', { on: 'pillow', x: 70 }), false, false],
  ['the towel on something else', drag('towel', 'ring'), false, false],
  ['the pillow carried to the towel', drag('pillow', 'towel'), false, false],
  ['the pillow alone', tap('pillow'), false, true],
])('%s', async (_, move, isFood, isWrong) => {
  const play = await playLevel('17');
  await play.perform([move]);
  await play.run(1);
  expect([play.happened('game_success1'), play.sounds.includes('wrong')]).toEqual([isFood, isWrong]);
});
