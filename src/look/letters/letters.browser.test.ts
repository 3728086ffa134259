/*
 * Checks in a real browser that `lettersFor` makes a text drawable and that `advance` foretells
 * its width. The hooks open one page and hang the letters module on its `window`; each case then
 * fetches, draws and measures inside that page.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../../../tools/browser.mjs';
import { fontOf } from '../../language/fonts';
import type * as Letters from './index';

let browser: Browser;
let page: Page;

beforeAll(async () => {
  browser = await openBrowser();
  page = await browser.newPage();
  // A small file from the same server is enough of a page: `/src/...` then resolves against its
  // address.
  await page.goto(`${inject('address')}/package.json`);
  const content = `import * as letters from '/src/look/letters/index.ts'; Object.assign(window, { letters })`;
  await page.addScriptTag({ type: 'module', content });
  // The module loads asynchronously, so the tests must wait until it has set `letters`.
  await page.waitForFunction(() => 'letters' in window);
});
afterAll(() => browser?.close());

test.each([
  ['zh', '谁说地鼠一定在洞里？'],
  ['en', 'Who says moles stay in their holes?'],
  ['tw', '誰說地鼠一定在洞裡？'],
  ['ja', 'モグラは穴の中とは限らない。'],
  ['ko', '두더지가 꼭 굴속에 있을까?'],
  ['de', '„Schöne Grüße“, sagt er.'],
])('letters in %s are there when they are drawn, as wide as they are laid out', async (language, text) => {
  // This function runs in the page and sees nothing from this file but the font and text passed to
  // it.
  const drawn = await page.evaluate(
    async ([font, text]) => {
      const { advance, fontFamily, lettersFor } = (window as unknown as { letters: typeof Letters }).letters;
      await lettersFor(text, font as Letters.Font);
      const context = document.createElement('canvas').getContext('2d')!;
      context.font = `100px ${fontFamily(font as Letters.Font)}, monospace`;
      // Widths are summed sign by sign, which leaves no place for kerning between pairs.
      context.fontKerning = 'none';
      const laidOut = [...text].reduce(
        (width, character) => width + 100 * advance(character, font as Letters.Font),
        0,
      );
      return {
        width: context.measureText(text).width,
        laidOut,
        isReady: lettersFor(text, font as Letters.Font) === null,
      };
    },
    [fontOf(language), text],
  );
  // A failed fetch also resolves, so only a second call that answers null shows that the letters
  // arrived.
  expect(drawn.isReady).toBe(true);
  // Two digits allow a difference below 0.005: under 5 pixels in 1000.
  expect(drawn.width / drawn.laidOut).toBeCloseTo(1, 2);
});
