/*
 * Plays level -709 through its number pad and checks what the label holds after typing, confirming
 * and clearing.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Label, tap } from '../../engine';

it.each([
  ['without its leading zeros', '0030', '30', true],
  ['too long', '300', '0', false],
])('an answer %s', async (_name, typed, shown, isRight) => {
  const play = await playLevel('-709');
  await play.perform([...typed].map((digit) => tap(digit)));
  await play.perform([tap('ok')]);
  await play.run(1);
  expect(play.hands.find('count').get(Label).string).toBe(shown);
  expect(play.happened('game_success1')).toBe(isRight);
});

it('takes no more than ten digits, and goes back to zero', async () => {
  const play = await playLevel('-709');
  const text = () => play.hands.find('count').get(Label).string;
  // 100000000 is not above LONGEST, so it still takes a tenth digit; 1000000000 is above it, and
  // further zeros are dropped.
  await play.perform([tap('1'), tap('0', 11)]);
  expect(text()).toBe('1000000000');
  await play.perform([tap('clear')]);
  expect(text()).toBe('0');
});
