/*
 * Checks when a gift changes hands: it must have been seen through the moving glass and be dropped
 * at the right child.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';
import answer from './answer';

/**
 * Picks the first and the fourth move of the solution, so reordering `solve` changes what is
 * tested here.
 */
const [lookInto0, , , putAside] = answer.solve;

it.each([
  ['looked at and given to who wants it', [lookInto0, putAside, drag('gift0', 'child2')], 'child2'],
  ['looked at and given to somebody else', [lookInto0, putAside, drag('gift0', 'child0')], 'stage'],
  ['given without a look', [drag('gift0', 'child2')], 'stage'],
  ['moved under the lens itself', [drag('gift0', 'glass'), putAside, drag('gift0', 'child2')], 'stage'],
])('a gift that is %s', async (_, moves, owner) => {
  const play = await playLevel('-164');
  const [gift, glass] = [play.hands.find('gift0'), play.hands.find('glass')];
  const home = gift.position;
  await play.run(0.1);
  await play.perform(moves);
  // A gift handed over becomes the child's own node; a refused one stays on the stage, back at its
  // old place.
  expect(gift.parent!.name).toBe(owner);
  if (owner === 'stage') expect(gift.position).toEqual(home);
  expect(glass.parent!.name).toBe('stage');
});
