/*
 * Judges strokes in two ways: by handing shares straight to the layers' hooks, which gives exact
 * numbers at the limits, and by real rubs and taps on the picture. Both work on the shared `play`,
 * which each test sets by opening a level; `againWith` goes on in the level that is already open.
 */
import { expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { rub, Scratch, type Touch, tap } from '../../engine';
import type { Tessivo3_Daub } from './daub';
import type { OneStroke } from './one-stroke';

type Rules = OneStroke & Record<'d1' | 'd2' | 'd3', Tessivo3_Daub>;

const release = { startLocation: { x: 100, y: 300 }, location: { x: 300, y: 300 } } as Touch;

let play: Play;

/** One stroke that has rubbed these shares of the layers away. */
async function strokeOf(level: string, shares: Partial<Record<'d1' | 'd2' | 'd3', number>>) {
  play = await playLevel(level);
  return againWith(shares);
}

async function againWith(shares: Partial<Record<'d1' | 'd2' | 'd3', number>>) {
  // `in` also finds the `isEnd` accessor that the rules inherit from `OneStroke`.
  const rules = play.root.components.find((each) => 'isEnd' in each) as Rules;
  const layers = Object.entries(shares).map(([name, share]) => [rules[name as 'd1'], share] as const);
  // All shares go in before the first release, because a release judges them as they stand: d3 at
  // 0.21 would otherwise still count as 0.
  for (const [layer, share] of layers) layer.onDaubCallBack(release.location, share);
  for (const [layer] of layers) layer.onTouchEndCallBack(release);
  await play.run(4);
  return play.happened('game_success1');
}

it.each([
  ['-690', { d1: 0.8, d3: 0.2 }, true],
  ['-690', { d1: 0.8, d3: 0.21 }, false],
  ['-690', { d1: 0.79, d3: 0 }, false],
  ['-691', { d1: 0.81, d2: 1, d3: 0.29 }, true],
  ['-691', { d1: 0.8, d2: 0, d3: 0 }, false],
  ['-691', { d1: 1, d2: 0, d3: 0.3 }, false],
])('level %s is won with %o: %s', async (level, shares, isWon) => {
  expect(await strokeOf(level, shares)).toBe(isWon);
});

it('strokes do not add up: a release that was not enough brings all back', async () => {
  expect(await strokeOf('-690', { d1: 0.7, d3: 0 })).toBe(false);
  expect(await againWith({ d3: 0 })).toBe(false);
  // 0.9 wins by itself, since a lost release leaves the level open.
  expect(await againWith({ d1: 0.9, d3: 0 })).toBe(true);
});

it('a stroke that was not enough is marked where it ended, and so is a tap', async () => {
  await strokeOf('-690', { d1: 0.7, d3: 0 });
  expect(play.sounds).toContain('wrong');
  play = await playLevel('-699');
  await play.perform([tap('switch-layer')]);
  expect(play.sounds).toContain('wrong');
});

it('wind that is rubbed away comes back, and she says so', async () => {
  play = await playLevel('-699');
  await play.perform([rub('wind-layer')]);
  await play.run(0.5);
  expect(play.hands.find('complaint').active).toBe(true);
});

it('what is left after the win stays as it is', async () => {
  play = await playLevel('-691');
  await play.perform([rub('puddle-layer')]);
  await play.run(2);
  const cloud = play.hands.find('cloud-layer').get(Scratch);
  // Read after the win, which disables the judged layers; a layer that isn't running leaves its
  // rub before it dabs.
  const before = cloud.share;
  await play.perform([rub('cloud-layer')]);
  expect(cloud.share).toBe(before);
});
