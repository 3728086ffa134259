import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../../../tools/browser.mjs';
import type { playVideo } from './videoCard';

let browser: Browser;
let page: Page;

beforeAll(async () => {
  browser = await openBrowser();
  page = await browser.newPage();
  await page.goto(`${inject('address')}/package.json`);
  const content = `import { playVideo } from '/src/platform/page/videoCard.ts'; Object.assign(window, { playVideo })`;
  await page.addScriptTag({ type: 'module', content });
  await page.waitForFunction(() => 'playVideo' in window);
});
afterAll(() => browser?.close());

/** Plays the video and tells how it ended and how many seconds it took. */
const watch = () =>
  page.evaluate(async () => {
    const start = performance.now();
    const { playVideo: play } = window as unknown as { playVideo: typeof playVideo };
    const video = play();
    // What is tapped at the very beginning was meant for the game.
    document.body.lastElementChild!.shadowRoot!.querySelector('button')!.click();
    const isWatched = await video;
    return { isWatched, seconds: (performance.now() - start) / 1000 };
  });

test('the video counts five seconds down and is gone', async () => {
  const { isWatched, seconds } = await watch();
  expect(isWatched).toBe(true);
  expect(seconds).toBeGreaterThan(5);
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('who closes it early has not seen it', async () => {
  const video = watch();
  // Longer than the card is deaf.
  await page.waitForTimeout(700);
  await page.getByRole('button').click();
  const { isWatched, seconds } = await video;
  expect(isWatched).toBe(false);
  expect(seconds).toBeLessThan(5);
});
