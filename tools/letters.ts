import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';
import { levelIds, levelOrders } from '../src/config/levelOrders.ts';
import { filesIn } from './files.ts';

const LATIN = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 0x20 + index));
/** So many signs share a piece after the first one. */
const PIECE = 90;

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
 * These modules hold a font in small pieces, cut to what the game says: Latin letters and all signs in some places,
 * those of the first screens, in the first piece; then the signs of further levels, in the order of play.
 */
export function firstLetters(firstPlaces: readonly string[]): Plugin {
  let isTest = false;
  let root = '.';

  /** The signs of each piece. */
  function piecesOf(module: string): string[] {
    const { textsIn } = FONTS[module];
    const signsIn = (files: string[]) => {
      const texts = files.map((file) => textsIn(readFileSync(file, 'utf8'))).join('');
      return texts.match(/[\u2010-\u2030\u3000-\u30ff\u4e00-\u9fff\uff01-\uff5e]/g) ?? [];
    };
    const first = new Set([...LATIN, ...signsIn(firstPlaces.flatMap((place) => filesIn(join(root, place))))]);
    const later = [...new Set(signsIn(wordsInOrder(join(root, 'src'))))].filter((sign) => !first.has(sign));
    const pieces = Array.from({ length: Math.ceil(later.length / PIECE) }, (_, index) =>
      later.slice(index * PIECE, (index + 1) * PIECE),
    );
    return [[...first], ...pieces].map((signs) => signs.sort().join(''));
  }

  return {
    name: 'letters',
    enforce: 'pre',
    configResolved(config) {
      isTest = config.mode === 'test';
      root = config.root;
    },
    resolveId: (source) => (source.split('/')[0] in FONTS ? `\0${source}` : null),
    // Every browser that can run the game reads WOFF2.
    transform(code, id) {
      if (/@fontsource.*\.css$/.test(id))
        return code.replaceAll(/, url\([^)]*\.woff\) format\('woff'\)/g, '');
    },
    async load(id) {
      const [module, number] = id.slice(1).split('/');
      if (!id.startsWith('\0') || !(module in FONTS)) return null;
      if (isTest) return 'export default []';
      const pieces = piecesOf(module);
      if (number)
        return `export default ${JSON.stringify(await cut(FONTS[module].file, pieces[Number(number)]))}`;
      const later = pieces
        .slice(1)
        .map((signs, index) => listed(signs, `() => import('${module}/${index + 1}')`));
      return `import * as first from '${module}/0';
export default [${[listed(pieces[0], 'async () => first'), ...later].join()}]`;
    },
  };
}

const listed = (signs: string, load: string) => `{ signs: ${JSON.stringify(signs)}, load: ${load} }`;

/** An address that holds a font with these signs alone. */
async function cut(file: string, signs: string): Promise<string> {
  const whole = readFileSync(createRequire(import.meta.url).resolve(file));
  const font = await subsetFont(whole, signs, { targetFormat: 'woff2' });
  return `data:font/woff2;base64,${font.toString('base64')}`;
}

/** All files with texts: first those of the levels, as players meet them. */
function wordsInOrder(source: string): string[] {
  const levels = Object.values(levelOrders).flatMap(levelIds);
  const ordered = levels.map((id) => join(source, 'level', `level${id}`, 'words.ts')).filter(existsSync);
  return [...new Set([...ordered, ...filesIn(source).filter((file) => /\bwords\.ts$/.test(file))])];
}
