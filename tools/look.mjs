// Draws levels, at the start and after their answers, or any pages of the game, on one sheet.
//   npm run look -- -163 725 --lang ja --host tt --shape 9:21,3:4
//   npm run look -- -163 --at 0.3,0.9        also moments of the answer, in seconds
//   npm run look -- -163 --play solve,tempting   the answer and the tempting move; any list in answer.ts has a name
//   npm run look -- --page "/?scene=start" --shape 9:16,9:21
//   npm run look -- -163 725 --poster --out puzzles.jpg   only the scenes, as they begin
import { join } from 'node:path';
import { openBrowser, serveDevelopment } from './browser.mjs';
import { expectLevels } from './expect.mjs';
import { giveUp, ROOT } from './install.mjs';

const HELP =
  'npm run look -- [level ...] [--page ADDRESS] [--lang ja] [--host tt] [--shape 9:16,9:21] [--at 0.3,0.9] [--play solve,tempting] [--poster] [--out FILE]';

/** The settings, and how they are written. What only the game knows, such as its hosts, the page tells. */
const FORMS = {
  '--page': /^[/?]/,
  '--lang': /./,
  '--host': /./,
  '--shape': /^[1-9]\d*:[1-9]\d*(,[1-9]\d*:[1-9]\d*)*$/,
  '--at': /^\d*\.?\d+(,\d*\.?\d+)*$/,
  '--play': /./,
  '--out': /\.(png|jpe?g)$/,
};

const WIDTH = 375;
const AT_ONCE = 4;

const {
  levels,
  page = [],
  lang,
  host,
  shape = ['9:16'],
  at = [],
  play = ['solve'],
  poster,
  out,
} = read(process.argv.slice(2));
if (levels.length + page.length === 0) giveUp(HELP);
expectLevels(levels);

const shapes = shape.flatMap((list) => list.split(','));
/** The lists of moves that are played, each on a fresh page. */
const lists = poster ? [] : play.flatMap((names) => names.split(','));
const settings = Object.entries({ lang, host }).flatMap(([key, value]) =>
  value ? [`${key}=${value.at(-1)}`] : [],
);
const addressed = (path) => [path, ...settings].join(path.includes('?') ? '&' : '?');
const subjects = [
  ...levels.map((id) => ({ name: id, address: addressed(`/?level=${id}`), isLevel: true })),
  ...page.map((path) => ({ name: path, address: addressed(path), isLevel: false })),
];
const shots = subjects.flatMap((subject) => shapes.map((shape) => ({ ...subject, shape })));

const server = await serveDevelopment();
const browser = await openBrowser();
try {
  const pictures = await inTurns(shots, AT_ONCE, taken);
  const file =
    out?.at(-1) ??
    join(
      ROOT,
      'look',
      `${subjects
        .map(({ name }) => name)
        .join(' ')
        .replace(/[^\w-]+/g, '_')
        .slice(0, 80)}.png`,
    );
  await drawSheet(pictures.flat(), file);
  console.log(file);
} finally {
  await browser.close();
  await server.close();
}

/** Level ids begin with a minus, settings with two. */
function read(words) {
  const found = { levels: [] };
  for (let index = 0; index < words.length; index++) {
    const word = words[index];
    if (word in FORMS) {
      const value = words[++index] ?? '';
      if (!FORMS[word].test(value)) giveUp(`${word} can't be "${value}": ${HELP}`);
      (found[word.slice(2)] ??= []).push(value);
    } else if (word === '--poster') found.poster = true;
    else if (/^-?\d+$/.test(word)) found.levels.push(word);
    else giveUp(HELP);
  }
  return found;
}

/** Does something with every item, a few at a time, and keeps their order. */
async function inTurns(items, atOnce, act) {
  const results = [];
  const waiting = [...items.entries()];
  const worker = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) results[next[0]] = await act(next[1]);
  };
  await Promise.all(Array.from({ length: atOnce }, worker));
  return results;
}

/** The pictures of one level or page in one shape; what went wrong stands in the caption. */
async function taken({ name, address, shape, isLevel }) {
  const [across, up] = shape.split(':').map(Number);
  const page = await browser.newPage({
    viewport: { width: WIDTH, height: Math.round((WIDTH * up) / across) },
    deviceScaleFactor: 2,
  });
  const faults = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
  const label = shapes.length > 1 ? `${name}  ${shape}` : name;
  const open = async () => {
    const failing = new Promise((_, fail) => page.once('pageerror', fail));
    const opening = page.goto(server.address + address).then(() => page.waitForFunction(() => window.play));
    // Mostly a word is wrong: then no other picture would come, either.
    await Promise.race([failing, opening]).catch(({ message }) => giveUp(`${label}: ${message}`));
    await page.evaluate(() => window.play.ready);
  };
  const pictures = [];
  const take = async (caption) => {
    const image = await page.screenshot();
    pictures.push({ caption, image: image.toString('base64'), fault: once(faults.splice(0)) });
  };
  try {
    await open();
    await take(label);
    for (const [index, list] of (isLevel ? lists : []).entries()) {
      if (index > 0) await open();
      await page.evaluate((list) => window.play.rehearsal.begin(list), list);
      for (const seconds of at.flatMap((list) => list.split(',').map(Number))) {
        await page.evaluate((seconds) => window.play.rehearsal.passTo(seconds), seconds);
        await page.evaluate(() => window.play.painter.settled());
        await take(`${label}, ${list} at ${seconds} s`);
      }
      await page.evaluate(() => window.play.rehearsal.finish());
      await page.evaluate(() => window.play.painter.settled());
      await take(`${label}, ${list}`);
    }
  } catch (error) {
    faults.push(error.message);
    await take(label);
  }
  await page.close();
  for (const { caption, fault } of pictures) {
    if (!fault) continue;
    console.error(`${caption}: ${fault}`);
    process.exitCode = 1;
  }
  return pictures;
}

/** A fault may come at each step of a level: telling it once, with its number, is enough. */
function once(faults) {
  const times = new Map();
  for (const fault of faults) times.set(fault, (times.get(fault) ?? 0) + 1);
  return [...times].map(([fault, count]) => (count > 1 ? `(${count} times) ${fault}` : fault)).join('\n');
}

async function drawSheet(pictures, file) {
  const figures = pictures.map(({ caption, image, fault }) => {
    const name = `<figcaption>${caption}${fault ? ' <b>(error)</b>' : ''}</figcaption>`;
    return `<figure><img src="data:image/png;base64,${image}">${poster ? '' : name}</figure>`;
  });
  const [columns, width] = poster ? [3, 300] : [Math.min(pictures.length, 6), WIDTH];
  const page = await browser.newPage({ viewport: { width: columns * (width + 20) + 20, height: 400 } });
  // A poster leaves out what the game's bars cover.
  await page.setContent(`<style>
    body { margin: 10px; display: flex; flex-wrap: wrap; align-items: flex-start; background: #fff; font: 16px sans-serif }
    figure { margin: 10px; width: ${width}px } img { width: 100%; display: block } b { color: #c00 }
    ${poster ? 'img { aspect-ratio: 2 / 3; object-fit: cover; object-position: 0 38%; border-radius: 16px }' : ''}
  </style>${figures.join('')}`);
  await page.screenshot({ path: file, fullPage: true });
}
