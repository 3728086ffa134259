/*
 * Plays two bubble wrap levels with two fingers at once and checks that neither finger disturbs
 * what the other one does to the sheet.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, Sprite } from '../../engine';
import { BubbleWrap, DoubleBubbleWrap } from './rules';

it('every finger counts, also one that comes before the other has gone', async () => {
  const play = await playLevel('-875');
  const byTurns: Move = async (hands) => {
    await hands.down('bubble0-0', 1);
    await hands.down('bubble0-4', 2);
    await hands.move('bubble1-4', 2);
    await hands.up(1);
    await hands.down('bubble2-0', 1);
  };
  await play.perform([byTurns]);
  // One each for bubble0-0, bubble0-4, bubble1-4 and bubble2-0.
  expect(play.root.get(BubbleWrap).curNum).toBe(4);
});

it('two fingers that stay on double bubbles take one layer off each', async () => {
  const play = await playLevel('-877');
  const { sfs } = play.root.get(DoubleBubbleWrap);
  const [, whole, double] = sfs;
  const names = ['bubble0-0', 'bubble0-4'];
  const sprites = names.map((name) => play.hands.find(name).get(Sprite));
  // Which bubbles start double is random, so these two are made double by hand.
  for (const sprite of sprites) sprite.frame = double;
  const press: Move = async (hands) => {
    for (const [finger, on] of names.entries()) await hands.down(on, finger);
    // The moves stay inside the bubbles. The last one pressed is bubble0-4, so for bubble0-0 only
    // the finger's previous location prevents a second press.
    for (const x of [3, 6, 9])
      for (const [finger, on] of names.entries()) await hands.move({ on, x }, finger);
  };
  await play.perform([press]);
  expect(sprites.map(({ frame }) => frame)).toEqual([whole, whole]);
});
