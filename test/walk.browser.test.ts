import type { Browser } from 'playwright-core';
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

test('a newcomer meets the first puzzle after one tap, wins it, and goes on to the next', async () => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  const player = await Player.on(page);
  await page.goto(game.address, { waitUntil: 'commit' });
  await page.getByText('A word before you play').waitFor();

  await player.tap('btnStart0');
  await player.read('lblLevel', 'Level 1');
  await player.find('kvorm_qev_level-1');
  await player.drag('btnMeet', 'imgFrame');
  await player.tap('UIResultView/btnNext');
  await player.read('lblLevel', 'Level 2');
  expect(faults).toEqual([]);
});
