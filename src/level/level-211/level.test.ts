import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, perform, tap, wait } from '../../engine';
import answer from './answer';

it('whom a bull has hit can leave the road no more', async () => {
  const play = await playLevel('-211');
  while (!play.sounds.includes('wrong')) await play.run(0.1);
  await play.perform([(hands) => perform(hands, answer.solve)]);
  await play.run(4);
  expect(play.log.map(({ name }) => name).filter((name) => name !== 'game_quake')).toEqual(['onRestartBtn']);
});

/** Two bulls can be dodged, from the middle and back. */
const dodge: Move[] = [
  wait(3),
  tap('left'),
  wait(4.5),
  tap('right', 2),
  (hands) => hands.until(() => hands.find('bull2').active),
];

it.each<[string, Move[], boolean]>([
  ['leads off the road when no lane is safe any more', [...dodge, tap('right')], true],
  ['leads nowhere before', [tap('left', 4)], false],
])('a step beyond the last lane %s', async (_, moves, isWon) => {
  const play = await playLevel('-211');
  await play.perform(moves);
  await play.run(1);
  expect(play.happened('level-won')).toBe(isWon);
});
