/*
 * Plays level 452 with different moves and checks whether the success event comes, so that the
 * card counts only once it has been read.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, stroke, tap, wait } from '../../engine';

/**
 * Shared by most cases, so that what comes before it makes the difference.
 */
const lead = drag('mummy', 'ladies');
/** A tap that slips by some units. */
const slip = (far: number): Move => stroke(['card', { x: 140 + far, y: -364 }], 0.1);

// Each row has a title, which fills the `%s`, the moves, and whether they should win.
it.each<[string, readonly Move[], boolean]>([
  ['her door at once', [lead], false],
  ['the card in passing', [tap('card'), lead], false],
  ['the card with a slip of the finger', [slip(4), wait(1), lead], true],
  ['the card, and its owner tapped meanwhile', [tap('card'), tap('mummy'), wait(1.5), lead], true],
  ['the other door', [tap('card'), wait(1), drag('mummy', 'gents')], false],
  ['a tap on her door', [tap('card'), wait(1), tap({ x: 205, y: 38 })], false],
])('%s', async (_, moves, isRight) => {
  // The event is looked up only after the play has run on, so a win that comes with a delay still
  // counts.
  const play = await playLevel('-452');
  await play.perform(moves);
  await play.run(5);
  expect(play.happened('game_success1')).toBe(isRight);
});
