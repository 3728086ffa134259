/*
 * Plays the level with different moves and compares which endings were logged, and in which order.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, swipe, tap, wait } from '../../engine';

/**
 * A chocolate flies for 0.5 and fades for 0.1 seconds, so after 0.7 it counts as eaten.
 */
const eat = (index: number): Move[] => [tap(`chocolate${index}`), wait(0.7)];
const shut = swipe({ on: 'box', y: 130 }, { x: 0, y: -220 });
/**
 * An upward swipe, which the box has to ignore.
 */
const lift = swipe({ on: 'box', y: 40 }, { x: 0, y: 130 });

// In the second case the third chocolate lands after the box is shut and must not count any more.
// In the fourth, the two eaten ones lie unseen at his mouth, and tapping there must not feed him
// again.
it.each<[string, Move[], string[]]>([
  ['two are eaten, and the box is shut', [...eat(0), ...eat(1), shut], ['game_success1', 'game_success2']],
  [
    'the box is shut while the third one flies',
    [...eat(0), ...eat(1), tap('chocolate2'), shut],
    ['game_success1', 'game_success2'],
  ],
  [
    'three are eaten, and the box is shut too late',
    [...eat(0), ...eat(1), ...eat(2), shut],
    ['onRestartBtn'],
  ],
  ['two are eaten, and his mouth is tapped', [...eat(0), ...eat(1), tap({ x: -100, y: 30 }, 3)], []],
  ['the lid is pushed up', [lift], []],
])('%s', async (_, moves, told) => {
  const play = await playLevel('-194');
  await play.perform(moves);
  // Long enough for the delayed success or restart to reach the log.
  await play.run(4);
  const names = play.log.map(({ name }) => name);
  expect(names.filter((name) => name.startsWith('game_success') || name === 'onRestartBtn')).toEqual(told);
});
