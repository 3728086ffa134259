/*
 * Plays level 574 with simulated hands: punches from afar and from near, walking up and away,
 * handing over the gamepad, and input during a knock-out. Each case opens a fresh level and reads
 * its fields beside the log of what happened.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, hold, type Move, perform, tap, wait } from '../../engine';
import answer from './answer';
import { Level574 } from './level';

const open = async () => {
  const play = await playLevel('574');
  return { play, level: play.root.get(Level574) };
};
/**
 * 0.3 seconds outlast a punch of 0.2; a tap during a punch would be ignored.
 */
const punch = [tap('punch'), wait(0.3)];

it('the third punch that lands costs her the match, and then it can be won', async () => {
  const { play, level } = await open();
  const start = level.woman.position;
  await play.perform([...punch]);
  expect(level.hitNum, 'from afar').toBe(0);
  // At 240 units a second this walks her about 216 units, near enough to hit.
  await play.perform([hold('right', 0.9), ...punch, ...punch]);
  expect(level.hitNum).toBe(2);
  await play.perform([...punch, wait(0.5)]);
  // Her third hit sets off the lion's own punch, which knocks her out; isInit stays true until
  // init() has run.
  expect(level.isInit).toBe(true);
  await play.run(1);
  expect(play.happened('game_quake')).toBe(true);
  expect([level.woman.position, level.hitNum, level.isInit]).toEqual([start, 0, false]);
  await play.perform([(hands) => perform(hands, answer.solve), wait(3)]);
  expect(play.happened('game_success2')).toBe(true);
});

it('who has walked up to the other can walk away again', async () => {
  const { play, level } = await open();
  await play.perform([hold('right', 3)]);
  const near = level.woman.x;
  // hasRoom() keeps her half his width from his middle.
  expect(near).toBeLessThan(level.trabecula.x - 100);
  await play.perform([hold('left', 0.5)]);
  expect(level.woman.x).toBeLessThan(near - 100);
});

it('the gamepad changes hands only where it is dropped on the other', async () => {
  const { play, level } = await open();
  // Neither a tap nor a drop under the ring puts the gamepad on the lion, so control stays with
  // the mouse.
  await play.perform([hold('right', 3), tap('token'), drag('token', { x: 0, y: -450 })]);
  expect(level.controlNum).toBe(1);
  await play.perform([drag('token', 'trabecula')]);
  expect([level.controlNum, level.bagArray[2].parent]).toEqual([2, level.trabecula]);
  // The gamepad is now his child and lies in his zone, so a mere tap gives it back to him.
  await play.perform([tap('token')]);
  expect(level.controlNum).toBe(2);
  await play.perform([drag('token', 'woman')]);
  expect(level.controlNum).toBe(1);
});

it.each<[string, Move[]]>([
  ['goes on punching', Array.from({ length: 14 }, () => [tap('punch'), wait(0.12)]).flat()],
  ['becomes the lion', [...punch, ...punch, ...punch, drag('token', 'trabecula', 0.12), tap('punch')]],
])('whoever %s while the mouse flies off has lost all the same, and once', async (_, moves) => {
  const { play } = await open();
  await play.perform([hold('right', 0.9), ...moves, wait(3)]);
  // While isInit is set, onBtn() returns early, so one knock-out can't be counted twice or turned
  // into a win.
  expect(play.log.filter(({ name }) => name === 'game_quake')).toHaveLength(1);
  expect(play.happened('level-won')).toBe(false);
});
