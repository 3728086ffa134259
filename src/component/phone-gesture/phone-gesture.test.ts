/*
 * Plays two levels that need the whole phone moved, with a fake motion sensor in place of the
 * host's. `hold` feeds it one reading per frame, and a null `sensor` means that nobody listens.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { replaceHost, tap } from '../../engine';

let sensor: ((x: number, y: number) => void) | null;
let restore: () => void;

beforeEach(() => {
  restore = replaceHost({
    motion: { start: (_interval, hear) => void (sensor = hear), stop: () => void (sensor = null) },
  });
});
afterEach(() => restore());

type Play = Awaited<ReturnType<typeof playLevel>>;
const hold = async (play: Play, seconds: number, pull: (step: number) => [x: number, y: number]) => {
  for (let step = 0; step < seconds * 60; step++) {
    // The level may stop the sensor halfway through, and the remaining steps then only let time
    // pass.
    sensor?.(...pull(step));
    await play.run(1 / 60);
  }
};

it('a shaken phone drops the ball, and the sensor rests', async () => {
  const play = await playLevel('-710');
  // The sideways pull flips every 5 steps, twelve times a second.
  await hold(play, 1, (step) => [step % 10 < 5 ? -0.8 : 0.8, -1]);
  expect(sensor).toBe(null);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});

it('he rolls only while the phone is tilted, and goes on where he stopped', async () => {
  const play = await playLevel('-711');
  const he = play.hands.find('he');
  const from = he.x;
  await hold(play, 1, () => [0.95, -0.1]);
  await hold(play, 1, () => [0, -1]);
  // Only the tilted second moves him. The precision of -1 allows a difference of just under 5.
  expect(he.x - from).toBeCloseTo(60, -1);
  await hold(play, 4.2, () => [0.95, -0.1]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});

// No reading is sent here, so the press alone has to carry the gesture to its end.
it.each(['-710', '-711'])('the button does as well: %s', async (id) => {
  const play = await playLevel(id);
  await play.perform([tap('confirm')]);
  await play.run(8);
  expect(play.happened('game_success1')).toBe(true);
});
