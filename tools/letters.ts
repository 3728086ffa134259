import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';
import { idsIn, levelOrders } from '../src/config/levelOrders.ts';
import { filesIn } from './files.ts';

/** Numbers and names are put together while the game runs. */
const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 0x20 + index));
/** So many signs share a piece after the first one. */
const PIECE = 90;

const WIDE = /[\u2010-\u2030\u3000-\u30ff\u4e00-\u9fff\uff01-\uff5e]/g;

interface Cut {
  file: string;
  /** The texts of a file that are written in the font, and which of their signs it draws. */
  textsIn(code: string): string;
  signs: RegExp;
  /** Signs that may be needed at any time: then the font is a single piece. */
  always?: string;
}

/** The whole fonts, and what is cut out of them. */
const FONTS: Record<string, Cut> = {
  'letters:latin': {
    file: '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2',
    textsIn: (code) => code,
    signs: /[\u00a1-\u00ff\u2010-\u2026]/g,
    always: ASCII,
  },
  'letters:chinese': {
    file: '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
    textsIn: (code) => code.replace(cells('tw|ja|ko|de'), ''),
    signs: WIDE,
  },
  'letters:japanese': {
    file: '@fontsource/mochiy-pop-one/files/mochiy-pop-one-japanese-400-normal.woff2',
    textsIn: (code) => (code.match(cells('ja')) ?? []).join(''),
    signs: WIDE,
  },
};

/** Finds the texts in some languages. */
const cells = (languages: string) => new RegExp(`\\b(${languages}):\\s*(['"\`])(\\\\.|(?!\\2).)*\\2`, 'gs');

/**
 * These modules hold a font in small pieces, cut to what the game says: the signs of the first screens in the first
 * piece, then those of further levels, in the order of play. Latin letters are one piece.
 */
export function firstLetters(firstPlaces: readonly string[]): Plugin {
  let isTest = false;
  let root = '.';
  let hasOffice = true;

  /** The signs of each piece. */
  function piecesOf(module: string): string[] {
    const { textsIn, signs, always } = FONTS[module];
    const signsIn = (files: string[]) =>
      files.flatMap((file) => textsIn(readFileSync(file, 'utf8')).match(signs) ?? []);
    const office = join(root, 'src', 'office');
    const all = signsIn(
      wordsInOrder(join(root, 'src')).filter((file) => hasOffice || !file.startsWith(office)),
    );
    if (always) return [[...new Set([...always, ...all])].sort().join('')];
    const first = new Set(signsIn(firstPlaces.flatMap((place) => filesIn(join(root, place)))));
    const later = [...new Set(all)].filter((sign) => !first.has(sign));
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
      hasOffice = Boolean(config.env.VITE_OFFICE);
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
  const all = filesIn(source).filter((file) => /\b(words|talks\W\w+)\.ts$/.test(file));
  const levels = Object.values(levelOrders).flatMap(idsIn);
  const ordered = levels.map((id) => join(source, 'level', `level${id}`, 'words.ts')).filter(existsSync);
  return [...new Set([...ordered.flatMap(withKind), ...all])];
}

/** The words of a level, and those that it takes from its kind of puzzle. */
function withKind(words: string): string[] {
  const kinds = readFileSync(words, 'utf8').matchAll(/'(\S+\/component\/\S+)'/g);
  return [words, ...Array.from(kinds, ([, kind]) => join(dirname(words), `${kind}.ts`))];
}
