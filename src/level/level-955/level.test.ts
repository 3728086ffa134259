/*
 * Plays the level with three kinds of touch and counts the tines that are busy right afterwards. A
 * tine stays busy for only 0.35 seconds, so the count has to follow the move at once.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap } from '../../engine';
import { Level_955 } from './level';

/**
 * Both fingers are down before either moves, and each moves only 10 units, within one zone: -200
 * to -190 lies inside -238 to -170.
 */
const chord: Move = async (hands) => {
  await hands.down({ x: -200, y: -280 }, 1);
  await hands.down({ x: 200, y: -280 }, 2);
  await hands.move({ x: -190, y: -290 }, 1);
  await hands.move({ x: 190, y: -290 }, 2);
};

/**
 * Steps of 200 units skip whole zones, so all nine sound only if the way between two touches
 * counts.
 */
const strum: Move = async (hands) => {
  await hands.down({ x: -300, y: -280 });
  for (const x of [-100, 100, 300]) await hands.move({ x, y: -280 });
};

it.each([
  ['sounds as a whole under a quick thumb', strum, 9],
  ['sounds under two thumbs at once', chord, 2],
  ['is silent under a mere tap', tap({ x: 200, y: -280 }), 0],
])('%s', async (_, move, notes) => {
  const play = await playLevel('-955');
  await play.run(0.1);
  await play.perform([move]);
  const { btnStatus } = play.root.getComponentsInChildren(Level_955)[0];
  expect(btnStatus.filter((isBusy) => isBusy)).toHaveLength(notes);
});
