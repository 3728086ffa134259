/*
 * Plays level 13 through simulated hands. One group checks that the question closes up around its
 * words in six languages, the other how near to the sign the words must be let go.
 */
import { afterEach, expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';
import { Language, type LanguageCode } from '../../language';

afterEach(() => {
  // The language belongs to one shared instance, so without this the last one set would leak into
  // the next test.
  Language.instance.lan = 'zh';
});

it.each<LanguageCode>(['zh', 'en', 'tw', 'ja', 'ko', 'de'])(
  'in %s, the words fill their gap in the question',
  async (language) => {
    // Must come before the level is played, because onLoad places the words and measures the gap
    // once.
    Language.instance.lan = language;
    const { hands } = await playLevel('13');
    const [gap, words] = [hands.find('gap'), hands.find('words')];
    expect(gap.width).toBe(words.children[0].width);
    expect(gap.worldPosition.x).toBeCloseTo(words.worldPosition.x);
    const { x, width } = gap.parent!;
    // Half the width plus the shift off the middle is how far the question reaches to one side.
    expect(Math.abs(x) + width / 2).toBeLessThan(375);
  },
);

/**
 * The finger is never lifted, so the words lie on the ring but don't count yet.
 */
const hold: Move = async (hands) => {
  await hands.down('words');
  await hands.move('ring');
  await hands.wait(1);
};

// The limit is 170 from the middle of the ring, across and up alike: 169 is inside, 171 outside.
it.each<[string, Move, boolean]>([
  ['just on the sign', drag('words', { on: 'ring', x: 169, y: -169 }), true],
  ['just beside it', drag('words', { on: 'ring', x: 171 }), false],
  ['still held', hold, false],
])('the words %s', async (_, move, isRight) => {
  const play = await playLevel('13');
  await play.perform([move]);
  await play.run(0.5);
  expect(play.happened('game_success1')).toBe(isRight);
});
