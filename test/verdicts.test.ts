/*
 * Taps one thing in a level for each row, and compares whether the sound `wrong` was played with
 * what the row expects.
 */
import { expect, it } from 'vitest';
import { drag, type Move, tap, wait } from '../src/engine';
import { playLevel } from './play';

/**
 * Brings level -582 into the state in which its last row taps: there `last` is no wrong answer.
 */
const revealed = [drag('last', { on: 'last', x: 170 }), wait(0.2)];

// Who is asked who, which or where answers by a tap, as soon as the picture has shown the answer.
it.each<[id: string, thing: string, isWrong: boolean, when: string, before?: readonly Move[]]>([
  ['-561', 'heavy', true, 'at first'],
  ['-561', 'first', true, 'once it has come out', [tap('sow'), wait(0.5)]],
  ['-582', '0', true, 'at first'],
  ['-582', 'last', false, 'once all see who is behind him', revealed],
  ['1155', 'book1', false, 'at first'],
  ['1155', 'teacher', true, 'at first'],
  ['1012', 'pistol', true, 'at first'],
  ['1012', 'gentleman', true, 'at first'],
  ['-219', 'mountain', true, 'at first'],
  ['-392', 'rightBeard', false, 'at first'],
  ['271', 'dish', true, 'at first'],
  ['271', 'cushion', false, 'at first'],
])('in level %s a tap on "%s" is marked as wrong: %s, %s', async (id, thing, isWrong, _, before = []) => {
  // The fourth value of a row only completes the title of the test, so it isn't used here.
  const play = await playLevel(id);
  await play.run(0.5);
  await play.perform(before);
  await play.perform([tap(thing), wait(1)]);
  expect(play.sounds.includes('wrong')).toBe(isWrong);
  // Holds for right answers as well: one such tap doesn't yet win the level.
  expect(play.happened('level-won')).toBe(false);
});
