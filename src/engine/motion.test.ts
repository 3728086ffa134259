/*
 * Plays a phone's sensor by hand: the replaced host keeps the callback that `motion` passes in,
 * the tests call it, and `engine.step` delivers what it told. A null `sensor` means that the
 * sensor is off.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { engine, type Point, replaceHost } from './index';
import { type Gesture, motion } from './motion';

let sensor: ((x: number, y: number) => void) | null;
let restore: () => void;

beforeEach(() => {
  engine.clear();
  sensor = null;
  restore = replaceHost({
    motion: {
      start: (_interval, hear) => void (sensor = hear),
      stop: () => void (sensor = null),
    },
  });
});
afterEach(() => restore());

it('tells the tilt at most once a step, until the next level', () => {
  const heard: Point[] = [];
  motion.on((pull) => void heard.push(pull));
  expect(sensor).toBe(null);
  motion.enabled = true;
  // Both reports come before one step, so the second overwrites the first; the next step has
  // nothing new to tell.
  sensor?.(0.1, 0);
  sensor?.(0.2, -1);
  engine.step();
  engine.step();
  expect(heard).toEqual([{ x: 0.2, y: -1 }]);
  engine.reset();
  expect([motion.enabled, sensor]).toEqual([false, null]);
});

const steps = (count: number, pull: (step: number) => Point) => {
  for (let step = 0; step < count; step++) {
    const { x, y } = pull(step);
    sensor?.(x, y);
    engine.step();
  }
};

it.each<[Gesture, (step: number) => Point]>([
  ['shake', (step) => ({ x: step % 10 < 5 ? -0.8 : 0.8, y: -1 })],
  ['lie on the right side', () => ({ x: 0.95, y: -0.1 })],
])('tells when a gesture begins and ends: %s', (gesture, performed) => {
  const told: boolean[] = [];
  motion.watchGesture(gesture, (holds) => void told.push(holds));
  const upright = () => ({ x: 0.05, y: -1 });
  steps(60, upright);
  expect(told).toEqual([]);
  // Shaking flips x every five steps, a change of 1.6 g against the 0.8 of a jolt. Lying holds
  // from its first step, as 0.95 exceeds 0.7.
  steps(60, performed);
  expect(told).toEqual([true]);
  steps(60, upright);
  expect(told).toEqual([true, false]);
  motion.stopGesture();
  motion.stopGesture();
  expect(sensor).toBe(null);
});
