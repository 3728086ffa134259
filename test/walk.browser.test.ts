import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../tools/browser.mjs';
import { Player } from '../tools/player.mjs';

let browser: Browser;
beforeAll(async () => {
  browser = await openBrowser();
});
afterAll(() => browser?.close());

/** Gives the page hands that know the answers. */
const answers = `
  import { Hands, perform } from '/src/engine/index.ts';
  import { answerOf } from '/src/level/rooms.ts';
  window.solve = async (id) => {
    const level = window.eyes.find('kvorm_qev_level' + id);
    await perform(new Hands(level), (await answerOf(id)).solve);
  };`;

test('a newcomer meets the first puzzle after one tap, wins it, and goes on to the next', async () => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  const player = await Player.on(page);
  await page.goto(inject('address'));

  await player.tap('btnStart0');
  await player.read('lblLevel', 'Level 1');
  await player.find('kvorm_qev_level-1');
  await page.addScriptTag({ type: 'module', content: answers });
  await page.waitForFunction(() => 'solve' in window);
  await page.evaluate(`solve('-1')`);
  await player.tap('UIResultView/btnNext');
  await player.read('lblLevel', 'Level 2');
  expect(faults).toEqual([]);
});
