/*
 * Holds the game's texts against each other across all rooms. The first two tests walk one flat
 * list that pairs a text with its room; the third reads the merged `Language` table and looks its
 * rows up by their Chinese. The tests gather their faults as readable lines and compare them with
 * an empty list, so a failing run shows the offenders together instead of stopping at the first.
 */
import { expect, test } from 'vitest';
import { textsIn } from './tables';
import type { LanguageCode, Text } from './text';
import { everyRoom, wholeTables } from './wholeTables';

const languages: LanguageCode[] = ['zh', 'en', 'tw', 'ja', 'ko', 'de'];
/** Signs that a text of the language never has. */
const foreign: Partial<Record<LanguageCode, RegExp>> = {
  en: /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u,
  ko: /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u,
  de: /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u,
};
/**
 * Sorted, so that a translation may put its values in another order: "%s %d" and "%d %s" both give
 * "%d,%s".
 */
const placesIn = (text: string) => (text.match(/%[ds]/g) ?? []).sort().join();

const texts = [...everyRoom].flatMap(([room, words]) => textsIn(words).map((text) => ({ room, text })));

/** What is wrong with a text by itself. */
const faultsOf = (text: Text): string[] =>
  languages.flatMap((language) => {
    const cell = text[language];
    if (!cell?.trim()) return [`has no ${language}`];
    if (foreign[language]?.test(cell)) return [`is not in the letters of ${language}: "${cell}"`];
    return placesIn(cell) === placesIn(text.zh) ? [] : [`has other "%d" and "%s" in ${language}: "${cell}"`];
  });

test('every text is there in every language, with the same places for values', () => {
  const faults = texts.flatMap(({ room, text }) =>
    faultsOf(text).map((fault) => `src/${room}/words.ts: "${text.zh}" ${fault}`),
  );
  expect(faults).toEqual([]);
});

test('a text that several rooms show reads the same in all of them', () => {
  const first = new Map<string, (typeof texts)[number]>();
  const faults = texts.flatMap(({ room, text }) => {
    // The first room that shows a text sets the measure for the later ones; it is never replaced.
    const known = first.get(text.zh);
    first.set(text.zh, known ?? { room, text });
    const other = known && languages.find((language) => known.text[language] !== text[language]);
    return other
      ? [`"${text.zh}" in ${other}: "${known.text[other]}" in ${known.room}, "${text[other]}" in ${room}`]
      : [];
  });
  expect(faults).toEqual([]);
});

test('no translation is the Chinese key of another text, which would lose its own', () => {
  const rows = [...wholeTables.Language.values()];
  const keys = new Map(rows.map((row) => [row.zh, row]));
  const faults = rows.flatMap((row) =>
    (['en', 'ja'] as const).flatMap((language) => {
      const other = keys.get(row[language]);
      // A hit is harmless if the row has found itself, or if both rows read the same in this
      // language anyway.
      const isLost = other && other !== row && other[language] !== row[language];
      return isLost
        ? [`"${row.zh}" in ${language} is "${row[language]}", which means "${other[language]}"`]
        : [];
    }),
  );
  expect(faults).toEqual([]);
});
