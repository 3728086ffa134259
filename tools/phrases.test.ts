/*
 * Checks where bars fall in Japanese and Chinese: closing marks stay before a bar, opening quotes
 * go behind it.
 */
import { expect, test } from 'vitest';
import { phrased } from './phrases';

test.each([
  ['ja', '一人でできるよ！', '一人で|できるよ！'],
  ['ja', '時が教えてくれる。ニセのお姫さまは誰？', '時が|教えてくれる。|ニセの|お姫さまは|誰？'],
  ['ja', 'しっぽをのぞいて、くすぐって。', 'しっぽを|のぞいて、|くすぐって。'],
  ['zh', '饿得都结蜘蛛网了。', '饿得|都|结蜘蛛网了。'],
  ['zh', '他说：“走！”', '他|说：|“走！”'],
] as const)('%s: %s', (language, text, phrases) => {
  expect(phrased(text, language)).toBe(phrases);
});
