import { Change } from './changes';
import { Component } from './component';
import { lettering } from './lettering';
import { balanced, phrasesOf } from './lineBreaks';
import type { Picture } from './picture';

/** A stretch of one line in one colour, or a small picture; places are from the text's upper left corner. */
export interface RichPiece {
  text: string;
  color: string | null;
  picture: Picture | null;
  x: number;
  /** The middle of the line, downwards. */
  y: number;
  width: number;
}

interface Run {
  text: string;
  color: string | null;
  image: string | null;
}

/** Shows a text with colours and small pictures: `<color=#ff0000>red</color>`, `<br/>`, `<img src='icon'/>`. */
export class RichText extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = [
    'fontSize',
    'lineHeight',
    'maxWidth',
    'horizontal',
    'pictures',
    'string',
  ];

  fontSize = 34;
  lineHeight = 0;
  /** Lines break here; 0 never. */
  maxWidth = 0;
  horizontal: 'left' | 'center' | 'right' = 'left';
  /** The pictures that `<img>` names. */
  pictures: Record<string, Picture> = {};
  /** What the painter draws. */
  pieces: readonly RichPiece[] = [];

  private source = '';

  get string(): string {
    return this.source;
  }
  set string(value: unknown) {
    const source = value === null || value === undefined ? '' : String(value);
    if (source === this.source) return;
    this.source = source;
    if (this.node) this.arrange();
  }

  override onLoad(): void {
    this.arrange();
  }

  /** Breaks the runs into lines and sizes the node. */
  arrange(): void {
    const line = this.lineHeight || this.fontSize * 1.25;
    const lines = balanced(this.maxWidth, (width) => this.brokenAt(width));
    const widths = lines.map((pieces) => pieces.reduce((sum, piece) => sum + piece.width, 0));
    const widest = this.maxWidth || Math.max(0, ...widths);
    const shift = { left: 0, center: 0.5, right: 1 }[this.horizontal];
    this.pieces = lines.flatMap((pieces, row) =>
      pieces.map((piece) => ({
        ...piece,
        x: piece.x + (widest - widths[row]) * shift,
        y: (row + 0.5) * line,
      })),
    );
    this.node.width = widest;
    this.node.height = lines.length * line;
    this.node.changed(Change.Look);
  }

  private brokenAt(most: number): RichPiece[][] {
    const lines: RichPiece[][] = [[]];
    let x = 0;
    const next = () => {
      lines.push([]);
      x = 0;
    };
    /** Spaces at its end may stand beyond the end of the line. */
    const add = (piece: Omit<RichPiece, 'x' | 'y'>, needed = piece.width) => {
      if (most > 0 && x > 0 && x + needed > most) next();
      const line = lines[lines.length - 1];
      const last = line[line.length - 1];
      if (piece.text && last?.text && last.color === piece.color) {
        last.text += piece.text;
        last.width += piece.width;
      } else line.push({ ...piece, x, y: 0 });
      x += piece.width;
    };
    const widthOf = (text: string) => lettering.width(text, this.fontSize);
    for (const { text, color, image } of parsed(this.source)) {
      if (image !== null) {
        add({ text: '', color: null, picture: this.pictures[image] ?? null, width: this.fontSize });
        continue;
      }
      for (const [index, part] of text.split('\n').entries()) {
        if (index > 0) next();
        for (const phrase of this.phrasesOf(part))
          add({ text: phrase, color, picture: null, width: widthOf(phrase) }, widthOf(phrase.trimEnd()));
      }
    }
    return lines;
  }

  /** What stays together on a line; a word that is longer than a line falls apart. */
  private phrasesOf(text: string): string[] {
    const most = this.maxWidth || Number.POSITIVE_INFINITY;
    const widthOf = (phrase: string) => lettering.width(phrase, this.fontSize);
    return phrasesOf(text, most, widthOf).flatMap((phrase) =>
      widthOf(phrase.trimEnd()) > most ? [...phrase] : [phrase],
    );
  }
}

const TAG = /<(?:color=(#?\w+)|(\/color|\/c)|(br\s*\/?)|img\s+src=['"]?([^'"\s/>]+)['"]?\s*\/?)>/g;

/** Takes the marks out of a text; what isn't a mark stays as it stands. */
function parsed(source: string): Run[] {
  const runs: Run[] = [];
  const colours: string[] = [];
  let from = 0;
  const add = (text: string, image: string | null = null) => {
    if (text || image !== null) runs.push({ text, color: colours[colours.length - 1] ?? null, image });
  };
  for (const match of source.matchAll(TAG)) {
    add(source.slice(from, match.index));
    from = match.index + match[0].length;
    const [, colour, closes, breaks, image] = match;
    if (colour) colours.push(colour.startsWith('#') ? colour : `#${colour}`);
    else if (closes) colours.pop();
    else if (breaks) add('\n');
    else if (image) add('', image);
  }
  add(source.slice(from));
  return runs;
}
