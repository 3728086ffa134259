/*
 * Plays one suitcase level by hand and checks how the things answer. Each test puts or drags
 * things and then looks at their marks and colours, at where they lie against the grid, or at
 * which of them moved. Before marks and colours are read, 0.2 seconds run, so that the level can
 * react to the drop.
 */
import { beforeEach, expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { drag } from '../../engine';
import { put } from './grid';

/**
 * Replaced before each test, so nothing that one test has packed lies in the way of the next.
 */
let play: Play;

beforeEach(async () => {
  play = await playLevel('-124');
});

/** What a thing shows of itself. */
const state = (name: string) => {
  const { bag, color } = play.hands.find(name);
  return [bag.bs, color];
};

const FREE = ['n', '#ffffff'];
const TOUCHES = ['y', '#ff0000'];

it('two things in each other’s way are red until they part', async () => {
  await play.perform([put('v1', 0, 0), put('v3', 2, 0)]);
  await play.run(0.2);
  expect([state('v1'), state('v3')]).toEqual([TOUCHES, TOUCHES]);
  await play.perform([put('v3', 4, 0)]);
  await play.run(0.2);
  expect([state('v1'), state('v3')]).toEqual([FREE, FREE]);
});

// A third pair beside FREE and TOUCHES: `bs` is 'y' and yet the colour stays white, so `bs` alone
// doesn't tell whether a thing is red.
it('outside of the case nothing turns red, and nothing is packed', async () => {
  await play.perform([drag('v6', 'v3')]);
  await play.run(0.2);
  expect([state('v6'), state('v3')]).toEqual([
    ['y', '#ffffff'],
    ['y', '#ffffff'],
  ]);
});

it('what sticks out reddens the zip; let go near its place, a thing lies exactly', async () => {
  await play.perform([put('v3', 0, 0), drag('v3', { on: 'v3', x: -60 })]);
  await play.run(0.2);
  expect([state('v3'), play.hands.find('zipLeft').color]).toEqual([TOUCHES, '#ff0000']);
  await play.perform([drag('v3', { on: 'v3', x: 78, y: -15 })]);
  await play.run(0.2);
  expect([state('v3'), play.hands.find('zipLeft').color]).toEqual([FREE, '#ffffff']);
  const [thing, grid] = ['v3', 'grid'].map((name) => play.hands.find(name).worldBox());
  expect(thing.x - grid.x).toBeCloseTo(7);
});

it.each([
  [40, -40],
  [-40, 40],
])('let go almost half a square off, by %i and %i, a thing lies in its squares', async (x, y) => {
  // 40 is just under 42, half a square, so the thing goes back to column 2 and row 1. Its picture
  // begins 7 units inside its squares, hence 2 * 84 + 7 = 175 one way and 84 + 7 = 91 the other.
  await play.perform([put('v3', 2, 1), drag('v3', { on: 'v3', x, y })]);
  await play.run(0.2);
  expect(state('v3')).toEqual(FREE);
  const [thing, grid] = ['v3', 'grid'].map((name) => play.hands.find(name).worldBox());
  expect([thing.x - grid.x, grid.y + grid.height - thing.y - thing.height]).toEqual([
    expect.closeTo(2 * 84 + 7),
    expect.closeTo(84 + 7),
  ]);
});

it('an empty notch belongs to the thing, and a full one to what lies in it', async () => {
  const notch = { on: 'v2', x: 42, y: 42 };
  const whatMoves = async () => {
    const things = ['v2', 'v6'].map((name) => play.hands.find(name));
    const stood = things.map(({ worldPosition }) => worldPosition);
    await play.perform([drag(notch, { on: 'v2', x: 42, y: 92 })]);
    return things.filter((thing, index) => thing.worldPosition.y !== stood[index].y).map(({ name }) => name);
  };
  // Both calls drag from the same point of v2; only what lies there has changed.
  expect(await whatMoves()).toEqual(['v2']);
  await play.perform([drag('v6', notch), drag({ on: 'v2', x: -42 }, { on: 'v2', x: -42, y: 10 })]);
  await play.perform([drag('v6', notch)]);
  expect(await whatMoves()).toEqual(['v6']);
});
