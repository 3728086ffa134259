/*
 * Plays the level with a single zigzag stroke and expects the win. Every second row is reversed,
 * so the razor goes left at y -35, right at -109 and left again at -183.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Point, stroke } from '../../engine';

it('is won when both legs are bare down to the bows', async () => {
  const play = await playLevel('-216');
  const rows = [0, 1, 2].flatMap((row): Point[] => {
    const y = -35 - row * 74;
    const ends = [
      { x: 115, y },
      { x: -235, y },
    ];
    return row % 2 ? ends.reverse() : ends;
  });
  await play.perform([stroke(['razor', { x: 245, y: -35 }, ...rows], 3.5)]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});
