/*
 * Plays the level with a fixed random number and checks when the crocodile bites. Each case
 * performs its moves on a fresh level, then expects the shut mouth and the call for a restart to
 * appear together or not at all.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { drag, type Move, replaceHost, tap, wait } from '../../engine';

let play: Play;
let restore: () => void;
beforeEach(async () => {
  // The tooth "3" is the sore one.
  restore = replaceHost({ random: () => 0.6 });
  // Loaded after the host is replaced, because the level draws its sore tooth while loading.
  play = await playLevel('-558');
});
// Puts the former host back, so the fixed number doesn't reach other tests.
afterEach(() => restore());

const press = (...teeth: number[]): Move[] =>
  teeth.flatMap((tooth) => [tap({ on: `teeth/${tooth}` }), wait(0.4)]);
const wedge = [drag('block', { x: 0, y: -40 }), wait(0.4)];

it.each([
  { name: 'the sore tooth', moves: press(3), bites: true },
  { name: 'four others, one of them twice', moves: press(0, 1, 1, 2, 4), bites: false },
  { name: 'a fifth one', moves: press(0, 1, 2, 4, 5), bites: true },
  {
    name: 'any of them once the block is in',
    moves: [...press(0, 1), ...wedge, ...press(3, 2, 4)],
    bites: false,
  },
  { name: 'the sore tooth after a mere tap on the block', moves: [tap('block'), ...press(3)], bites: true },
])('$name: bites $bites', async ({ moves, bites }) => {
  // A bite comes 0.3 seconds after the last tap and asks for a restart 1 second later, at 1.3. The
  // 0.4 within `press` and this wait reach 1.4.
  await play.perform([...moves, wait(1)]);
  expect(play.hands.find('shut').active).toBe(bites);
  expect(play.happened('onRestartBtn')).toBe(bites);
});
