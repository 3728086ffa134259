import { characters, font } from 'letters:first';
import advances from './advances.json';

/** A font of the game, by its name. */
export type Font = keyof typeof advances;

const HOUSE: Font = 'ZCOOL KuaiLe';
/** Has every Latin letter and sign, and lends them to the others. */
const LENDER: Font = 'Mochiy Pop One';
/** The house font's first piece, which comes with the game. */
const FIRST = 'First letters';

/** Each tells the browser where a font's pieces lie; a piece is fetched when a text needs it. */
const sheets: Record<Font, () => Promise<unknown>> = {
  'ZCOOL KuaiLe': () => import('@fontsource/zcool-kuaile/400.css'),
  Huninn: () => import('@fontsource/huninn/400.css'),
  'Mochiy Pop One': () => import('@fontsource/mochiy-pop-one/400.css'),
  Jua: () => import('@fontsource/jua/400.css'),
};

const widths = new Map<Font, Map<string, number>>();

function widthsOf(family: Font): Map<string, number> {
  let known = widths.get(family);
  if (!known) {
    const others = Object.entries(advances[family].others);
    known = new Map(
      others.flatMap(([width, signs]) => [...signs].map((sign) => [sign, Number(width)] as const)),
    );
    widths.set(family, known);
  }
  return known;
}

/** The width of a character, as a share of the letters' size; the same with and without a screen. */
export function advance(character: string, own: Font): number {
  const family = advances[own].lacks.includes(character) ? LENDER : own;
  return widthsOf(family).get(character) ?? advances[family].usual;
}

/** The value of a canvas's or a style's font family. */
export function fontFamily(own: Font): string {
  return [...new Set([...(own === HOUSE ? [FIRST] : []), own, LENDER])].map((name) => `"${name}"`).join(', ');
}

const ready = new Map<string, Set<string>>();

/** Fetches the letters that a text needs. Answers nothing when a canvas can draw them all at once. */
export function lettersFor(text: string, own: Font): Promise<void> | null {
  if (typeof document === 'undefined') return null;
  const wanted: Record<string, string> = {};
  for (const sign of new Set(text)) {
    const isFirst = own === HOUSE && characters.includes(sign);
    const family = isFirst ? FIRST : advances[own].lacks.includes(sign) ? LENDER : own;
    if (!ready.get(family)?.has(sign)) wanted[family] = (wanted[family] ?? '') + sign;
  }
  const missing = Object.entries(wanted);
  if (missing.length === 0) return null;
  return Promise.all(missing.map(([family, signs]) => fetchLetters(family, signs))).then(() => undefined);
}

/** Letters that can't be fetched are drawn in the browser's own font, and asked for again by the next text. */
async function fetchLetters(family: string, signs: string): Promise<void> {
  try {
    if (family === FIRST) await firstFace();
    else await sheets[family as Font]();
    await document.fonts.load(`16px "${family}"`, signs);
  } catch {
    return;
  }
  const known = ready.get(family) ?? new Set();
  for (const sign of signs) known.add(sign);
  ready.set(family, known);
}

let first: Promise<FontFace> | undefined;

function firstFace(): Promise<FontFace> {
  if (!first) {
    const face = new FontFace(FIRST, `url(${font})`);
    document.fonts.add(face);
    first = face.load();
  }
  return first;
}
