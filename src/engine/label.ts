import { Change, seen } from './changes';
import { Component } from './component';
import { type Laid, lettering, type TextStyle } from './lettering';

/** Letters never shrink below this size. */
const SMALLEST = 8;

/** What happens to a text that doesn't fit its node. */
type Overflow =
  /** The node takes the text's size. */
  | 'none'
  /** The letters shrink until it fits. */
  | 'shrink'
  /** What stands outside is not shown. */
  | 'clamp'
  /** The node keeps its width and takes the height of the lines. */
  | 'grow';

/** Shows a text. What is set is the source; what is shown and read is its translation. */
export class Label extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = [
    'fontSize',
    'lineHeight',
    'overflow',
    'wraps',
    'horizontal',
    'vertical',
    'bold',
    'outline',
    'outlineWidth',
    'shadow',
    'plain',
    'source',
  ];

  fontSize = 34;
  /** 0 follows the size of the letters. */
  lineHeight = 0;
  overflow: Overflow = 'none';
  wraps = false;
  @seen horizontal: 'left' | 'center' | 'right' = 'center';
  @seen vertical: 'top' | 'center' | 'bottom' = 'center';
  bold = false;
  /** The colour of a line round the letters; its width in units. */
  @seen outline: string | null = null;
  @seen outlineWidth = 0;
  @seen shadow: string | null = null;
  /** Shown as it is, without translation: names, numbers and pieces of rich text. */
  plain = false;

  /** The lines as they are shown, and the size of their letters after shrinking. */
  lines: readonly string[] = [];
  shownSize = 34;
  /** So many signs are shown, each where it stands in the whole text. A new text is shown whole. */
  @seen revealed = Number.POSITIVE_INFINITY;

  private original = '';
  private text = '';

  /** The shown text. Setting it takes any value; setting the same again costs nothing. */
  get string(): string {
    return this.text;
  }
  set string(value: unknown) {
    const source = value === null || value === undefined ? '' : String(value);
    if (source === this.original && this.isValid && this.lines.length > 0) return;
    this.original = source;
    this.revealed = Number.POSITIVE_INFINITY;
    this.refresh();
  }

  /** The text as it was set: rules that compare words compare this. */
  get source(): string {
    return this.original;
  }
  set source(value: string) {
    this.string = value;
  }

  /** Translates and lays out anew: after a change of language or style. What stands whole stays whole. */
  refresh(): void {
    if (this.revealed >= this.length) this.revealed = Number.POSITIVE_INFINITY;
    this.text = this.plain ? this.original : lettering.translate(this.original, this);
    this.arrange();
  }

  override onLoad(): void {
    lettering.loaded(this);
    this.refresh();
  }

  /** The signs of all lines: as many can be revealed. */
  get length(): number {
    return this.lines.reduce((sum, line) => sum + [...line].length, 0);
  }

  get style(): TextStyle {
    return { size: this.fontSize, bold: this.bold, lineHeight: this.lineHeight || this.fontSize * 1.25 };
  }

  /** Breaks the text into lines and sizes the node as the overflow asks. */
  private arrange(): void {
    const { node, style, overflow } = this;
    const width = this.wraps ? node.width : 0;
    const laidAt = (size: number) => {
      style.lineHeight *= size / style.size;
      style.size = size;
      return lettering.arrange(this.text, style, width);
    };
    const fits = ({ width, height }: Laid) => width <= node.width && height <= node.height;
    let laid = laidAt(style.size);
    if (overflow === 'shrink' && !fits(laid)) {
      // The largest whole size that fits.
      let [least, most] = [SMALLEST, Math.ceil(style.size) - 1];
      while (least < most) {
        const middle = Math.ceil((least + most) / 2);
        if (fits(laidAt(middle))) least = middle;
        else most = middle - 1;
      }
      laid = laidAt(least);
    }
    this.lines = laid.lines;
    this.shownSize = style.size;
    if (overflow === 'none') node.width = laid.width + 2 * this.outlineWidth;
    if (overflow === 'none' || overflow === 'grow') node.height = laid.height + 2 * this.outlineWidth;
    node.changed(Change.Look);
  }
}
