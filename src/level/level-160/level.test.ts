import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, stroke, wait } from '../../engine';

it('each eye counts in either socket of its owner', async () => {
  const play = await playLevel('-160');
  const sockets = [4, 5, 6, 1, 2, 3];
  await play.perform(
    sockets.flatMap((socket, index) => [drag(`eye${index + 1}`, `socket${socket}`), wait(0.6)]),
  );
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
});

it('an eye stays in the socket to which it was carried, also past the other one', async () => {
  const play = await playLevel('-160');
  await play.perform([stroke(['eye1', 'socket4', 'socket1'], 1), wait(0.7)]);
  expect(play.hands.find('eye1').distanceTo(play.hands.find('socket1'))).toBeCloseTo(0);
});
