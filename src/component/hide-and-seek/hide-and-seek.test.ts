import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { touch } from '../../engine';
import { HideAndSeek } from './hide-and-seek';

// The bush is before the mouse after 2.75 s of running, the glass after 4.25 s; the light is out from 5 to 5.5 s.
it.each([
  ['behind a bush the mouse isn’t seen', 2.7, 'run goes on'],
  ['behind a glass it is, and tries again', 4.25, 'new run'],
])('%s', async (_, stopsAfter, result) => {
  const play = await playLevel('-234');
  const game = play.hands.find('playArea').get(HideAndSeek);
  await play.run(stopsAfter);
  const down = play.hands.down('playArea');
  await play.run(5.3 - stopsAfter);
  await down;
  expect(game.isGame).toBe(result === 'run goes on');
  await play.run(1);
  // The finger is still down: an old run waits for it, a new one doesn't.
  expect([game.isGame, game.isTouch]).toEqual([true, result === 'run goes on']);
  expect(game.scrollTime < 1).toBe(result === 'new run');
});

it.each([0.1, 0.5])(
  'a thumb that takes hold of the phone %s s before or after the finger lets nobody run',
  async (pause) => {
    const play = await playLevel('-234');
    const game = play.hands.find('playArea').get(HideAndSeek);
    const thumb = { x: 735, y: 500 };
    touch.input('start', 1, thumb);
    await play.run(pause);
    touch.input('start', 0, { x: 300, y: 500 });
    await play.run(pause);
    expect(game.isTouch).toBe(true);
    const slipped = { x: 705, y: 500 };
    for (const [kind, place] of [
      ['end', thumb],
      ['start', thumb],
      ['move', slipped],
      ['end', slipped],
    ] as const) {
      touch.input(kind, 1, place);
      await play.run(pause);
      expect(game.isTouch).toBe(true);
    }
  },
);
