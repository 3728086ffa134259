/*
 * Plays the answer of each asked level in Chinese and in Japanese, and expects that no shown text
 * was recorded as cut.
 */
import { expect, it, onTestFinished } from 'vitest';
import { answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { playLevel } from '../play';
import { ShownTexts } from '../shownTexts';

const languages = ['zh', 'ja'] as const;
/**
 * Two levels make four plays, so a failure names level and language.
 */
const plays = askedLevels().flatMap((id) => languages.map((language) => [id, language] as const));

it.each(plays)('no line of level %s ends within a word (%s)', async (id, language) => {
  const texts = new ShownTexts(language);
  onTestFinished(() => texts.end());
  const play = await playLevel(id);
  await play.run(0.5);
  await play.perform((await answerOf(id)).solve);
  await play.run(4);
  expect(texts.cut).toEqual([]);
});
