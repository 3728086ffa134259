import chinese from 'letters:chinese';
import advances from './advances.json';

/** A font of the game, by its name. */
export type Font = keyof typeof advances;

/** Has every Latin letter and sign, and lends them to the others. */
const LENDER: Font = 'Mochiy Pop One';

type Pieces = typeof chinese;
type Piece = Pieces[number];

/** Pieces cut to what the game says; other letters come from the whole font. */
const cuts: Partial<Record<Font, () => Promise<Pieces>>> = {
  'ZCOOL KuaiLe': async () => chinese,
  'Mochiy Pop One': async () => (await import('letters:japanese')).default,
};
const cutOf = (font: Font) => `${font}, cut`;

/** Each tells the browser where a whole font's pieces lie; a piece is fetched when a text needs it. */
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
  return [...new Set([own, LENDER])].map((font) => `"${cutOf(font)}", "${font}"`).join(', ');
}

/** The characters of each font that a canvas can draw. */
const ready = new Map<Font, Set<string>>();

/** Fetches the letters that a text needs. Answers nothing when a canvas can draw them all at once. */
export function lettersFor(text: string, own: Font): Promise<void> | null {
  if (typeof document === 'undefined') return null;
  const { lacks } = advances[own];
  const signs = [...new Set(text)];
  const fetching = ([own, LENDER] as const).flatMap((font) => {
    const wanted = signs.filter(
      (sign) => lacks.includes(sign) === (font !== own) && !ready.get(font)?.has(sign),
    );
    return wanted.length > 0 ? [fetchLetters(font, wanted)] : [];
  });
  return fetching.length > 0 ? Promise.all(fetching).then(() => undefined) : null;
}

/** Letters that can't be fetched are drawn in the browser's own font, and asked for again by the next text. */
async function fetchLetters(font: Font, signs: string[]): Promise<void> {
  try {
    const pieces = (await cuts[font]?.()) ?? [];
    const needed = pieces.filter((piece) => signs.some((sign) => piece.signs.includes(sign)));
    const others = signs.filter((sign) => !needed.some((piece) => piece.signs.includes(sign)));
    await Promise.all([
      ...needed.map((piece) => put(piece, font)),
      others.length > 0 && fetchWhole(font, others),
    ]);
  } catch {
    return;
  }
  ready.set(font, new Set([...(ready.get(font) ?? []), ...signs]));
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
    const codes = [...piece.signs].map((sign) => `U+${sign.codePointAt(0)!.toString(16)}`);
    const face = new FontFace(cutOf(font), `url(${address})`, { unicodeRange: codes.join() });
    document.fonts.add(face);
    await face.load();
  };
  const known = faces.get(piece) ?? load();
  faces.set(piece, known);
  known.catch(() => faces.delete(piece));
  return known;
}
