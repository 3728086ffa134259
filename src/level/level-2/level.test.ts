/*
 * Plays the level and calls its rules directly with made-up ratios, so no real rubbing is needed
 * to get just below the winning share of 0.8 and then reach it.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import type { Component, Node } from '../../engine';

it('rubbing on after the sea has parted adds strips, which run off like the others, and wins but once', async () => {
  const play = await playLevel('-2');
  const rules = play.root.components.find((each) => 'seaList' in each) as Component & {
    seaList: Node[];
    onDaubCallBack(point: { x: number; y: number }, ratio: number): void;
  };
  rules.onDaubCallBack({ x: 0, y: 0 }, 0.79);
  await play.run(0.5);
  const heights = rules.seaList.map(({ worldPosition }) => worldPosition.y);
  for (let count = 0; count < 50; count++) rules.onDaubCallBack({ x: 0, y: 0 }, 0.8);
  // One strip from before and 50 new ones make 51; the oldest 11 were destroyed to keep to 40.
  expect(rules.seaList.length).toBe(40);
  await play.run(4.5);
  for (const strip of rules.seaList) expect(strip.worldPosition.y).toBeCloseTo(heights[0] - 1000);
  // Half a second had passed before the winning call, so it is taken off each time.
  expect(play.log.map(({ name, time }) => [name, Math.round((time - 0.5) * 10) / 10])).toEqual([
    ['level-won', 0],
    ['game_success1', 1.4],
    ['game_success2', 3.7],
  ]);
});
