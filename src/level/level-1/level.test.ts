import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke } from '../../engine';

it.each([
  ['inside the gap', { x: 59.9, y: 50 }, true],
  ['on its edge', { x: 60, y: 50 }, false],
  ['half above it', { x: -28, y: 125 }, true],
  ['half below it', { x: -28, y: -15 }, true],
])('counts a word let go %s: %o', async (_, place, isSolved) => {
  const play = await playLevel('-1');
  const word = play.hands.find('btnMeet');
  await play.perform([stroke([word.position, place])]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isSolved);
});

it('counts a word held by its corner, when the finger brings that to the gap', async () => {
  const play = await playLevel('-1');
  const { x, y } = play.hands.find('btnMeet').position;
  await play.perform([
    stroke([
      { x: x - 20, y: y - 10 },
      { x: 45, y: 7 },
    ]),
  ]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
});
