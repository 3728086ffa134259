/*
 * Plays the phone level with simulated fingers and checks its code entry, its carrying and its
 * opening. Each test starts a level of its own, so no entry or position is left over from another.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, Label, tap, wait } from '../../engine';

const TOP = { on: 'handset', x: 0, y: 205 };

it('takes four digits, and refuses them all half a second later', async () => {
  const play = await playLevel('-142');
  // An empty place has an empty string, so a cleared code reads as ''.
  const shown = () =>
    play.hands
      .find('digits')
      .children.map((place) => place.child(0)!.get(Label).string)
      .join('');
  await play.perform([...'12345'].map((digit) => tap(`keys/${digit}`)));
  // The fifth digit would make the entry longer than four, so it is dropped.
  expect(shown()).toBe('1234');
  // The half second runs from the fourth digit, so the fifth tap has already used up some of it.
  await play.run(0.3);
  expect(shown()).toBe('');
  expect(play.hands.find('wrong').active).toBe(true);
});

it('refuses no code any more once the face has opened the phone', async () => {
  const play = await playLevel('-142');
  await play.perform([
    ...[...'1234'].map((digit) => tap(`keys/${digit}`)),
    drag(TOP, { on: 'handset', x: 200, y: 205 }, 0.2),
    wait(1),
  ]);
  expect(play.hands.find('photo').scale).toBe(1);
  // The refusal was scheduled with the fourth digit and still comes, but it does nothing once the
  // level is won.
  expect(play.hands.find('wrong').active).toBe(false);
});

it('can be carried by its keys, which then press nothing', async () => {
  const play = await playLevel('-142');
  const phone = play.hands.find('handset');
  await play.perform([drag('keys/5', { on: 'keys/5', x: 60 })]);
  // From -130 the phone follows the finger by 60.
  expect(Math.round(phone.x)).toBe(-70);
  // 60 is more than the 30 that a press allows, so no digit was entered and the first line still
  // waits.
  expect(play.hands.find('marker0').active).toBe(true);
});

it.each([
  ['by its top', 205],
  ['by its middle', 0],
  ['by its lower edge', -270],
])('opens when a quick hand takes it %s to his face', async (_, y) => {
  const play = await playLevel('-142');
  // In 0.05 seconds the way comes in a few big steps. A step beyond the end is shortened, not
  // dropped, so the phone still arrives.
  await play.perform([drag({ on: 'handset', y }, 'head', 0.05)]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
});

it('doesn’t slide along its upper end', async () => {
  const play = await playLevel('-142');
  await play.perform([drag(TOP, { on: 'handset', x: 200, y: 405 })]);
  // From -52 there are 87 left up to 35, which is 0.435 of the way of 200. Sideways the same share
  // counts: -130 + 87 = -43.
  expect(play.hands.find('handset').y).toBeCloseTo(35);
  expect(play.hands.find('handset').x).toBeLessThan(-37);
});
