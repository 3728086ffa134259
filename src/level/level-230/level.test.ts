/*
 * Plays the level with simulated hands and checks which moves earn a wrong mark and when a key
 * rests in a lock or goes home. The tests lean on the timing in `Level_230`: a key jumps into the
 * lock at once, is masked after 0.3 seconds and is free again after 0.7.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, Mask, type Move, tap, wait } from '../../engine';

/**
 * Opens the first chest before the moves, so that an open chest and two shut ones can be tried in
 * one setting.
 */
const isWrong = async (...moves: Move[]): Promise<boolean> => {
  const play = await playLevel('-230');
  await play.perform([drag('key0', 'keyhole0')]);
  await play.run(1);
  await play.perform(moves);
  return play.hands.find('errorNode').active;
};

// At 75 the key stays just outside the reach of 70, so it neither opens the chest nor counts as an
// error.
it.each([
  ['a tap on a shut chest', true, tap('chest1')],
  ['a tap on the open one', false, tap({ on: 'chest0', x: 100, y: 0 })],
  ['the hammer on a shut chest', true, drag('hammer', 'chest2')],
  ['a key beside a keyhole', false, drag('key1', { on: 'keyhole1', x: 75, y: 0 })],
])('%s gets a wrong mark: %s', async (_, expected, move) => {
  expect(await isWrong(move)).toBe(expected);
});

it('a key let go on the corner of a chest opens nothing, and goes home', async () => {
  const play = await playLevel('-230');
  const { x, y } = play.hands.find('key1').position;
  await play.perform([drag('key1', { on: 'keyhole1', x: 90, y: -70 })]);
  await play.run(1);
  expect(play.hands.find('light1').active).toBe(false);
  expect(play.hands.find('key1').position).toEqual({ x, y });
});

it('a key stays in its lock while it turns or is tapped, and goes home whole when it is let go elsewhere', async () => {
  const play = await playLevel('-230');
  const [key, hole] = ['key0', 'keyhole0'].map((name) => play.hands.find(name));
  const home = key.position;
  await play.perform([drag('key0', 'keyhole0')]);
  // The key stays although the finger has let go, because a release during the turn is ignored.
  expect(key.position).toEqual({ x: hole.x - 30, y: hole.y + 5 });
  await play.run(1);
  expect(key.get(Mask).enabled).toBe(true);
  await play.perform([tap({ on: 'key0' }), wait(0.2)]);
  expect(key.position).toEqual({ x: hole.x - 30, y: hole.y + 5 });
  expect(key.get(Mask).enabled).toBe(true);
  await play.perform([drag({ on: 'key0' }, { x: 0, y: 0 }), wait(0.2)]);
  expect(key.position).toEqual(home);
  // Whole means that the mask is off and the picture is turned back to 0.
  expect([key.get(Mask).enabled, key.children[0].angle]).toEqual([false, 0]);
});

it('a key that is held until its chest is open goes home whole', async () => {
  const play = await playLevel('-230');
  const key = play.hands.find('key0');
  const home = key.position;
  await play.perform([
    async (hands) => {
      await hands.down('key0');
      await hands.move('keyhole0');
      // Longer than the 0.7 seconds of turning, so the release counts again and sends the key
      // home.
      await hands.wait(1);
      await hands.up();
    },
  ]);
  expect(key.position).toEqual(home);
  expect([key.get(Mask).enabled, key.children[0].angle]).toEqual([false, 0]);
});
