// Draws what `src/look` has to offer, with its names, a sheet for each name:
//   node tools/look-sheet.mjs people places things signs
//   node tools/look-sheet.mjs noto sun snow     all Noto pictures whose names have one of the words
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createServer } from 'vite';
import { openBrowser } from './browser.mjs';
import { giveUp, ROOT } from './install.mjs';

const SHEETS = {
  people: { files: ['cast/people'], cell: [170, 330], columns: 9 },
  places: {
    files: ['meadow', 'outdoors', 'room', 'homely', 'public', 'paper'].map((name) => `backdrops/${name}`),
    cell: [250, 470],
    columns: 6,
  },
  things: { files: ['things/index'], cell: [180, 180], columns: 9 },
  signs: { files: ['marks', 'icons'], cell: [130, 130], columns: 9 },
};

/** What some makers must be told. */
const MAKERS = { pipe: ['corner'], clock: [10, 10], framedPicture: [{ width: 160, height: 120, svg: '' }] };

const NOTO = 'noto';
const names = process.argv.slice(2);
const isNoto = names[0] === NOTO && names.length > 1;
if (!isNoto && (names.length === 0 || names.some((name) => !(name in SHEETS))))
  giveUp(`Name sheets: ${Object.keys(SHEETS).join(', ')}; or ${NOTO} and words.`);
const server = await createServer({
  root: ROOT,
  logLevel: 'error',
  server: { middlewareMode: true, hmr: false, watch: null },
});
const browser = await openBrowser();
try {
  if (isNoto)
    await drawSheet(names.join('-'), await notoFigures(names.slice(1)), { cell: [130, 130], columns: 9 });
  else for (const name of names) await drawSheet(name, await figuresOf(SHEETS[name].files), SHEETS[name]);
} finally {
  await browser.close();
  await server.close();
}

async function drawSheet(name, figures, { cell, columns }) {
  const page = await browser.newPage({ viewport: { width: columns * (cell[0] + 16), height: 400 } });
  await page.setContent(`<style>
    body { margin: 0; display: flex; flex-wrap: wrap; background: #bfe3c4; font: 15px sans-serif; text-align: center }
    figure { margin: 8px; width: ${cell[0]}px } img { width: 100%; height: ${cell[1]}px; object-fit: contain }
  </style>${figures.join('')}`);
  const file = join(ROOT, 'look', `${name}.png`);
  mkdirSync(join(file, '..'), { recursive: true });
  writeFileSync(file, await page.screenshot({ fullPage: true }));
  await page.close();
  console.log(file);
}

async function figuresOf(files) {
  const { flattened } = await server.ssrLoadModule('/src/look/treated.ts');
  const modules = await Promise.all(files.map((file) => server.ssrLoadModule(`/src/look/${file}.ts`)));
  return modules
    .flatMap((module) => Object.entries(module))
    .flatMap(([key, value]) => shown(key, value, flattened));
}

/** The pictures whose names have one of some words; people come in their usual colour only. */
async function notoFigures(words) {
  const { notoNames, notoPicture } = await server.ssrLoadModule('/tools/pictures.ts');
  const usual = notoNames().filter((name) => !name.includes('-tone'));
  const found = words.flatMap((word) => {
    const named = usual.filter((name) => `-${name}-`.includes(`-${word}-`));
    return named.length > 0 ? named : giveUp(`No Noto picture has "${word}" in its name.`);
  });
  return [...new Set(found)].map((name) => figure(name, notoPicture(name).svg));
}

function figure(name, svg) {
  const source = `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
  return `<figure><img src="${source}"><figcaption>${name}</figcaption></figure>`;
}

/** A backdrop is shown as a phone shows it, a person with room for hat and arms. */
function room({ name }) {
  return name === 'background' ? [750, 1334] : [250, 460];
}

/** The figure of a picture, of a description, or of what a maker gives without options. */
function shown(key, value, flattened) {
  const made = typeof value === 'function' ? value(...(MAKERS[key] ?? [])) : value;
  const pictures = Array.isArray(made) ? made : [made];
  return pictures.flatMap((item) => {
    const picture = item?.components ? flattened(key, ...room(item), item) : item;
    return picture?.svg ? [figure(key, picture.svg)] : [];
  });
}
