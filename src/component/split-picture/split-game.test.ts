/*
 * Plays the cutting level with simulated swipes and checks what gets cut, how the pieces are
 * judged and where they move. A fresh level with a square picture is built before each test, and
 * `play` and `game` point to it. Swipes go through `play.perform`; the push and the verdict take
 * time, so they need `play.run` afterwards.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Play, playLevel } from '../../../test/play';
import {
  engine,
  find,
  instantiate,
  type Move,
  node,
  type Point,
  picture,
  prefab,
  stroke,
  swipe,
  use,
  vec,
} from '../../engine';
import { physics } from '../../engine/physics';
import { rightMark, wrongMark } from '../level';
import { food, knifeTrail, Pizza, SplitGame } from '.';
import { inPercent } from './split-game';

const frame = { name: 'square', width: 200, height: 200, svg: '' };
const square = [
  { x: -100, y: -100 },
  { x: 100, y: -100 },
  { x: 100, y: 100 },
  { x: -100, y: 100 },
];

let play: Play;
let game: SplitGame;

beforeEach(async () => {
  engine.clear();
  engine.openScene(null);
  const values = {
    splitSpritePrefabs: food('square', frame, square),
    splitLine: knifeTrail,
    rightNode: rightMark,
    errorNode: wrongMark,
  };
  const marks = [picture('ground', frame, { zIndex: -2 }), wrongMark, rightMark];
  const root = instantiate(prefab(node('level', { with: [use(SplitGame, values)] }, marks)));
  play = new Play(root);
  find('Canvas')!.add(root);
  game = root.get(SplitGame);
  await play.run(0.1);
});

const upright = (x: number): Move => swipe({ x, y: 150 }, { x: 0, y: -300 });
const flat = (y: number): Move => swipe({ x: -150, y }, { x: 300, y: 0 });
/**
 * `percent` stays 0 until the second cut calls `init()` on the pieces. Sorting compares text,
 * which keeps these fractions in order.
 */
const shares = () =>
  (game.splitTexList as Pizza[]).map(({ percent }) => Math.round(percent * 100) / 100).sort();

describe('a swipe', () => {
  const diagonal: Point = { x: 60, y: 60 };
  // Only the first and last points of a swipe count: there and back both lie above the square, so
  // the line between them misses it.
  it.each<[string, Move, number]>([
    ['through the middle cuts', upright(0), 1],
    ['beside the picture cuts nothing', upright(130), 0],
    ['that ends inside cuts nothing', swipe({ x: 0, y: 150 }, { x: 0, y: -240 }), 0],
    ['inside cuts nothing', swipe({ x: 0, y: 0 }, diagonal), 0],
    ['that shaves off a crumb cuts', upright(98), 1],
    ['there and back cuts nothing', stroke([vec(0, 150), vec(0, -150), vec(20, 150)]), 0],
  ])('%s', async (_, move, cuts) => {
    await play.perform([move]);
    expect([game.lineNum, game.splitTexList.length]).toEqual([cuts, 2 * cuts]);
    // A swipe that cut nothing leaves its line at width 0 for the next one; a cut leaves its line
    // in the scene.
    expect(play.hands.root.children.filter(({ name }) => name === 'line').length).toBe(1);
  });

  it('across two pieces cuts both and counts once; the third one cuts nothing', async () => {
    // The second cut turns `canSplit` off, so the third swipe is ignored.
    await play.perform([upright(0), flat(0), flat(50)]);
    expect([game.lineNum, game.splitTexList.length]).toEqual([2, 4]);
  });
});

describe('after the second cut', () => {
  // At x = -20 the left side is 80 of 200 wide, 0.4 of the area, and the flat cut halves it to
  // 0.2.
  it.each<[string, Move[], number[], boolean]>([
    ['quarters win', [upright(0), flat(0)], [0.25, 0.25, 0.25, 0.25], true],
    ['the bounds themselves are fair', [upright(-20), flat(0)], [0.2, 0.2, 0.3, 0.3], true],
    ['one piece too large is unfair', [upright(-28), flat(0)], [0.18, 0.18, 0.32, 0.32], false],
  ])('%s', async (_, moves, expected, isWon) => {
    await play.perform(moves);
    expect(shares()).toEqual(expected);
    await play.run(5);
    expect(play.happened('game_success2')).toBe(isWon);
    expect(play.happened('onRestartBtn')).toBe(!isWon);
  });

  it('each piece moves off both cuts', async () => {
    await play.perform([upright(0), flat(0)]);
    await play.run(1.2);
    for (const { node, massCenter } of game.splitTexList) {
      // 62 steps of 30 * 0.016 make 29.76 away from each cut, finished after about one second.
      expect(node.x).toBeCloseTo(Math.sign(massCenter!.x) * 29.76);
      expect(node.y).toBeCloseTo(Math.sign(massCenter!.y) * 29.76);
    }
  });
});

it('a cut through a round pizza loses nothing of it', async () => {
  const pizza = await playLevel('-15');
  await pizza.perform([swipe({ x: -340, y: -237 }, { x: 680, y: 0 })]);
  // One cut does not fill in `percent`, so the share is computed here from the polygons.
  const halves = pizza.root.getComponentsInChildren(Pizza).map((half) => half.getAreaPercent());
  expect(halves).toHaveLength(2);
  expect(halves[0] + halves[1]).toBeCloseTo(1);
});

it('leaves the physics world as it was', async () => {
  expect(physics.enabled).toBe(true);
  play.root.destroy();
  await play.run(0.1);
  expect(physics.enabled).toBe(false);
});

// In the first case the floors 25, 25, 24, 24 make 98; the two missing go to the largest
// remainders, 0.6 each.
it.each([
  [
    [0.254, 0.254, 0.246, 0.246],
    [25, 25, 25, 25],
  ],
  [
    [0.333, 0.333, 0.334],
    [33, 33, 34],
  ],
  [
    [0.242, 0.254, 0.248, 0.256],
    [24, 25, 25, 26],
  ],
])('pieces of %j are shown as %j percent: a hundred in all', (shares, percents) => {
  expect(inPercent(shares)).toEqual(percents);
});
