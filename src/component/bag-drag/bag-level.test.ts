/*
 * Checks how a bag level handles drags and taps, using a tiny level with a key, a spoon and a
 * lock. Before each test a fresh scene is built, and scripted hands then press, move and release
 * its nodes. The tests read the outcome from the nodes' positions, the level's end flag and the
 * number of its children. Time passes as the play is run, so a return home shows after its delay.
 */
import { beforeEach, expect, it } from 'vitest';
import { Play } from '../../../test/play';
import {
  drag,
  engine,
  errors,
  find,
  instantiate,
  type Move,
  type Node,
  node,
  type Point,
  stroke,
  tap,
  use,
} from '../../engine';
import { BagLevel, bagValues } from './bag-level';

/** Only the key belongs into the lock. */
class Lock extends BagLevel {
  protected override readonly values = bagValues({ low: -200, high: 200 });

  protected released(index: number, isTap: boolean): void {
    // 2 is the lock's place in the bag, as 0 is the key's.
    const isIn = this.touchedBy(index).includes(2);
    if (isIn && index === 0) this.isFinsh = true;
    // A drop beside the lock that is no tap goes home unjudged, so it leaves no mark.
    this.judgeAndReturn(index, isTap, isIn || isTap);
  }
  protected succeed(): void {}
}

const HOME = { x: -100, y: 0 };
const size = { width: 40, height: 40 };
let play: Play;
let lock: Lock;
let key: Node;

beforeEach(() => {
  engine.clear();
  // Rethrown, so that an error reported by the engine isn't passed over.
  errors.report = (error) => {
    throw error;
  };
  engine.openScene(null);
  const bag = [
    node('key', { ...HOME, ...size }),
    node('spoon', { ...size, x: -100, y: 100 }),
    node('lock', { ...size, x: 100 }),
  ];
  const wrong = node('wrong', { active: false });
  const root = instantiate(
    node('level', { with: [use(Lock, { bagArray: bag, wrongNode: wrong })] }, [...bag, wrong]),
  );
  play = new Play(root);
  find('Canvas')!.add(root);
  lock = root.get(Lock);
  key = play.hands.find('key');
});

/** A wrong mark is a copy of the last child. */
const isMarked = () => lock.node.children.length > 4;

it.each<[string, string, Point[], { wrong?: boolean; won?: boolean; after: number }]>([
  ['its place wins', 'key', [{ x: 100, y: 0 }], { won: true, after: 0 }],
  ['touching edges alone is no drop', 'key', [{ x: 60, y: 0 }], { after: 0.2 }],
  ['elsewhere it glides home', 'key', [{ x: 0, y: 50 }], { after: 0.2 }],
  ['the wrong thing is marked and put back', 'spoon', [{ x: 100, y: 0 }], { wrong: true, after: 0.5 }],
  ['to and fro is no tap', 'key', [{ x: -60, y: 0 }, HOME], { after: 0.2 }],
])('dropped: %s', async (_name, name, way, { wrong = false, won = false, after }) => {
  const thing = play.hands.find(name);
  const home = thing.position;
  await play.perform([stroke([name, ...way])]);
  expect([isMarked(), lock.isEnd]).toEqual([wrong, won]);
  // The glide takes 0.2 s and the return after a wrong drop waits 0.5 s; the margin lets either
  // finish.
  await play.run(after + 0.05);
  if (!won) expect(thing.position).toEqual(home);
});

it('a tap is judged', async () => {
  await play.perform([tap('key')]);
  expect(isMarked()).toBe(true);
});

it('what is taken again before it has gone home stays in the hand', async () => {
  const takeAgain: Move = async (hands) => {
    await hands.down('spoon');
    await hands.move({ x: 60, y: -80 });
    // Longer than the 0.5 s after which the first drop would send the spoon home; pressing it
    // again must have stopped that.
    await hands.wait(0.6);
  };
  await play.perform([drag('spoon', { on: 'lock', x: -30 }), takeAgain]);
  expect(play.hands.find('spoon').position).toEqual({ x: 60, y: -80 });
});

it('a step over the edge of the area is dropped whole', async () => {
  const leave: Move = async (hands) => {
    await hands.down('key');
    await hands.move({ x: -60, y: 150 });
    await hands.move({ x: -20, y: 260 });
  };
  await play.perform([leave]);
  // The second step is too high, so its sideways part is dropped too, though x -20 alone would
  // fit.
  expect(key.position).toEqual({ x: -60, y: 150 });
});

it('what lies outside of the area at first can be drawn in slowly', async () => {
  key.position = { x: HOME.x, y: -260 };
  // Slow, so that early steps still end below the limit of -200. They count because none goes
  // lower than where it starts.
  await play.perform([drag('key', { x: HOME.x, y: -100 }, 3)]);
  expect(key.y).toBeGreaterThan(-200);
});
