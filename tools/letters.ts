import { readdirSync, readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';

const LATIN = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 0x20 + index));

/** The whole fonts, and which texts of a file are written in them. */
const FONTS: Record<string, { file: string; textsIn(code: string): string }> = {
  'letters:chinese': {
    file: '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
    textsIn: (code) => code.replace(cells('tw|ja|ko|de'), ''),
  },
  'letters:japanese': {
    file: '@fontsource/mochiy-pop-one/files/mochiy-pop-one-japanese-400-normal.woff2',
    textsIn: (code) => (code.match(cells('ja')) ?? []).join(''),
  },
};

/** Finds the texts in some languages. */
const cells = (languages: string) => new RegExp(`\\b(${languages}):\\s*(['"\`])(\\\\.|(?!\\2).)*\\2`, 'gs');

/**
 * These modules hold a font cut to Latin letters and to the signs in some places: those of the first screens,
 * which then show their texts without waiting for many pieces of the whole font.
 */
export function firstLetters(places: readonly string[]): Plugin {
  let isTest = false;
  return {
    name: 'first-letters',
    enforce: 'pre',
    configResolved(config) {
      isTest = config.mode === 'test';
    },
    resolveId: (source) => (source in FONTS ? `\0${source}` : null),
    // Every browser that can run the game reads WOFF2.
    transform(code, id) {
      if (/@fontsource.*\.css$/.test(id))
        return code.replaceAll(/, url\([^)]*\.woff\) format\('woff'\)/g, '');
    },
    async load(id) {
      const wanted = id.startsWith('\0') && FONTS[id.slice(1)];
      if (!wanted) return null;
      if (isTest) return `export const characters = '', font = '';`;
      const texts = places.flatMap(codeIn).map(wanted.textsIn).join('');
      const signs = texts.match(/[\u2010-\u2030\u3000-\u30ff\u4e00-\u9fff\uff01-\uff5e]/g) ?? [];
      const characters = [...new Set([...LATIN, ...signs])].sort().join('');
      const whole = readFileSync(createRequire(import.meta.url).resolve(wanted.file));
      const cut = await subsetFont(whole, characters, { targetFormat: 'woff2' });
      const font = `data:font/woff2;base64,${cut.toString('base64')}`;
      return `export const characters = ${JSON.stringify(characters)}, font = ${JSON.stringify(font)};`;
    },
  };
}

/** What a file holds, or each file of a folder. */
function codeIn(path: string): string[] {
  if (statSync(path).isDirectory()) return readdirSync(path).flatMap((name) => codeIn(join(path, name)));
  return path.endsWith('.ts') ? [readFileSync(path, 'utf8')] : [];
}
