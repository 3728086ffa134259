/*
 * Taps the print, waits out the 0.4 seconds in which its circle is drawn, then accuses B, which
 * must not win without the boots.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Sprite, tap, wait } from '../../engine';

it('the print in the snow is circled, and proves nothing by itself', async () => {
  const play = await playLevel('-207');
  await play.perform([tap('print'), wait(0.6)]);
  expect(play.hands.find('redcircle').get(Sprite).fillRange).toBe(1);
  await play.perform([tap('B'), wait(2)]);
  expect(play.happened('game_success1')).toBe(false);
});
