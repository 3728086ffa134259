import latin from 'letters:latin';
import advances from './advances.json';

/** A font of the game, by its name. */
export type Font = keyof typeof advances;

/** Latin letters, digits and signs come from it in every language. */
const LATIN: Font = 'Fredoka';
/** What a text in Latin letters quotes from other languages. */
const OTHERS: Font = 'ZCOOL KuaiLe';
/** Chinese, Japanese and Korean have dashes, dots and quotation marks of their own. */
const MARK = /[·\u2010-\u2026]/;

type Pieces = typeof latin;
type Piece = Pieces[number];

/** Pieces cut to what the game says; other letters come from the whole font. */
const cuts: Partial<Record<Font, () => Promise<Pieces>>> = {
  Fredoka: async () => latin,
  'ZCOOL KuaiLe': async () => (await import('letters:chinese')).default,
  'Mochiy Pop One': async () => (await import('letters:japanese')).default,
};
const cutOf = (font: Font) => `${font}, cut`;
/** The Latin font without marks, for languages that have their own. */
const MARKLESS = `${LATIN}, letters`;

/** Each tells the browser where a whole font's pieces lie; a piece is fetched when a text needs it. */
const sheets: Record<Font, () => Promise<unknown>> = {
  Fredoka: () => import('@fontsource/fredoka/600.css'),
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

/** The font that a sign is drawn in. */
function sourceOf(sign: string, own: Font): Font {
  const isOwn = own !== LATIN && MARK.test(sign) && !advances[own].lacks.includes(sign);
  if (!isOwn && widthsOf(LATIN).has(sign)) return LATIN;
  return own === LATIN ? OTHERS : own;
}

/** The width of a character, as a share of the letters' size; the same with and without a screen. */
export function advance(character: string, own: Font): number {
  const font = sourceOf(character, own);
  return widthsOf(font).get(character) ?? advances[font].usual;
}

/** The value of a canvas's or a style's font family. */
export function fontFamily(own: Font): string {
  const fonts = own === LATIN ? [LATIN, OTHERS] : [own, LATIN];
  const families = fonts.flatMap((font) => [cutOf(font), font]);
  return (own === LATIN ? families : [MARKLESS, ...families]).map((family) => `"${family}"`).join(', ');
}

/** The characters of each font that a canvas can draw. */
const ready = new Map<Font, Set<string>>();

/** Fetches the letters that a text needs. Answers nothing when a canvas can draw them all at once. */
export function lettersFor(text: string, own: Font): Promise<void> | null {
  if (typeof document === 'undefined') return null;
  const wanted = new Map<Font, string[]>();
  for (const sign of new Set(text)) {
    const font = sourceOf(sign, own);
    if (!ready.get(font)?.has(sign)) wanted.set(font, [...(wanted.get(font) ?? []), sign]);
  }
  if (wanted.size === 0) return null;
  return Promise.all([...wanted].map(([font, signs]) => fetchLetters(font, signs))).then(() => undefined);
}

/** Milliseconds that a text waits for its letters. A development server has to cut them first. */
const PATIENCE = import.meta.env.DEV ? 60_000 : 5000;

/**
 * Letters that can't be fetched, or take too long, are drawn in the browser's own font, and asked for again by the next
 * text.
 */
async function fetchLetters(font: Font, signs: string[]): Promise<void> {
  const late = new Promise<never>((_, reject) => void setTimeout(reject, PATIENCE));
  try {
    await Promise.race([load(font, signs), late]);
  } catch {
    return;
  }
  ready.set(font, new Set([...(ready.get(font) ?? []), ...signs]));
}

async function load(font: Font, signs: string[]): Promise<void> {
  const pieces = (await cuts[font]?.()) ?? [];
  const needed = pieces.filter((piece) => signs.some((sign) => piece.signs.includes(sign)));
  const others = signs.filter((sign) => !needed.some((piece) => piece.signs.includes(sign)));
  await Promise.all([
    ...needed.map((piece) => put(piece, font)),
    others.length > 0 && fetchWhole(font, others),
  ]);
}

async function fetchWhole(font: Font, signs: string[]): Promise<void> {
  await sheets[font]();
  await document.fonts.load(`16px "${font}"`, signs.join(''));
}

const faces = new Map<Piece, Promise<unknown>>();

/** Makes a piece known to the page, once. */
function put(piece: Piece, font: Font): Promise<unknown> {
  const load = async () => {
    const { default: address } = await piece.load();
    const signs = [...piece.signs];
    const families = [[cutOf(font), signs] as const];
    if (font === LATIN) families.push([MARKLESS, signs.filter((sign) => !MARK.test(sign))]);
    await Promise.all(families.map(([family, signs]) => addFace(family, address, signs)));
  };
  const known = faces.get(piece) ?? load();
  faces.set(piece, known);
  known.catch(() => faces.delete(piece));
  return known;
}

/** All weights are the one that the font has: none is made bold by the browser. */
function addFace(family: string, address: string, signs: string[]): Promise<unknown> {
  const codes = signs.map((sign) => `U+${sign.codePointAt(0)!.toString(16)}`);
  const face = new FontFace(family, `url(${address})`, { unicodeRange: codes.join(), weight: '100 900' });
  document.fonts.add(face);
  return face.load();
}
