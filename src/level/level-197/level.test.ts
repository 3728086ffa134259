/*
 * Plays level 197 with simulated hands and checks its emojis, her heartbeat and the sounds. Each
 * test gets a freshly loaded level.
 */
import { beforeEach, expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { audio } from '../../engine';
import { Level_197 } from './level';

let play: Play;
let rules: Level_197;
let heard: string[];

beforeEach(async () => {
  audio.clear();
  play = await playLevel('-197');
  rules = play.root.get(Level_197);
  heard = [];
  // Watched only after loading, so the beating that `start` sets off isn't in the list.
  audio.watch(({ sound }) => heard.push(sound.name));
});

const shown = () => rules.emojis.map(({ active }) => active);
const walk = (way: number) =>
  play.perform([async (hands) => hands.move({ ...hands.root.toLocal(hands.at('she')), x: way })]);

it('before the wrong one her heart stands still, and both are heard as one', async () => {
  const { x, y } = play.hands.root.toLocal(play.hands.at('she'));
  await play.perform([async (hands) => hands.down({ x, y })]);
  // She is stopped at -60, whatever is left of the 200.
  await walk(x - 200);
  expect([rules.roles[1].x, rules.heart.speeds.heart]).toEqual([-60, 0]);
  expect(shown()).toEqual([true, true, false, false]);
  expect(heard).toEqual(['pop']);
  // The finger comes back by 65, so she stands at 5: off the left end, and her heart beats again.
  await walk(x - 135);
  expect(shown()).toEqual([false, false, false, false]);
  expect(rules.heart.speeds.heart).toBeGreaterThan(0);
});

it('her heart is heard no longer than the level lives', async () => {
  // The one sound is the looped beating, which `onDestroy` has to stop.
  expect(audio.count).toBe(1);
  play.root.destroy();
  await play.run(0.1);
  expect(audio.count).toBe(0);
});
