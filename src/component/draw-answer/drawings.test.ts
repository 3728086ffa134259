/*
 * Plays one scripted stroke on a level's picture and checks whether it counts as the answer. The
 * helpers turn a few numbers into the stroke's points, and each row of the table pairs a level and
 * such a stroke with the verdict expected.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Point, stroke } from '../../engine';

/** A piece of an oval, from one angle to another. */
const oval = (x: number, y: number, across: number, up: number, from = 0, into = 360): Point[] =>
  Array.from({ length: 25 }, (_, index) => {
    // 24 steps make 25 points: a full turn goes 15 degrees a step and ends where it began, while 0
    // to 180 goes from the right end over the top to the left.
    const angle = ((from + ((into - from) * index) / 24) * Math.PI) / 180;
    return { x: x + across * Math.cos(angle), y: y + up * Math.sin(angle) };
  });
/** To and fro over a place, from its foot upwards. */
const filled = (x: number, y: number, width: number, height: number): Point[] =>
  Array.from({ length: Math.floor(height / 25) + 1 }, (_, row) => ({
    x: x + (row % 2 ? width : -width) / 2,
    y: y - height / 2 + row * 25,
  }));
const line = (...points: [x: number, y: number][]): Point[] => points.map(([x, y]) => ({ x, y }));

it.each([
  ['-128', 'a handle hooked to the left', line([2, -60], [0, -190], [-30, -240], [-70, -200]), true],
  ['-128', 'a short handle', line([0, -50], [0, -180]), true],
  ['-128', 'a lightning rod', line([0, 200], [0, 330]), false],
  ['768', 'a board with two sides', oval(-50, -150, 180, 40), true],
  ['768', 'an umbrella', oval(-50, 60, 180, 160, 0, 180), false],
  ['811', 'a slot from front to back', line([110, -30], [110, -110]), true],
  ['811', 'a slot on its belly', line([60, -260], [160, -260]), false],
  ['803', 'an arch from ear to ear', oval(-40, 50, 150, 150, 0, 180), true],
  ['803', 'a helmet that is filled in', filled(-40, 50, 360, 360), true],
  ['803', 'a hat', oval(-40, 150, 90, 60, 0, 180), false],
  ['781', 'a sausage with two sides', oval(0, -120, 190, 45), true],
  ['781', 'a sausage that is filled in', filled(0, -120, 420, 100), true],
  ['781', 'an egg', oval(0, -120, 50, 40), false],
  ['791', 'a small ball', oval(235, -420, 50, 50), true],
  ['791', 'a ball that hangs from the thread', oval(225, -504, 56, 56), true],
  ['791', 'a ball above its raised paw', oval(215, -194, 52, 52), true],
  ['791', 'a ball in its raised paw', oval(165, -220, 60, 60), true],
  ['791', 'a slanting line', line([130, -500], [290, -400]), false],
  ['791', "a ring round the cat's belly", oval(-30, -330, 80, 110), false],
  ['791', 'a ball on the other side of the cat', oval(-235, -420, 90, 90), false],
] as const)('level %s: %s', async (level, _name, points, isRight) => {
  const play = await playLevel(level);
  await play.perform([stroke(points, 0.8)]);
  // `DrawAnswer` fades for 0.5 seconds and waits 0.8 more before `playRightAction`, so 1.3 seconds
  // pass after the right stroke; a run shorter than that could miss the event.
  await play.run(1.6);
  // For the rows with false this asserts only that no success came in that time.
  expect(play.happened('game_success1')).toBe(isRight);
});
