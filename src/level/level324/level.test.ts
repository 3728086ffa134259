/*
 * Plays level 324 with one set of moves at a time and counts the 'wrong' sounds that follow.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, stroke, tap } from '../../engine';

// The meat brought back is a slip because slide() judges the edge anew on each move. The thrown
// axe costs nothing: weapons answer to 'end' alone, not to being dragged.
it.each<[string, Move[], number]>([
  ['the meat under his nose', [drag('meat', 'wolf')], 1],
  ['the meat brought back', [stroke(['meat', { x: -340, y: 0 }, { x: -100, y: 0 }])], 1],
  ['the wolf pushed aside', [drag('wolf', { x: 340, y: 0 })], 1],
  ['an axe thrown at him', [drag('item4', 'wolf')], 0],
  ['an axe picked', [tap('item4')], 1],
])('%s', async (_, moves, slips) => {
  const play = await playLevel('324');
  await play.perform(moves);
  await play.run(0.1);
  expect(play.sounds.filter((name) => name === 'wrong')).toHaveLength(slips);
});
