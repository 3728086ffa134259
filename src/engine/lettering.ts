import type { Label } from './label';
import { brokenLines } from './lineBreaks';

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
    const widthOf = (part: string) => lettering.width(part, style.size);
    const lines = text
      .split('\n')
      .flatMap((line) => (mostWidth > 0 ? brokenLines(line, mostWidth, widthOf) : [line]));
    const width = Math.max(0, ...lines.map(widthOf));
    return { lines, width, height: lines.length * style.lineHeight };
  },
};
