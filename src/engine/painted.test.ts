/*
 * Checks isPainted against a real renderer, over a hand-made drawing and seven stock pictures.
 * Each picture is rendered to a small bitmap, the middle of every pixel is turned back into
 * picture units, and the answer there is compared with the pixel's alpha.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { initWasm, Resvg } from '@resvg/resvg-wasm';
import { beforeAll, expect, it } from 'vitest';
import { notoPicture } from '../../tools/pictures';
import { isPainted } from './painted';
import type { Picture } from './picture';

// The returned promise makes the tests wait: Resvg can't be used before its wasm is loaded.
beforeAll(() =>
  initWasm(readFileSync(createRequire(import.meta.url).resolve('@resvg/resvg-wasm/index_bg.wasm'))),
);

/** A ring with a hole, a cut disc, a turned and mirrored curve, a line, a shadow. */
const shapes: Picture = {
  name: 'shapes',
  width: 200,
  height: 100,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="100" viewBox="0 0 400 200">
    <path fill-rule="evenodd" d="M10 50a40 40 0 1 0 80 0a40 40 0 1 0-80 0ZM30 50a20 20 0 1 0 40 0a20 20 0 1 0-40 0Z"/>
    <clipPath id="cut"><rect x="110" y="0" width="60" height="60" rx="20"/></clipPath>
    <g clip-path="url(#cut)"><circle cx="130" cy="50" r="40"/></g>
    <g transform="translate(300 20) rotate(30) scale(-1 1)"><path d="M0 0q40 10 30 60T80 90S20 160-20 60Z"/></g>
    <path d="M20 180H180" fill="none" stroke="#000" stroke-width="16"/>
    <ellipse cx="60" cy="130" rx="50" ry="12" fill="rgba(0,0,0,.13)"/>
  </svg>`,
};

const COLUMNS = 100;

it.each<[string, Picture]>([
  ['own shapes', shapes],
  ...['guitar', 'octopus', 'paw-prints', 'trumpet', 'bicycle', 'clapping-hands', 'briefcase'].map(
    (name): [string, Picture] => [name, notoPicture(name)],
  ),
])('knows where %s is painted, as a renderer paints it', (_, picture) => {
  // The height follows from the proportions: the 200 by 100 drawing becomes 100 by 50 pixels.
  const { pixels, width, height } = new Resvg(picture.svg, {
    fitTo: { mode: 'width', value: COLUMNS },
  }).render();
  const wrong = Array.from({ length: width * height }, (_, index) => {
    const [column, row] = [index % width, Math.floor(index / width)];
    // Half a pixel is added to hit the middle: column 0 of 100 in a width of 200 lies at x = 1.
    const point = { x: ((column + 0.5) * picture.width) / width, y: ((row + 0.5) * picture.height) / height };
    // The comparison with 90 binds first, then the two booleans are compared. 90 of 255 is about
    // 0.35, close to the solidity isPainted asks for, so the faint ellipse counts as unpainted on
    // both sides.
    return isPainted(picture, point) !== pixels[index * 4 + 3] > 90;
  }).filter(Boolean);
  // Edges may differ a little: of 5000 pixels, 199 may be wrong, but not 200.
  expect(wrong.length / (width * height)).toBeLessThan(0.04);
});
