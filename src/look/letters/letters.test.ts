/*
 * Collects the texts from all `words.ts` modules and looks up each sign in the font of its
 * language, then in the Latin one. What neither has is reported with its file and language.
 */
import { expect, test } from 'vitest';
import { widthsOf } from '../../../tools/fonts.mjs';
import type { Text } from '../../language/text';

const latin = widthsOf('fredoka', 600);
const fonts = {
  zh: widthsOf('zcool-kuaile'),
  en: latin,
  tw: widthsOf('huninn'),
  ja: widthsOf('mochiy-pop-one'),
  ko: widthsOf('jua'),
  de: latin,
};
/** These come from the device. */
const PICTURE = /\s|\p{Extended_Pictographic}|\p{Emoji_Component}/u;

const files = import.meta.glob<Record<string, unknown>>('/src/**/words.ts', { eager: true });

/**
 * Goes down through objects and arrays. A value with both `zh` and `en` counts as a text and is
 * not searched further.
 */
function textsIn(value: unknown): Text[] {
  if (typeof value !== 'object' || value === null) return [];
  return 'zh' in value && 'en' in value ? [value as Text] : Object.values(value).flatMap(textsIn);
}

test('every text has all its letters in the font of its language, or in the Latin one', () => {
  const lacking = Object.entries(files).flatMap(([file, content]) =>
    textsIn({ ...content }).flatMap((text) =>
      Object.entries(fonts).flatMap(([language, font]) => {
        // A language without a wording counts as empty and passes.
        const shown = text[language as keyof Text] ?? '';
        const lost = [...shown].filter((sign) => !font.has(sign) && !latin.has(sign) && !PICTURE.test(sign));
        return lost.length > 0 ? [`${file}, ${language}: "${lost.join('')}" in "${shown}"`] : [];
      }),
    ),
  );
  expect(lacking).toEqual([]);
});
