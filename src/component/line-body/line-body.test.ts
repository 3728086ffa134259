/*
 * Drives the line component with a simulated finger and checks the lines it leaves. Each test gets
 * a fresh scene, whose root node carries the component and takes the touches. Strokes run while
 * the engine is stepped by hand, and time must pass between two of them, or the lock on finishing
 * a line swallows the second.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  boxAround,
  Drawing,
  engine,
  events,
  find,
  Hands,
  Node,
  type Point,
  PolygonCollider,
  replaceHost,
} from '../../engine';
import { LineCollider, physics } from '../../engine/physics';
import { DrawLineBody } from '.';

let game: DrawLineBody;
let hands: Hands;
let lines: unknown[][];

beforeEach(() => {
  engine.clear();
  lines = [];
  replaceHost({ log: (...line) => void lines.push(line) });
  engine.openScene(null);
  const root = new Node('level');
  root.put({ width: 750, height: 1300 });
  const pen = root.add(new Node('drawPen')).addComponent(Drawing);
  // The pen is handed over with the component because `onLoad` already sets its line width.
  game = root.addComponent(DrawLineBody, { drawPen: pen, lineBodyLayer: root.add(new Node('lineLayer')) });
  find('Canvas')!.add(root);
  hands = new Hands(root);
  engine.step();
});

/** Goes through some places, each in one move. */
async function draw(...places: Point[]): Promise<void> {
  const done = (async () => {
    await hands.down(places[0]);
    for (const place of places.slice(1)) await hands.move(place);
    await hands.up();
  })();
  let isDone = false;
  done.finally(() => {
    isDone = true;
  });
  // The loop has to yield between steps; otherwise the stroke's awaits would never resume and it
  // would spin forever.
  while (!isDone) {
    engine.step();
    await new Promise(setImmediate);
  }
}

/** A way with so many points, up and down, 20 units apart. */
const zigzag = (count: number): Point[] =>
  Array.from({ length: count }, (_, i) => ({ x: -300 + Math.floor(i / 2) * 9, y: i % 2 ? 20 : 0 }));

/**
 * Counts 60 steps to the second: 0.3 makes 18, enough to outlast the 0.2 s lock.
 */
const rest = (seconds: number) => {
  for (let step = 0; step < seconds * 60; step++) engine.step();
};

describe('a line', () => {
  it('has at most 120 points; a longer one fails and is told', async () => {
    game.onDrawFailCallBack = vi.fn();
    await draw(...zigzag(120));
    expect(game.lineLocalPoints.map((points) => points.length)).toEqual([120]);
    rest(0.3);
    await draw(...zigzag(121));
    expect(game.lines.length).toBe(1);
    expect(game.onDrawFailCallBack).toHaveBeenCalledOnce();
    expect(lines.at(-1)).toEqual([
      'error',
      '[DrawLineBody] --> 绘制线段失败, 绘制线段长度(121) 超过阈值(120)',
    ]);
  });

  it('takes a point every 20 units, and a tap makes a dot that holds nothing', async () => {
    // With a spacing of 20, 12 is too near 0, 24 is kept, 36 is too near 24 and 48 is kept: three
    // points.
    await draw(...[0, 12, 24, 36, 48].map((x) => ({ x, y: 0 })));
    rest(0.3);
    await draw({ x: 0, y: 100 });
    expect(game.lineLocalPoints.map((points) => points.length)).toEqual([3, 1]);
    expect(game.lines.map((line) => line.getComponent(LineCollider) !== null)).toEqual([true, false]);
  });

  it('comes to nothing within 0.2 s of the last one, or when the game is over', async () => {
    await draw({ x: 0, y: 0 }, { x: 60, y: 0 });
    await draw({ x: 0, y: 50 }, { x: 60, y: 50 });
    rest(0.3);
    game.setCanDraw(false);
    await draw({ x: 0, y: 90 }, { x: 60, y: 90 });
    expect(game.lines.length).toBe(1);
  });

  it('goes on behind a barrier only where it stopped', async () => {
    const area = game.node.add(new Node('poly'));
    // The second pair is turned because y is x, then -x, so the corners run round the square in
    // order.
    const points = [-50, 50].flatMap((x) => [
      { x, y: x },
      { x, y: -x },
    ]);
    area.addComponent(PolygonCollider, { points });
    game.setBanAreaNodes([area]);
    const starts = vi.spyOn(game, 'onDrawStartCallBack');
    const reach = () => boxAround(game.lineLocalPoints.at(-1)!).width;
    // Up to its edge at -50, and on from there.
    await draw({ x: -100, y: 0 }, { x: 80, y: 0 }, { x: -62, y: 5 });
    expect(reach()).toBeCloseTo(50, -1);
    rest(0.3);
    // This stroke begins on the barrier, so no start is announced, and its first point lies where
    // the finger comes out, near x = 50.
    await draw({ x: 0, y: 0 }, { x: 80, y: 0 }, { x: 120, y: 0 });
    expect(reach()).toBeCloseTo(70, -1);
    expect(starts).toHaveBeenCalledOnce();
    // However fast the finger is, it may graze the area, but not cut its corner.
    for (const [y, width] of [
      [49.8, 200],
      [30, 48],
    ]) {
      rest(0.3);
      // At 49.8 only a sliver is barred, and the line resumes within 20 units of its last point.
      // At 30 it stops near x = -52 and the finger comes out about 100 units further on, too far
      // to resume.
      await draw({ x: -100, y: 60 }, { x: 0, y }, { x: 100, y: 60 });
      expect(reach()).toBeCloseTo(width, -1);
    }
  });
});

it('switches the simulation on, and back as it was when the level is over: what falls at the win still lands', () => {
  expect(physics.enabled).toBe(true);
  events.emit('game_success1');
  expect(physics.enabled).toBe(true);
  events.emit('game_success2');
  expect(physics.enabled).toBe(false);
});
