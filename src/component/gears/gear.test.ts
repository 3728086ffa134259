/*
 * Plays gear levels with simulated fingers and checks which gears turn, and where they lie, after
 * the rules have had time to act. The waits matter: a gear joins the train only when its slide has
 * ended, and one that finds no place needs time to fly home.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { drag, type Node } from '../../engine';
import { Machine } from '.';

let play: Play;
/**
 * Belongs to the level that `beforeEach` loads; a test that loads another one replaces `play` but
 * not this, and so must not read it.
 */
let rules: Machine;

/** Small, large, medium, large, small: three axles, and one small gear too many. */
beforeEach(async () => {
  play = await playLevel('-150');
  rules = play.root.get(Machine);
});

const gear = (name: string): Node => play.hands.find(name);
/**
 * The 0.4 seconds outlast the slide of 0.2, after which `judgeDrive` lets the gear turn.
 */
const put = async (name: string, slot: number) => {
  await play.perform([drag(name, { on: `${slot}slot` })]);
  await play.run(0.4);
};

/** The way each gear turns within a moment: -1 is clockwise. */
async function turning(...names: string[]): Promise<number[]> {
  // In 0.1 seconds a gear turns by 0.4 of a tooth, with 12 teeth by 12 degrees, so rounding hides
  // only tiny differences.
  const before = names.map((name) => gear(name).angle);
  await play.run(0.1);
  return names.map((name, index) => Math.sign(Math.round(gear(name).angle - before[index])));
}

describe('a chain of gears', () => {
  it('stands still until it is closed; then each gear turns against the one before', async () => {
    await put('2gear', 3);
    await put('3gear', 2);
    expect(await turning('driving', '3gear', '2gear', 'driven')).toEqual([-1, 0, 0, 0]);
    await put('0gear', 1);
    // The last gear sets off the whole row through `whirlGear`; the win doesn't stop it, as the
    // fade begins a second later.
    expect(await turning('driving', '0gear', '3gear', '2gear', 'driven')).toEqual([-1, 1, -1, 1, -1]);
    expect(rules.isWin).toBe(true);
  });

  it('stops behind a gear that is lifted', async () => {
    await put('0gear', 1);
    await put('3gear', 2);
    expect(await turning('0gear', '3gear')).toEqual([1, -1]);
    await play.perform([drag('0gear', { x: 0, y: -400 })]);
    expect(await turning('0gear', '3gear')).toEqual([0, 0]);
    // `slice` leaves out the driving gear at index 0. A gear that stops for want of a driver keeps
    // its axle.
    expect(rules.pairNode.slice(1)).toEqual([null, gear('3gear')]);
  });

  it.each([
    ['too large for its place', '2gear', { on: '2slot' }],
    ['beside every axle', '3gear', { x: 0, y: 100 }],
  ])('lets a gear fly home that is dropped %s', async (_, name, place) => {
    await put('0gear', 1);
    const home = gear(name).position;
    await play.perform([drag(name, place)]);
    await play.run(0.35);
    expect(gear(name).position).toEqual(home);
    expect(rules.pairNode[2]).toBeFalsy();
  });

  it('takes a gear also while a second finger is down', async () => {
    const { hands } = play;
    await play.perform([
      () => hands.down('0gear'),
      () => hands.move('1slot'),
      () => hands.down('3gear', 1),
      () => hands.up(),
    ]);
    await play.run(0.5);
    expect(rules.pairNode[1]).toBe(gear('0gear'));
  });
});

it('a large gear that is held a little beside its axle finds it all the same', async () => {
  play = await playLevel('-152');
  await play.perform([drag('2gear', { on: '3slot', x: -40, y: 20 })]);
  await play.run(0.4);
  expect(gear('2gear').position).toEqual(gear('3slot').position);
});

it.each([
  ['a gear that is too small for its place', '-149', ['1gear', '0gear'], [2, 1]],
  ['an empty axle, with a large gear below it', '-152', ['1gear', '0gear', '2gear'], [1, 2, 3]],
])('no motion leaps over a gap: %s', async (_, id, gears, slots) => {
  play = await playLevel(id);
  for (const [index, name] of gears.entries()) await put(name, slots[index]);
  // `whirlGear` tries neighbours by slot, but `judgeDrive` also wants them to touch, so the chain
  // breaks here.
  expect(await turning('driven')).toEqual([0]);
});
