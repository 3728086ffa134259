/*
 * Plays whole levels to check what must hold around a right or wrong answer: the won flag keeps
 * later taps from counting as mistakes, a reset leaves it cleared for the next level, and marks
 * keep clear of the lower bar and the question.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { levelBars } from '../../config';
import { drag, engine, Sprite, tap } from '../../engine';
import { answerOf } from '../../level/rooms';
import { wrongMark } from '../../look';
import { OddOneOut } from '../odd-one-out';
import { isLevelWon } from '.';

test('once the right answer is given, a further tap is no mistake and loses nothing', async () => {
  const play = await playLevel('-656');
  await play.run(0.5);
  const { m1, tureIndex } = play.root.get(OddOneOut);
  // The modulo wraps past the last card: with index 5 of 6, the other one is (5 + 1) % 6 = 0.
  const [right, other] = [0, 1].map((on) => m1.children[(tureIndex + on) % m1.children.length]);
  await play.perform([tap(right), tap(other)]);
  await play.run(4);
  expect(play.sounds).not.toContain('wrong');
  expect(['level-lost', 'game_success1'].map((name) => play.happened(name))).toEqual([false, true]);
});

test('a level that is left while its win plays itself out leaves the next one unsolved', async () => {
  // Each pause leaves the win at another stage; a step still pending after the reset would set the
  // won flag again.
  for (const seconds of [1.5, 2, 2.5, 3, 3.5]) {
    const play = await playLevel('-574');
    await play.perform((await answerOf('-574')).solve);
    await play.run(seconds);
    play.root.destroy();
    engine.reset();
    await play.run(0.5);
    expect(isLevelWon(), `left after ${seconds} s`).toBe(false);
  }
});

test('a right mark that belongs behind the lower bar stands above it', async () => {
  const play = await playLevel('271');
  await play.run(0.5);
  await play.perform((await answerOf('271')).solve);
  await play.run(3);
  const { y, height } = play.hands.find('imgRight').ownBox();
  // Below its tip there is some empty room.
  expect(y + 0.1 * height).toBeGreaterThan(levelBars.bottom);
});

test.each([
  ['-880', 'board'],
  ['1246', 'banana'],
])(
  'the wrong mark for what is let go over the question of level %s leaves it readable',
  async (id, thing) => {
    const play = await playLevel(id);
    await play.run(0.5);
    const question = play.hands.find('lblTitle');
    const marks = () =>
      play.root.children.filter((node) => node.active && node.getComponent(Sprite)?.frame === wrongMark);
    await play.perform([drag(thing, { x: play.hands.find(thing).x, y: question.y })]);
    // The mark may come some time after the drop, so this looks every 0.05 s, for at most one
    // second.
    for (let tries = 0; marks().length === 0 && tries < 20; tries++) await play.run(0.05);
    // Comparing with a list of one also demands that exactly one wrong mark is showing.
    expect(marks().map(({ y }) => Math.abs(y - question.y) > 75)).toEqual([true]);
  },
);
