import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, dirname, relative, resolve } from 'node:path';
import type { Plugin } from 'vite';

interface IconSet {
  width: number;
  height: number;
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases: Record<string, { parent: string }>;
}

const MARK = '\0picture:';
let iconSet: IconSet | undefined;

function noto(): IconSet {
  const file = createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json');
  iconSet ??= JSON.parse(readFileSync(file, 'utf8')) as IconSet;
  return iconSet;
}

/**
 * `import hotDog from 'noto:hot-dog'` and `import mole from './mole.svg'` give a `Picture`.
 * Each level and each shared piece packs its own copy, so that it stays one download; other rooms share theirs.
 */
export function pictures(): Plugin {
  return {
    name: 'pictures',
    enforce: 'pre',
    resolveId(source, importer) {
      if (!importer || !(source.startsWith('noto:') || source.endsWith('.svg'))) return null;
      const file = source.startsWith('.') ? resolve(dirname(importer), source) : source;
      return `${MARK}${file}?for=${ownerOf(importer)}`;
    },
    load(id) {
      if (!id.startsWith(MARK)) return null;
      const file = id.slice(MARK.length, id.lastIndexOf('?'));
      if (!file.startsWith('noto:')) this.addWatchFile(file);
      const picture = file.startsWith('noto:') ? notoPicture(file.slice(5)) : drawnPicture(file);
      return { code: `export default ${JSON.stringify(picture)}`, moduleSideEffects: false };
    },
  };
}

/** The level or the shared piece that a file belongs to, or nothing for another room. */
function ownerOf(file: string): string {
  return /\/src\/(?:level|component)\/([^/]+)\//.exec(file)?.[1] ?? '';
}

function corrected(body: string, name: string): string {
  // It comes out orange: its second gradient must not be mirrored like the first.
  if (name === 'thinking-face') return body.replace('fy="62.9"', '$& gradientTransform="translate(0)"');
  // It stands on a scene's ground, not on a patch of its own, from which its pole begins.
  if (name === 'umbrella-on-ground') return body.slice(body.indexOf('<path fill="#4ea4b0"'));
  return body;
}

/** Every name that the set knows. */
export const notoNames = (): string[] => [noto().icons, noto().aliases].flatMap(Object.keys);

export function notoPicture(name: string) {
  const set = noto();
  const icon = set.icons[set.aliases[name]?.parent ?? name];
  if (!icon) throw new Error(`There is no picture "noto:${name}". Near it: ${nearNames(name).join(', ')}.`);
  const { width = set.width, height = set.height } = icon;
  const svg = `<svg viewBox="0 0 ${width} ${height}">${withOwnIds(corrected(icon.body, name), name)}</svg>`;
  return { name, width, height, svg: withSize(svg, width, height) };
}

function drawnPicture(file: string) {
  const svg = readFileSync(file, 'utf8')
    .replace(/<\?xml.*?\?>|<!DOCTYPE.*?>|<!--.*?-->/gs, '')
    .replace(/\s+/g, ' ')
    .replace(/> </g, '><')
    .trim();
  const size = sizeOf(svg);
  if (!size) throw new Error(`${relative('.', file)} needs a viewBox, or a width and a height.`);
  return { name: basename(file, '.svg'), ...size, svg: withSize(svg, size.width, size.height) };
}

function sizeOf(svg: string) {
  const root = /<svg[^>]*>/.exec(svg)?.[0] ?? '';
  const box = /viewBox="([^"]+)"/.exec(root)?.[1].trim().split(/[ ,]+/).map(Number) ?? [];
  const width = Number.parseFloat(/ width="([^"%]+)"/.exec(root)?.[1] ?? '') || box[2];
  const height = Number.parseFloat(/ height="([^"%]+)"/.exec(root)?.[1] ?? '') || box[3];
  return width > 0 && height > 0 ? { width, height } : null;
}

/** No browser decodes an SVG without its namespace, and some none without a size. */
function withSize(svg: string, width: number, height: number): string {
  return svg.replaceAll('xlink:href', 'href').replace(/<svg[^>]*>/, (root) => {
    const kept = root.slice(4, -1).replace(/ (xmlns|width|height)="[^"]*"/g, '');
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"${kept}>`;
  });
}

/** Gradients of two icons would clash in a drawing that holds both. */
function withOwnIds(body: string, name: string): string {
  const ids = [...body.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id);
  return body.replace(
    /( id="|url\(#|href="#)([^")]+)/g,
    (_, before, id) => `${before}${name}-${ids.indexOf(id)}`,
  );
}

/** The names that share most pairs of letters with a wrong one. */
function nearNames(name: string): string[] {
  const pairs = (word: string) => new Set([...word].map((_, i) => word.slice(i, i + 2)));
  const wanted = pairs(name);
  const likeness = (word: string) => {
    const own = pairs(word);
    return (2 * [...own].filter((pair) => wanted.has(pair)).length) / (own.size + wanted.size);
  };
  const scored = notoNames().map((each) => ({
    each,
    near: likeness(each),
  }));
  return scored
    .sort((a, b) => b.near - a.near)
    .slice(0, 6)
    .map(({ each }) => each);
}
