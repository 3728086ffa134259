import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { initWasm, Resvg } from '@resvg/resvg-wasm';
import type { Picture, Point } from '../../src/engine';

await initWasm(readFileSync(createRequire(import.meta.url).resolve('@resvg/resvg-wasm/index_bg.wasm')));

/** Pictures are looked at in so many columns. */
const COLUMNS = 40;
/** A fainter pixel is seen through, of 255. */
const SEEN = 90;

type Painted = (share: Point) => boolean;

const known = new WeakMap<Picture, Painted>();
const everywhere: Painted = () => true;

/** Whether a picture is painted at a place, told as shares of its sides from the upper left corner. */
export function isPaintedAt(picture: Picture, share: Point): boolean {
  if (!known.has(picture)) known.set(picture, look(picture));
  return known.get(picture)!(share);
}

/** What can't be drawn counts as painted all over. */
function look({ svg, bitmap }: Picture): Painted {
  // Drawings inside a drawing have its scale.
  const [, head, body] = /^\s*<svg([^>]*)>(.*)<\/svg>\s*$/s.exec(svg) ?? [];
  if (!head || bitmap) return everywhere;
  const flat = body
    .replace(/<svg[^>]*>/g, '<g>')
    .replaceAll('</svg>', '</g>')
    // Layers that lie beside the picture are more than the renderer can take: clipped ones, and faint ones.
    // What is clipped fills its outline.
    .replace(/<clipPath[^>]*>/g, '<g>')
    .replaceAll('</clipPath>', '</g>')
    .replace(/(<g[^>]*) clip-path="[^"]*"/g, '$1 display="none"')
    .replace(/(<g[^>]*) opacity="[^"]*"/g, '$1');
  const names = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"';
  const drawing = `<svg ${names}${head.replace(/ xmlns(:xlink)?="[^"]*"/g, '')}>${flat}</svg>`;
  try {
    const fitTo = { mode: 'width', value: COLUMNS } as const;
    const { pixels, width, height } = new Resvg(drawing, {
      fitTo,
      font: { loadSystemFonts: false },
    }).render();
    const within = (share: number, size: number) => Math.min(size - 1, Math.max(0, Math.floor(share * size)));
    return ({ x, y }) => pixels[(within(y, height) * width + within(x, width)) * 4 + 3] > SEEN;
  } catch {
    return everywhere;
  }
}
