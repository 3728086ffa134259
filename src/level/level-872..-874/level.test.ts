/*
 * Plays level -872 with the moves of answer.ts and checks two rules: the counter waits for the
 * last hair of a face, and a lost level ignores further taps.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Label, tap } from '../../engine';
import answer from './answer';

const {
  solve: [pluckOne],
  tempting: hurry,
} = answer('-872');

it('counts a face when all is plucked, and not before', async () => {
  const play = await playLevel('-872');
  const counter = () => play.root.find('counter/labGameInfo')!.get(Label).string;
  // The first face has eight hairs, so seven plucks leave one. The 0.6 seconds after them outlast
  // the 0.25 that check() waits before the counter goes up.
  await play.perform(Array.from({ length: 7 }, () => pluckOne));
  await play.run(0.6);
  expect(counter()).toBe('0/3');
  await play.perform([pluckOne]);
  await play.run(0.6);
  expect(counter()).toBe('1/3');
});

it('is lost when the hand reaches the face, and takes no further shot', async () => {
  const play = await playLevel('-872');
  await play.perform(hurry);
  await play.run(3);
  expect(play.happened('level-lost')).toBe(true);
  const place = play.hands.find('hand').position;
  await play.perform([tap({ x: 0, y: -300 })]);
  await play.run(1);
  expect(play.hands.find('hand').position).toEqual(place);
});
