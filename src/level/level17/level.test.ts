import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap } from '../../engine';

const carry =
  (...places: { x: number; y: number }[]): Move =>
  async (hands) => {
    await hands.down('towel');
    for (const place of places) await hands.move(place);
    await hands.wait(1.5);
  };

it('the towel is right as soon as it lies there, also in the hand', async () => {
  const play = await playLevel('17');
  const { x, y } = play.hands.find('pillow');
  await play.perform([carry({ x: x + 19, y: y - 127 })]);
  expect(play.happened('game_success1')).toBe(true);
});

it('the towel does not leave the table', async () => {
  const play = await playLevel('17');
  await play.perform([carry({ x: 200, y: -560 }, { x: 200, y: -600 })]);
  expect(play.hands.find('towel').y).toBe(-400);
});

it('one wrong mark at a time for each thing', async () => {
  const play = await playLevel('17');
  await play.perform([tap('towel', 3), tap('ring')]);
  await play.run(1);
  expect(play.log.filter(({ name }) => name === 'game_quake')).toHaveLength(2);
});
