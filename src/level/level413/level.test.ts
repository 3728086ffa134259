/*
 * Plays level 413 with simulated hands. One run dodges the first piece so that it hits the floor,
 * checks that the level starts anew, then wins with the stored solution. The other nudges the
 * plate once and waits, over twelve seeded rounds of dice, and must not win.
 */
import { expect, it } from 'vitest';
import { dice } from '../../../test/dice';
import { playLevel } from '../../../test/play';
import { type Move, perform, replaceHost, swipe, wait } from '../../engine';
import answer from './answer';
import { Level413 } from './level';

/** Runs away from whatever falls. */
const miss: Move = async (hands) => {
  const { bagArray } = hands.root.get(Level413);
  await hands.until(() => bagArray[1].active && bagArray[1].y < 0);
  await hands.down({ x: 0, y: -500 });
  // The side is chosen anew at each move, because the piece weaves: while it is right of the
  // middle the finger goes to -220, otherwise to 220.
  while (bagArray[1].y > -450) await hands.move({ x: bagArray[1].x > 0 ? -220 : 220, y: -500 });
  await hands.up();
};

it('what lands on the floor costs the whole pile, and then it can be won', async () => {
  const play = await playLevel('413');
  const level = play.root.get(Level413);
  const [plate, ...pieces] = level.bagArray;
  await play.perform([miss]);
  await play.run(1.6);
  expect(play.happened('game_quake')).toBe(true);
  // init() has reset the level, and the next piece needs another second, so no piece is active
  // yet.
  expect([plate.x, level.startNum, pieces.some((piece) => piece.active)]).toEqual([0, 0, false]);
  await play.perform([(hands) => perform(hands, answer.solve)]);
  await play.run(3);
  // Landed pieces are children of the plate, so x 0 means that eggAnimation() has centred them on
  // it.
  expect(pieces.map((piece) => [piece.parent, piece.x])).toEqual(pieces.map(() => [plate, 0]));
  expect(play.happened('game_success2')).toBe(true);
});

it('is not won by a nudge and patience', async () => {
  for (let seed = 1; seed <= 12; seed++) {
    replaceHost({ random: dice(seed) });
    const play = await playLevel('413');
    // 25 units stay below the 100 that count as moving the plate, so pieces keep to the sides.
    await play.perform([swipe({ x: 0, y: -500 }, { x: 25, y: 0 }), wait(24)]);
    expect(play.happened('level-won'), `with dice ${seed}`).toBe(false);
  }
});
