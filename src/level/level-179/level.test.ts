import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';

it('lets the culprit be chosen through the glass that rests on him, but nobody else', async () => {
  const play = await playLevel('-179');
  await play.run(0.1);
  const look = (at: string) => [drag('glass/lens', at), wait(0.5)];
  await play.perform([...look('drug'), ...look('badStomach')]);
  expect(play.hands.find('glass').distanceTo(play.hands.find('badStomach'))).toBeLessThan(1);
  await play.perform([tap('green'), wait(1)]);
  expect(play.happened('game_success1')).toBe(false);
  await play.perform([tap({ on: 'eater' }), wait(1)]);
  expect(play.happened('game_success1')).toBe(true);
});
