/*
 * Plays level 8 with a finger that taps too often, and with beams that end at different heights
 * around the first thing.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap, wait } from '../../engine';

/** A finger that can't wait: it taps on while the saucer is busy. */
const impatient =
  (index: number): Move =>
  async (hands) => {
    const eyes = hands.find(`eyes${index}`);
    // Only the eyes of the current step are active, so each finger waits for its turn.
    await hands.until(() => eyes.active);
    const place = hands.root.toLocal(eyes.worldPosition);
    for (const move of [tap(place), wait(1), tap(place), wait(1), tap(place)]) await move(hands);
  };

it('no souvenir is skipped, however often a finger taps while one is drawn up', async () => {
  const play = await playLevel('-8');
  await play.perform([0, 1, 2, 3].map(impatient));
  await play.run(8);
  const things = play.hands.find('lit').children;
  // Things are inactive before their turn, too; the scale of 0.5 proves that each was really
  // lifted.
  expect(things.map(({ active, scale }) => [active, scale])).toEqual(things.map(() => [false, 0.5]));
  expect(play.happened('game_success1')).toBe(true);
});

it.each([
  ['just below it', -50, true],
  ['above it', 60, false],
  ['far below it', -150, false],
])('a thing is lifted by a beam that ends %s', async (_, beside, isLifted) => {
  // The first thing hangs at y -168. A tap 50 below leaves a rise of 50, within the 100 allowed;
  // 60 above is held down to -160, past the thing; 150 below is too far.
  const play = await playLevel('-8');
  const { x, y } = play.hands.root.toLocal(play.hands.find('thing0').worldPosition);
  await play.perform([tap({ x, y: y + beside })]);
  await play.run(5);
  // The second eyes open only after the first thing is on board.
  expect(play.hands.find('eyes1').active).toBe(isLifted);
});
