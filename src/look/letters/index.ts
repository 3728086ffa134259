import * as chinese from 'letters:chinese';
import advances from './advances.json';

/** A font of the game, by its name. */
export type Font = keyof typeof advances;

/** Has every Latin letter and sign, and lends them to the others. */
const LENDER: Font = 'Mochiy Pop One';

/** What the first screens show of a font, in one piece. That of the house font comes with the game. */
const firstPieces: Partial<Record<Font, () => Promise<typeof chinese>>> = {
  'ZCOOL KuaiLe': async () => chinese,
  'Mochiy Pop One': () => import('letters:japanese'),
};
const firstOf = (font: Font) => `First of ${font}`;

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
  return [...new Set([firstOf(own), own, LENDER])].map((name) => `"${name}"`).join(', ');
}

/** The characters of each font that a canvas can draw. */
const ready = new Map<Font, Set<string>>();

/** Fetches the letters that a text needs. Answers nothing when a canvas can draw them all at once. */
export function lettersFor(text: string, own: Font): Promise<void> | null {
  if (typeof document === 'undefined') return null;
  const { lacks } = advances[own];
  const signs = [...new Set(text)];
  const missing = ([font, wanted]: readonly [Font, string[]]) => {
    const unknown = wanted.filter((sign) => !ready.get(font)?.has(sign));
    return unknown.length > 0 ? [fetchLetters(font, unknown, font === own)] : [];
  };
  const fetching = [
    ...missing([own, signs.filter((sign) => !lacks.includes(sign))]),
    ...missing([LENDER, signs.filter((sign) => lacks.includes(sign))]),
  ];
  return fetching.length > 0 ? Promise.all(fetching).then(() => undefined) : null;
}

/** Letters that can't be fetched are drawn in the browser's own font, and asked for again by the next text. */
async function fetchLetters(font: Font, signs: string[], isOwn: boolean): Promise<void> {
  try {
    const first = isOwn ? await firstPiece(font) : '';
    const others = signs.filter((sign) => !first.includes(sign));
    if (others.length > 0) {
      await sheets[font]();
      await document.fonts.load(`16px "${font}"`, others.join(''));
    }
  } catch {
    firsts.delete(font);
    return;
  }
  ready.set(font, new Set([...(ready.get(font) ?? []), ...signs]));
}

const firsts = new Map<Font, Promise<string>>();

/** Puts a font's first piece in place and tells which characters it has. */
function firstPiece(font: Font): Promise<string> {
  const load = async () => {
    const piece = await firstPieces[font]?.();
    if (!piece) return '';
    const face = new FontFace(firstOf(font), `url(${piece.font})`);
    document.fonts.add(face);
    await face.load();
    return piece.characters;
  };
  if (!firsts.has(font)) firsts.set(font, load());
  return firsts.get(font)!;
}
