/*
 * Plays the real video card in a real browser, with real time. The setup loads the module into an
 * otherwise idle page and hangs `playVideo` on its window, where `watch` calls it and measures
 * from inside the page.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../../../tools/browser.mjs';
import type { playVideo } from './videoCard';

let browser: Browser;
let page: Page;

beforeAll(async () => {
  browser = await openBrowser();
  page = await browser.newPage();
  // Any plain file of the server will do: it gives the page the origin from which `/src/` is
  // imported, without starting the game.
  await page.goto(`${inject('address')}/package.json`);
  const content = `import { playVideo } from '/src/platform/page/videoCard.ts'; Object.assign(window, { playVideo })`;
  await page.addScriptTag({ type: 'module', content });
  await page.waitForFunction(() => 'playVideo' in window);
});
afterAll(() => browser?.close());

/** Plays the video and tells after how many seconds it was watched, and over. */
const watch = () =>
  page.evaluate(async () => {
    const start = performance.now();
    const { playVideo: play } = window as unknown as { playVideo: typeof playVideo };
    // Stays 0 unless the card reports that it was watched.
    let watched = 0;
    const now = () => (performance.now() - start) / 1000;
    const video = play(() => {
      watched = now();
    });
    // What is tapped at the very beginning was meant for the game.
    document.body.lastElementChild!.shadowRoot!.querySelector('button')!.click();
    await video;
    return { watched, seconds: now() };
  });

test('the video counts five seconds down, is watched before its audience cheers, and is gone', async () => {
  const { watched, seconds } = await watch();
  expect(watched).toBeGreaterThan(5);
  // Cheering takes 450 ms and leaving 250, together 0.7 seconds.
  expect(seconds - watched).toBeGreaterThan(0.6);
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('who closes it early has not seen it', async () => {
  // Not awaited yet, because the button must be clicked while the video runs.
  const video = watch();
  // Longer than the card is deaf.
  await page.waitForTimeout(700);
  await page.getByRole('button').click();
  const { watched, seconds } = await video;
  expect(watched).toBe(0);
  expect(seconds).toBeLessThan(5);
});
