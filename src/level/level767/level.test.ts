/*
 * Draws mouths as parabolas and checks which ones win: a middle that sinks below the corners does,
 * whatever its size, height or direction in these cases; a straight or arched one doesn't.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke } from '../../engine';

it.each([
  ['a wide grin', 120, -80, 0, true],
  ['a small smile', 50, -28, -20, true],
  ['a smile up on the nose', 80, -45, 45, true],
  ['a smile from right to left', -80, -45, -20, true],
  ['a straight mouth', 90, 0, -40, false],
  ['a small frown', 50, 28, -60, false],
  ['a wide frown', 110, 80, -80, false],
])('%s', async (_name, side, rise, height, isRight) => {
  const play = await playLevel('767');
  const mouth = Array.from({ length: 9 }, (_, index) => {
    const along = index / 4 - 1;
    // The ends get no rise and the middle gets it in full: height 0 and rise -80 run from 0 down
    // to -80 and back.
    return { x: along * side, y: height + (1 - along * along) * rise };
  });
  await play.perform([stroke(mouth)]);
  await play.run(1.4);
  expect(play.happened('game_success1')).toBe(isRight);
});
