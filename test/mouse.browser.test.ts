/*
 * Uses a real mouse on the served page: the right button, dragging and the wheel. One browser
 * serves all tests, while each test gets a new page and a player of its own.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, expect, inject, test } from 'vitest';
import { openBrowser } from '../tools/browser.mjs';
import { Player } from '../tools/player.mjs';

let browser: Browser;
let page: Page;
let player: Player;

beforeAll(async () => {
  browser = await openBrowser();
});
afterAll(() => browser?.close());
beforeEach(async () => {
  page = await browser.newPage({ viewport: { width: 1200, height: 800 } });
  player = await Player.on(page);
});

const visit = (address: string) => page.goto(inject('address') + address);

async function rightClick(path: string): Promise<void> {
  const { x, y } = await player.find(path);
  await page.mouse.click(x, y, { button: 'right' });
}

test('what was clicked with the right button by accident is carried all the same', async () => {
  await visit('/?level=-167');
  const { x, y } = await player.find('dream');
  await rightClick('dream');
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  // Pressed at +20, +20 and moved to -30, -80, the pointer goes 50 left and 100 up, and so must
  // the thing.
  await page.mouse.move(x - 30, y - 80, { steps: 10 });
  expect(await player.find('dream')).toEqual({ x: x - 50, y: y - 100 });
});

test('where two fingers play, the right button puts one down, and any click takes it away', async () => {
  await visit('/?level=-631');
  const dots = page.locator('.resting-finger');
  await rightClick('left-pad');
  expect(await dots.count()).toBe(1);
  await player.tap('left-pad');
  expect(await dots.count()).toBe(0);
  await rightClick('left-pad');
  await rightClick('left-pad');
  expect(await dots.count()).toBe(0);
  // The finger put down here stays on the left pad while the right one is tapped, so both are
  // touched at once.
  await rightClick('left-pad');
  await player.tap('right-pad');
  await player.find('fan-turning/guard');
});

test('the wheel rolls a list, also from beside the game', async () => {
  await visit('/?screen=UIGameModeSelect');
  const top = await player.find('GameModeScroll/rows');
  await page.mouse.move(20, 20);
  await page.mouse.wheel(0, 300);
  // The function runs inside the page and can't see the test's variables, so the expected height,
  // 300 less than before, is handed over as an argument.
  await page.waitForFunction(
    (y) => (window as any).eyes.placeOf('GameModeScroll/rows')?.y === y,
    top.y - 300,
  );
});
