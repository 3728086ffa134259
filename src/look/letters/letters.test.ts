import { expect, test } from 'vitest';
import { widthsOf } from '../../../tools/fonts.mjs';
import type { Text } from '../../language/text';

const house = widthsOf('zcool-kuaile');
const lender = widthsOf('mochiy-pop-one');
const fonts = { zh: house, en: house, tw: widthsOf('huninn'), ja: lender, ko: widthsOf('jua'), de: lender };
/** Signs that may come from another font: Latin ones are borrowed, pictures come from the device. */
const BORROWED = /[\s\u00a0-\u024f\u2010-\u2044]|\p{Extended_Pictographic}|\p{Emoji_Component}/u;

const files = import.meta.glob<Record<string, unknown>>('/src/**/words.ts', { eager: true });

function textsIn(value: unknown): Text[] {
  if (typeof value !== 'object' || value === null) return [];
  return 'zh' in value && 'en' in value ? [value as Text] : Object.values(value).flatMap(textsIn);
}

test('every text has all its letters in the font of its language', () => {
  const lacking = Object.entries(files).flatMap(([file, content]) =>
    textsIn({ ...content }).flatMap((text) =>
      Object.entries(fonts).flatMap(([language, font]) => {
        const shown = text[language as keyof Text] ?? '';
        const lost = [...shown].filter((sign) => !font.has(sign) && !BORROWED.test(sign));
        return lost.length > 0 ? [`${file}, ${language}: "${lost.join('')}" in "${shown}"`] : [];
      }),
    ),
  );
  expect(lacking).toEqual([]);
});
