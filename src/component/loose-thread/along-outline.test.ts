/*
 * Builds a small level by hand around the outline rules and pulls its thread in two goes. The
 * first swipe must undo only part of the stocking. The second pull is never lifted, so the rows
 * run out and the two girls swap.
 */
import { expect, it } from 'vitest';
import {
  Drawing,
  engine,
  find,
  Hands,
  instantiate,
  node,
  type Picture,
  PolygonCollider,
  picture,
  Sprite,
  swipe,
  use,
} from '../../engine';
import { LevelTemplate } from '../level-base';
import { Level_435Old } from './along-outline';

const wool: Picture = { name: 'wool', width: 100, height: 60, svg: '' };
/**
 * Measured from the anchor at the foot, so y runs from 0 to 60. The head starts at 55 and drops 5
 * at each turn: the twelfth turn gives -5, below the foot, and ends it.
 */
const corners = [
  { x: -50, y: 0 },
  { x: 50, y: 0 },
  { x: 50, y: 60 },
  { x: -50, y: 60 },
];

it('the stocking gets shorter while the thread is pulled, until nothing is left', async () => {
  engine.clear();
  engine.openScene(null);
  const stocking = picture('stocking', wool, {
    anchorY: 0,
    sprite: { kind: 'filled' },
    with: [use(PolygonCollider, { points: corners })],
  });
  const parts = {
    lineHeadNode: node('head', { x: -45, y: 55 }),
    lineTailNode: node('tail', { y: -200 }),
    touchNode: node('thread', { width: 700, height: 700 }),
    girl0Node: node('before'),
    girl1Node: node('after', { active: false }),
  };
  const drawing = node('drawing', { with: [use(Drawing)] });
  const rules = use(Level_435Old, {
    ...parts,
    silkStockingNode: stocking,
    graphics: drawing.get(Drawing),
    polygonCollider: stocking.get(PolygonCollider),
  });
  const root = find('Canvas')!.add(
    instantiate(
      node('level', { with: [use(LevelTemplate), rules] }, [stocking, drawing, ...Object.values(parts)]),
    ),
  );
  const hands = new Hands(root);
  const run = (seconds: number) => {
    for (let step = 0; step < seconds * 60; step++) engine.step();
  };
  run(0.1);
  const left = () => Math.abs(hands.find('stocking').get(Sprite).fillRange);
  const pulls = swipe('thread', { x: 0, y: -200 })(hands);
  // The gesture and the engine advance together: each step is followed by a turn of the event
  // loop, in which the gesture's awaits can resume.
  for (let step = 0; step < 30; step++) {
    engine.step();
    await new Promise(setImmediate);
  }
  await pulls;
  // Outlasts the 0.2 seconds of slack after the lift, so the pulling has stopped.
  run(1);
  expect(left()).toBeLessThan(1);
  expect(hands.find('before').active).toBe(true);
  const holds = (async () => {
    await hands.down('thread');
    await hands.move({ on: 'thread', y: -120 });
  })();
  for (let step = 0; step < 600; step++) {
    engine.step();
    await new Promise(setImmediate);
  }
  await holds;
  expect([left(), hands.find('before').active, hands.find('after').active]).toEqual([0, false, true]);
});
