import { expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { Shaving } from '../../component/shaving';
import { type Point, Scratch, stroke } from '../../engine';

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

const shareOf = ({ root }: Play): number => root.get(Shaving).daubs[0].displayNode!.get(Scratch).share;

it('lets the razor pass by a pompon on its way to the far leg', async () => {
  const play = await playLevel('-216');
  await play.perform([stroke(['razor', { x: -138, y: -110 }, { x: -138, y: -200 }], 1.5)]);
  expect(shareOf(play)).toBeGreaterThan(0.1);
  expect(play.sounds).not.toContain('wrong');
});

it('keeps what is shaved when the razor is laid aside over a pompon', async () => {
  const play = await playLevel('-216');
  const back = [
    { x: 200, y: -120 },
    { x: 200, y: -330 },
    { x: 20, y: -330 },
    { x: 60, y: -500 },
  ];
  await play.perform([stroke(['razor', { x: 245, y: -35 }, ...rows(2), ...back], 3.5)]);
  expect(shareOf(play)).toBeGreaterThan(0.4);
  expect(play.sounds).not.toContain('wrong');
});

it('is won when both legs are bare down to the bows', async () => {
  const play = await playLevel('-216');
  await play.perform([stroke(['razor', { x: 245, y: -35 }, ...rows(3)], 3.5)]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});
