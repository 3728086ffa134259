import type { Label } from './label';

export interface TextStyle {
  size: number;
  bold: boolean;
  lineHeight: number;
}

export interface Laid {
  lines: string[];
  width: number;
  height: number;
}

/** Wide signs such as Chinese take a whole em, others about half of one. */
const plainAdvance = (character: string): number => (character.charCodeAt(0) > 0x2e80 ? 1 : 0.55);

/** Texts may break on either side of a wide sign, but no line begins with one of these. */
const CLOSING = '，。！？、；：）》」』”’…,.!?;:)]}%';

/** How texts are read and measured. The game puts its own language and letters in. */
export const lettering = {
  /** From the text that was set to the text that is shown. */
  translate: (source: string, _label: Label): string => source.replace('<br/>', '\n'),
  /** Hears of every label that loads, before it is laid out. */
  loaded: (_label: Label): void => {},
  /** The width of a character, as a share of the letters' size. Never measured on a screen. */
  advance: plainAdvance,

  width(text: string, size: number): number {
    let width = 0;
    for (const character of text) width += lettering.advance(character) * size;
    return width;
  },

  /** Breaks a text into lines of at most a width; 0 breaks only where the text does. */
  arrange(text: string, style: TextStyle, mostWidth: number): Laid {
    const lines = text
      .split('\n')
      .flatMap((line) => (mostWidth > 0 ? broken(line, style.size, mostWidth) : [line]));
    const width = Math.max(0, ...lines.map((line) => lettering.width(line, style.size)));
    return { lines, width, height: lines.length * style.lineHeight };
  },
};

/** The pieces between which a line may break: words, and single wide signs with their closing marks. */
function pieces(line: string): string[] {
  const found: string[] = [];
  for (const character of line) {
    const last = found[found.length - 1];
    const isWide = character.charCodeAt(0) > 0x2e80;
    const joins =
      last !== undefined &&
      (CLOSING.includes(character) ||
        (!isWide && !last.endsWith(' ') && last.charCodeAt(last.length - 1) <= 0x2e80));
    if (joins) found[found.length - 1] += character;
    else found.push(character);
  }
  return found;
}

function broken(line: string, size: number, mostWidth: number): string[] {
  const lines: string[] = [];
  let current = '';
  for (const piece of pieces(line)) {
    if (current && lettering.width((current + piece).trimEnd(), size) > mostWidth) {
      lines.push(current.trimEnd());
      current = piece;
    } else {
      current += piece;
    }
  }
  return [...lines, current];
}
