import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it.each([
  ['another place: the trace there shows through', 1, 80],
  ['its own place', 0, 255],
])('a character lies on %s', async (_, place, opacity) => {
  const play = await playLevel('-231');
  await play.perform([drag({ on: 'character0' }, `place${place}`)]);
  await play.run(0.6);
  expect(play.hands.find('character0').opacity).toBe(opacity);
  expect(play.hands.find(`trace${place}`).opacity > 200).toBe(opacity < 255);
});
