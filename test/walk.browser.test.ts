import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../tools/browser.mjs';

/** What the page offers to the test. */
interface Guide {
  /** The middle of a node that is on show, in the window; nothing while it still moves. */
  placeOf(path: string): { x: number; y: number } | null;
  read(path: string): string | undefined;
  solve(level: string): Promise<void>;
}
declare const window: { guide: Guide };

const guide = `
  import { engine, Hands, Label, perform } from '/src/engine/index.ts';
  import { answerOf } from '/src/level/rooms.ts';

  const named = (node, name) => {
    if (!node.activeInHierarchy) return null;
    if (node.name === name) return node;
    for (const child of node.children) {
      const found = named(child, name);
      if (found) return found;
    }
    return null;
  };
  const find = (path) => path.split('/').reduce((node, name) => node && named(node, name), engine.scene);

  const seen = {};
  window.guide = {
    placeOf(path) {
      const node = find(path);
      if (!node) return null;
      const { left, top, width, height } = document.querySelector('canvas').getBoundingClientRect();
      const box = node.worldBox();
      const scale = width / engine.scene.child('Canvas').width;
      const x = Math.round(left + (box.x + box.width / 2) * scale);
      const y = Math.round(top + height - (box.y + box.height / 2) * scale);
      const before = seen[path];
      seen[path] = x + ' ' + y;
      return seen[path] === before ? { x, y } : null;
    },
    read: (path) => find(path)?.getComponent(Label)?.string,
    async solve(level) {
      await perform(new Hands(find('kvorm_qev_level' + level)), (await answerOf(level)).solve);
    },
  };`;

let browser: Browser;
let page: Page;
const faults: string[] = [];

beforeAll(async () => {
  browser = await openBrowser();
  page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'en-GB' });
  page.on('pageerror', ({ message }) => faults.push(message));
  await page.goto(inject('address'));
  await page.waitForFunction(() => 'play' in window);
  await page.addScriptTag({ type: 'module', content: guide });
  await page.waitForFunction(() => 'guide' in window);
});
afterAll(() => browser?.close());

const shown = (path: string) =>
  page.waitForFunction((path) => window.guide.placeOf(path), path, { polling: 200 });
const reads = (path: string, text: string) =>
  page.waitForFunction(([path, text]) => window.guide.read(path) === text, [path, text]);

async function tap(path: string): Promise<void> {
  const { x, y } = (await (await shown(path)).jsonValue())!;
  await page.touchscreen.tap(x, y);
}

test('a newcomer meets the first puzzle after one tap, wins it, and goes on to the next', async () => {
  await tap('btnStart0');
  await reads('lblLevel', 'Level 1');
  await shown('kvorm_qev_level-1');
  await page.evaluate(() => window.guide.solve('-1'));
  await tap('UIResultView/btnNext');
  await reads('lblLevel', 'Level 2');
  expect(faults).toEqual([]);
});
