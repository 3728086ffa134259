import { readdirSync, readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';

const MODULE = 'letters:first';
const FONT = '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2';
const LATIN = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 0x20 + index));

/**
 * `letters:first` holds the house font cut to Latin letters and to the Chinese characters of some places:
 * those of the first screens, which then show their texts without waiting for the whole font.
 */
export function firstLetters(places: readonly string[]): Plugin {
  let isTest = false;
  return {
    name: 'first-letters',
    enforce: 'pre',
    configResolved(config) {
      isTest = config.mode === 'test';
    },
    resolveId: (source) => (source === MODULE ? `\0${MODULE}` : null),
    // Every browser that can run the game reads WOFF2.
    transform(code, id) {
      if (/@fontsource.*\.css$/.test(id))
        return code.replaceAll(/, url\([^)]*\.woff\) format\('woff'\)/g, '');
    },
    async load(id) {
      if (id !== `\0${MODULE}`) return null;
      if (isTest) return `export const characters = '', font = '';`;
      const characters = [...new Set(LATIN + places.map(chineseIn).join(''))].sort().join('');
      const whole = readFileSync(createRequire(import.meta.url).resolve(FONT));
      const cut = await subsetFont(whole, characters, { targetFormat: 'woff2' });
      const font = `data:font/woff2;base64,${cut.toString('base64')}`;
      return `export const characters = ${JSON.stringify(characters)}, font = ${JSON.stringify(font)};`;
    },
  };
}

/** Texts in languages that have fonts of their own. */
const OTHERS = /\b(tw|ja|ko|de):\s*(['"`])(\\.|(?!\2).)*\2/gs;

/** The signs of all Chinese texts in a file, or in the files of a folder. */
function chineseIn(path: string): string {
  if (statSync(path).isDirectory())
    return readdirSync(path)
      .map((name) => chineseIn(join(path, name)))
      .join('');
  if (!path.endsWith('.ts')) return '';
  const texts = readFileSync(path, 'utf8').replace(OTHERS, '');
  return (texts.match(/[\u2010-\u2030\u3000-\u303f\u4e00-\u9fff\uff01-\uff5e]/g) ?? []).join('');
}
