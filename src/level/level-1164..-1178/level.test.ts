/*
 * Plays level -1164 with simulated touches and checks the maze rules from outside. One test
 * follows the drawing of a path, the other the walk after it: first to the wrong thing, then to
 * the right one.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { TiledmapMaze, wayTo } from '../../component/maze';
import type { Point } from '../../engine';

/**
 * Each test opens its own game, so no path or walk is carried over.
 */
const opened = async () => {
  const play = await playLevel('-1164');
  const rules = play.hands.find('tmMgr').get(TiledmapMaze);
  const player = play.hands.find('player');
  /** Moves one finger over places that are given from where the player stood at first, in units. */
  const start = player.worldPosition;
  // Places are sent one at a time and in order, so the finger jumps between them without points on
  // the way.
  const move = async (...ways: Point[]) => {
    for (const { x, y } of ways)
      await play.perform([(hands) => hands.move(hands.root.toLocal({ x: start.x + x, y: start.y + y }))]);
  };
  const take = () => play.perform([(hands) => hands.down('player')]);
  return { play, rules, player, start, move, take };
};

test('a path never goes through a wall, and goes on only near its end', async () => {
  const { rules, take, move } = await opened();
  await take();
  await move({ x: 0, y: 10 });
  // The length after this short move is the yardstick: jumps across the wall must leave it
  // unchanged.
  const { length } = rules.drawPoints;
  // On the other side of the wall to the left.
  await move({ x: -70, y: 0 }, { x: -136, y: 0 });
  expect(rules.drawPoints).toHaveLength(length);
  // A place far from the path's end sets the ban; coming back near the end lifts it and the path
  // grows again.
  await move({ x: -70, y: 0 }, { x: 0, y: 260 });
  expect([rules.isBan, rules.drawPoints.length]).toEqual([true, length]);
  await move({ x: 0, y: 100 });
  expect(rules.isBan).toBe(false);
  expect(rules.drawPoints.length).toBeGreaterThan(length);
});

test('a walk in vain picks up what lies there, ignores touches, and ends where it began', async () => {
  const { play, rules, player, start, take } = await opened();
  const { nodeDisturbance } = rules;
  await play.perform([wayTo('disturbance')]);
  await take();
  expect(rules.drawPoints.length).toBeGreaterThan(1);
  let picked = false;
  // At most 600 steps of 1/60, thus 10 seconds of play, so a walk that never ends fails the test
  // instead of hanging it.
  for (let step = 0; step < 600 && rules.isTween; step++) {
    await play.run(1 / 60);
    // Must be remembered while walking, since the thing is active again at the end.
    picked ||= !nodeDisturbance.active;
  }
  expect([picked, nodeDisturbance.active, rules.isTween]).toEqual([true, true, false]);
  expect(player.worldPosition).toEqual(start);
  // The second way shows that a walk in vain leaves the level winnable.
  await play.perform([wayTo('target')]);
  await play.run(8);
  expect(play.happened('game_success1')).toBe(true);
});
