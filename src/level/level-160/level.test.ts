import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { distance, drag, stroke, wait } from '../../engine';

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

it('an eye in a wrong socket rolls back when the right one comes', async () => {
  const play = await playLevel('-160');
  const [stray, right] = ['eye1', 'eye2'].map((name) => play.hands.find(name));
  const { position } = stray;
  await play.perform([drag('eye1', 'socket2'), wait(0.5)]);
  expect(stray.distanceTo(play.hands.find('socket2'))).toBeLessThan(10);
  await play.perform([drag('eye2', 'socket2'), wait(1)]);
  expect(right.distanceTo(play.hands.find('socket2'))).toBeCloseTo(0);
  expect(distance(stray.position, position)).toBeCloseTo(0);
});
