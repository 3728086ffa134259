/*
 * Checks the two things a player can do in level 184: pushing the gate, which gives way a little
 * and then needs a real swipe, and offering a gift, which comes straight back.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, stroke, wait } from '../../engine';

// The finger goes out to 150 but is lifted at 40, and release() compares only start and end, so
// this is no swipe.
it('lets the gate stick beyond 100, and takes no stroke for a swipe that comes back', async () => {
  const play = await playLevel('-184');
  const gate = play.hands.find('gate');
  await play.perform([
    stroke([
      { x: 0, y: 0 },
      { x: 150, y: 0 },
      { x: 40, y: 0 },
    ]),
    wait(0.5),
  ]);
  // The gate stops after the first step that takes it beyond 100, so it rests a little further,
  // and the way back no longer moves it.
  expect(gate.x).toBeGreaterThan(100);
  expect(gate.x).toBeLessThan(125);
  await play.perform([drag({ x: 100, y: 0 }, { x: 50, y: 0 }), wait(5)]);
  expect(play.happened('game_success1')).toBe(false);
  // A way of 50 wasn't enough above, and 60 is. The gate then goes to -750, one screen width to
  // the left, wherever it was stuck before.
  await play.perform([drag({ x: 100, y: 0 }, { x: 40, y: 0 }), wait(0.5)]);
  expect(gate.x).toBe(-750);
  await play.run(4);
  expect(play.happened('game_success2')).toBe(true);
});

it('sends home at once what the lion refuses, and marks it there', async () => {
  const play = await playLevel('-184');
  const meat = play.hands.find('meat');
  const home = meat.position;
  await play.perform([drag('meat', 'lion'), wait(0.2)]);
  expect(meat.position).toEqual(home);
  const mark = play.hands.find('errorNode');
  expect([mark.active, Math.round(mark.distanceTo(meat))]).toEqual([true, 0]);
});
