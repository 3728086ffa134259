/*
 * Plays the level with pushes of given lengths and checks where the room stops and whether that
 * wins, then checks that a dragged wardrobe is marked wrong and returns.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

/** Pushes the room in one go. */
const push =
  (way: number): Move =>
  async (hands) => {
    // The finger lands right of the carton, whose edge is at x -120, so the push takes hold of the
    // room.
    await hands.down({ x: -60, y: -480 });
    await hands.move({ x: -60 + way, y: -480 });
    await hands.up();
  };

// Pushes add up and are held between 0 and 538.883: 300 and 400 would make 700 but stop at the
// end, and -10 stays at 0.
it.each([
  ['not quite to the elephant', [199], 199, false],
  ['just to the elephant', [200], 200, true],
  ['to its end', [300, 238], 538, true],
  ['beyond its end', [300, 400], 538.883, true],
  ['the wrong way', [-10], 0, false],
])('the room, pushed %s', async (_, ways, x, isFound) => {
  const play = await playLevel('-103');
  await play.perform(ways.map(push));
  expect([play.hands.find('strip').x, play.hands.find('goods').x]).toEqual([x, x]);
  await play.run(1);
  expect(play.happened('game_success1')).toBe(isFound);
});

it('furniture goes back, with a wrong mark', async () => {
  const play = await playLevel('-103');
  const wardrobe = play.hands.find('goods/0');
  const home = wardrobe.position;
  await play.perform([drag(wardrobe, { x: 60, y: 0 })]);
  expect(play.hands.find('errorNode').active).toBe(true);
  await play.run(0.4);
  expect(wardrobe.position).toEqual(home);
});
