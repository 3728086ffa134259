import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Shaving } from '../../component/shaving';
import { type Point, type Scratch, stroke } from '../../engine';

/** Over both legs, row by row. */
const rows = (count: number): Point[] =>
  Array.from({ length: count }, (_, row) => {
    const y = -35 - row * 74;
    const ends = [
      { x: 115, y },
      { x: -235, y },
    ];
    return row % 2 ? ends.reverse() : ends;
  }).flat();

it('keeps what is shaved when the razor is laid aside over a pompon', async () => {
  const play = await playLevel('-216');
  const back = [
    { x: 200, y: -120 },
    { x: 200, y: -330 },
    { x: 20, y: -330 },
    { x: 60, y: -500 },
  ];
  await play.perform([stroke(['razor', { x: 245, y: -35 }, ...rows(2), ...back], 3.5)]);
  const { displayNode } = play.root.get(Shaving).daubs[0];
  expect((displayNode!.components.find((each) => 'share' in each) as Scratch).share).toBeGreaterThan(0.4);
  expect(play.sounds).not.toContain('wrong');
});

it('is won when both legs are bare down to the bows', async () => {
  const play = await playLevel('-216');
  await play.perform([stroke(['razor', { x: 245, y: -35 }, ...rows(3)], 3.5)]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});
