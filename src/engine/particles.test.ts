/*
 * Runs one emitter at a time in a fresh scene, lets time pass and reads from `living`, `isOver`
 * and the node what has come of its specks.
 */
import { beforeEach, expect, it } from 'vitest';
import { pass } from '../../test/time';
import { engine, Node } from './index';
import { Particles } from './particles';

let scene: Node;

beforeEach(() => {
  engine.clear();
  scene = engine.openScene(null);
});

const emitter = (values: Partial<Particles>) => scene.add(new Node('star')).addComponent(Particles, values);

it('a burst flies, fades and is over; shown again, it starts anew', () => {
  const burst = emitter({
    count: 12,
    life: [0.4, 0.5],
    startColor: '#ff0000',
    endColor: '#0000ff',
    size: [10, 10],
  });
  // Each speck is by now more than half through its life of at most 0.5 seconds: at a share of 0.6
  // its size is 10 * (1 - 0.7 * 0.6) = 5.8.
  pass(0.3);
  expect(burst.living.length).toBe(12);
  const speck = burst.living[0];
  expect(Math.hypot(speck.x, speck.y)).toBeGreaterThan(20);
  expect([speck.opacity < 150, speck.size < 8, (speck.color & 255) > 100]).toEqual([true, true, true]);
  pass(0.3);
  expect([burst.living.length, burst.isOver]).toEqual([0, true]);
  burst.node.active = false;
  burst.node.active = true;
  pass(0.1);
  expect(burst.living.length).toBe(12);
  burst.resetSystem();
  expect(burst.living.length).toBe(0);
  pass(0.1);
  expect(burst.living.length).toBe(12);
});

it('an endless stream keeps as many in the air as it throws in a lifetime', () => {
  const dust = emitter({ count: 60, duration: Number.POSITIVE_INFINITY, life: [0.5, 0.5] });
  // 60 a second, each living for 0.5 seconds, make about 30 at a time.
  pass(3);
  expect(dust.living.length).toBeGreaterThan(28);
  expect(dust.living.length).toBeLessThan(32);
});

it('removes its node after the last speck, when asked to', () => {
  const { node } = emitter({ duration: 0.2, life: [0.2, 0.2], removesNode: true });
  // The last speck comes at about 0.2 seconds and dies at about 0.4, between the two looks.
  pass(0.35);
  expect(node.isValid).toBe(true);
  pass(0.15);
  expect(node.isValid).toBe(false);
});
