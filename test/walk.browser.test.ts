import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, serveBuild } from '../tools/browser.mjs';
import { Player } from '../tools/player.mjs';

let browser: Browser;
let game: Awaited<ReturnType<typeof serveBuild>>;
beforeAll(async () => {
  game = await serveBuild();
  browser = await openBrowser();
}, 300_000);
afterAll(async () => {
  await browser?.close();
  game?.close();
});

/** Opens the game as somebody who plays in English. */
async function visit(page: Page): Promise<Player> {
  const player = await Player.on(page);
  await page.goto(game.address, { waitUntil: 'commit' });
  return player;
}
const newPage = () => browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });

test('a newcomer meets the first puzzle after one tap, wins it, and goes on to the next', async () => {
  const page = await newPage();
  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  const player = await visit(page);
  await page.getByText('A word before you play').waitFor();

  await player.tap('btnStart0');
  await player.read('lblLevel', 'Level 1');
  await player.find('kvorm_qev_level-1');
  await player.drag('btnMeet', 'imgFrame');
  await player.tap('UIResultView/btnNext');
  await player.read('lblLevel', 'Level 2');
  expect(faults).toEqual([]);
});

test('if the line breaks before the game is there, it comes by itself once the line is back', async () => {
  const page = await newPage();
  const scripts = '**/assets/*.js';
  await page.route(scripts, (route) => route.abort());
  const player = await visit(page);
  await page.getByText('The game is stuck on its way').waitFor();
  await page.unroute(scripts);
  await player.tap('btnStart0');
  await player.read('lblLevel', 'Level 1');
});

test('who plays while a new version comes goes on with it where they were', async () => {
  const page = await newPage();
  const player = await visit(page);
  await player.tap('btnStart0');
  await player.find('kvorm_qev_level-1');
  // The same game under other names is a new version.
  await page.route('**', async (route) => {
    const url = route.request().url();
    if (url.includes('/assets/')) return route.fulfill({ status: 404 });
    const response = await route.fetch({ url: url.replace('/new/', '/assets/') });
    const isFont = url.endsWith('.woff2');
    return route.fulfill({
      response,
      body: isFont ? await response.body() : (await response.text()).replaceAll('assets/', 'new/'),
    });
  });
  await player.drag('btnMeet', 'imgFrame');
  await page.waitForFunction(() => document.querySelector('script[src*="/new/"]'));
  await player.read('lblLevel', 'Level 2');
});
