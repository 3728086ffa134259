/*
 * Plays the level anew for each row, drops one piece, and compares where it comes to rest: on the
 * outline named last, or back home when that is null. The rows cover both rules of fitting, the
 * strict one and the loose one for the orange.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

it.each([
  [
    'a piece on its outline, before all others',
    'straw',
    { on: 'strawOutline', x: 30, y: -30 },
    'strawOutline',
  ],
  ['a piece beside its outline', 'straw', { on: 'strawOutline', x: 70, y: 0 }, null],
  ['a piece on the outline of another', 'cookie', 'orangeOutline', null],
  ['the last piece, as soon as it touches', 'orange', { on: 'orangeOutline', x: 70, y: 70 }, 'orangeOutline'],
])('%s', async (_, name, place, end) => {
  const play = await playLevel('-16');
  const piece = play.hands.find(name);
  const home = piece.position;
  // The wait outlasts the 0.2 seconds in which a fitting piece slides onto its outline.
  await play.perform([drag(name, place), wait(0.4)]);
  expect(piece.position).toEqual(end ? play.hands.find(end).position : home);
});
