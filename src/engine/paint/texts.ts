import type { Letters } from './look';
import type { Texture } from './pixi';
import { inSteps, newCanvas, type Shared, type Shelf, sizedTexture } from './shelf';

/** A text as it is drawn; all lengths in units. */
export interface Text {
  lines: readonly string[];
  /** So many signs are drawn, where they stand in the whole text. */
  revealed: number;
  size: number;
  lineHeight: number;
  bold: boolean;
  align: 'left' | 'center' | 'right';
  color: string;
  outline: string | null;
  outlineWidth: number;
  shadow: string | null;
  /** Cuts off what doesn't fit into it. */
  frame: { width: number; height: number } | null;
}

/** Room round the lines for outlines and for letters that reach out of their place. */
export const marginOf = (text: Text): number =>
  text.frame ? 0 : Math.ceil(text.outlineWidth + text.size * (text.shadow ? 0.3 : 0.2));

/** How far below the middle of its line a text stands, as a share of its size. */
const BASELINE = 0.36;
/** How far a shadow falls, as a share of the size. */
const SHADOW = 0.07;

/** The texture of a text: equal texts share one. */
export function takeText(shelf: Shelf, letters: Letters, text: Text, sharpness: number): Shared {
  const pixels = inSteps(sharpness);
  return shelf.take(`text ${letters.fontFamily()} ${pixels.toFixed(2)} ${JSON.stringify(text)}`, () => {
    const coming = letters.lettersFor(text.lines.join(''));
    const draw = () => textureOf(text, letters.fontFamily(), pixels);
    return coming ? coming.then(draw, draw) : draw();
  });
}

/** Measures texts before their own canvas is there. */
let ruler: CanvasRenderingContext2D | undefined;

function textureOf(text: Text, family: string, pixels: number): Texture {
  const font = `${text.bold ? 'bold ' : ''}${text.size}px ${family}`;
  ruler ??= newCanvas(1, 1);
  ruler.font = font;
  const margin = marginOf(text);
  const widest = Math.max(0, ...text.lines.map((line) => ruler!.measureText(line).width));
  const size = text.frame ?? {
    width: widest + 2 * margin,
    height: text.lines.length * text.lineHeight + 2 * margin,
  };
  const context = newCanvas(size.width * pixels, size.height * pixels);
  const { canvas } = context;
  context.scale(canvas.width / size.width, canvas.height / size.height);
  context.font = font;
  drawLines(context, text, size, margin);
  return sizedTexture(canvas, size);
}

function drawLines(
  context: CanvasRenderingContext2D,
  text: Text,
  size: { width: number; height: number },
  margin: number,
): void {
  context.lineJoin = 'round';
  context.lineWidth = 2 * text.outlineWidth;
  const top = (size.height - text.lines.length * text.lineHeight) / 2;
  const each = (draw: (line: string, x: number, y: number) => void) => {
    let left = text.revealed;
    for (const [row, line] of text.lines.entries()) {
      const signs = [...line];
      const free = size.width - 2 * margin - context.measureText(line).width;
      const x = margin + { left: 0, center: free / 2, right: free }[text.align];
      const y = top + (row + 0.5) * text.lineHeight + BASELINE * text.size;
      draw(signs.slice(0, left).join(''), x, y);
      left = Math.max(0, left - signs.length);
    }
  };
  const stroked = text.outline && text.outlineWidth > 0;
  if (text.shadow) {
    context.fillStyle = context.strokeStyle = text.shadow;
    const below = SHADOW * text.size;
    if (stroked) each((line, x, y) => context.strokeText(line, x, y + below));
    each((line, x, y) => context.fillText(line, x, y + below));
  }
  if (stroked) {
    context.strokeStyle = text.outline as string;
    each((line, x, y) => context.strokeText(line, x, y));
  }
  context.fillStyle = text.color;
  each((line, x, y) => context.fillText(line, x, y));
}
