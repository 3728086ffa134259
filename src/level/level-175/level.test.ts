/*
 * Plays the code panel through its keys and reads the digits back from the labels of its places.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Label, tap } from '../../engine';

it('takes three digits, and clears a wrong code after its mark', async () => {
  const play = await playLevel('-175');
  const entered = () =>
    play.hands
      .find('digits')
      .children.map((place) => place.child(0)!.get(Label).string)
      .join('');
  await play.perform(['9', '5', '3', '1'].map((digit) => tap(`keys/${digit}`)));
  // The fourth digit was dropped.
  expect(entered()).toBe('953');
  await play.perform([tap('reset'), tap('keys/9'), tap('confirm')]);
  // The wrong code stays readable while it is marked, and is gone 0.8 seconds later.
  expect(entered()).toBe('9');
  await play.run(0.8);
  expect(entered()).toBe('');
  expect(play.happened('game_success1')).toBe(false);
});
