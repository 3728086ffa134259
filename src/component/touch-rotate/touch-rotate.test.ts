/*
 * Drags a finger round a wheel that starts at 300 degrees and compares where it ends. Each test
 * gets a fresh scene, and recorders in place of the hooks tell which of them ran.
 */
import { beforeEach, expect, it } from 'vitest';
import { Play } from '../../../test/play';
import { engine, find, instantiate, node, type Point, prefab, stroke, use } from '../../engine';
import { TouchRotate } from '.';

let play: Play;
let wheel: TouchRotate;
let heard: string[];

beforeEach(() => {
  engine.clear();
  engine.openScene(null);
  const disc = node('wheel', {
    x: 20,
    y: -30,
    width: 400,
    height: 400,
    angle: 300,
    with: [use(TouchRotate)],
  });
  const root = instantiate(prefab(node('level', {}, [disc])));
  play = new Play(root);
  find('Canvas')!.add(root);
  wheel = play.hands.find('wheel').get(TouchRotate);
  heard = [];
  for (const hook of ['touchStartCallBack', 'touchMoveCallBack', 'touchEndCallBack'] as const)
    wheel[hook] = () => void heard.push(hook);
});

/** Round the wheel by some degrees, counter-clockwise, from its right side on. */
const round = (degrees: number) => {
  // Neighbouring points are 3.75 degrees apart for a quarter and 15 for a full turn.
  const points = Array.from({ length: 25 }, (_, step): Point => {
    const angle = (5 + (step / 24) * degrees) * (Math.PI / 180);
    return { x: 20 + 150 * Math.cos(angle), y: -30 + 150 * Math.sin(angle) };
  });
  return stroke(points, 1);
};

// The wheel's angle wraps at 360: 300 + 90 gives 390 and so 30. Over the left side a step of 15
// comes out as -345, which the same wrapping turns back into 15.
it.each([
  ['a quarter', 90, 30],
  ['a quarter back', -90, 210],
  ['once, over its left side', 360, 300],
])('follows the finger %s', async (_, degrees, angle) => {
  await play.perform([round(degrees)]);
  // The first move only finds the finger.
  expect(Math.abs(wheel.node.angle - angle)).toBeLessThan(9);
});

it('stands still while it may not turn, and tells only start and end', async () => {
  wheel.switchRotateStatus(false);
  await play.perform([round(90)]);
  expect(wheel.node.angle).toBe(300);
  // `turn` returns before it reaches the move hook.
  expect(heard).toEqual(['touchStartCallBack', 'touchEndCallBack']);
});
