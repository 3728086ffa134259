/*
 * Plays the built game in browsers, and searches its scripts for what older iPhones lack. One
 * server holds the build for all tests; each visit puts a line of its own between server and page,
 * which may spoil files by their path. A player then taps, drags and reads on the page. Where the
 * old Chromium can't run, its tests are skipped.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest';
import { openBrowser, serveBuild } from '../tools/browser.mjs';
import { findDriven } from '../tools/browsers/driven.mjs';
import { openLine } from '../tools/browsers/line.mjs';
import { canRunOldChromium, installOldChromium, openOldChromium } from '../tools/browsers/oldChromium.mjs';
import { Player } from '../tools/player.mjs';

async function openChromium() {
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  // Whoever gets the page never sees its browser, so closing the one has to close the other.
  page.once('close', () => void browser.close());
  return page;
}

const others = process.env.BROWSERS ? { "today's Chromium": openChromium, ...findDriven() } : {};
const browsers = { 'the Chromium of 2020': openOldChromium, ...others };

let game: Awaited<ReturnType<typeof serveBuild>>;
beforeAll(async () => {
  if (canRunOldChromium) installOldChromium();
  else console.warn('The Chromium of 2020 is made for Linux on x64: here the game is NOT tried in it.');
  game = await serveBuild();
}, 300_000);
afterAll(() => game?.close());

// The first pattern wants = or ! after the opening, so named groups pass.
test.each([
  ['a pattern that looks behind: iPhones read no script with one before iOS 16.4', /\(\?<[=!]/],
  [
    'what makes pictures without the page: iPhones have it since iOS 15 and 16.4',
    /createImageBitmap|new OffscreenCanvas/,
  ],
])('no script has %s', (_, unknown) => {
  const folder = join(game.folder, 'assets');
  const scripts = readdirSync(folder).filter((file) => file.endsWith('.js'));
  // With no scripts at all, the next check would hold for nothing.
  expect(scripts.length).toBeGreaterThan(0);
  expect(scripts.filter((file) => unknown.test(readFileSync(join(folder, file), 'utf8')))).toEqual([]);
});

describe.each(Object.entries(browsers))('%s', (_name, open) => {
  const isHere = open !== openOldChromium || canRunOldChromium;
  let page: Awaited<ReturnType<typeof open>>;
  let player: Player;
  let line: Awaited<ReturnType<typeof openLine>> | undefined;

  // A fate is asked for by path; undefined lets the file through. The player is set on the page
  // before the address is opened.
  async function visit(fate: (path: string) => string | undefined = () => undefined) {
    line = await openLine(game.address, fate);
    page = await open();
    player = await Player.on(page);
    await page.goto(line.address);
  }
  afterEach(async () => {
    await page?.close();
    line?.close();
  });

  test.runIf(isHere)('the first puzzles are won, and a hint is bought', async () => {
    await visit();
    await player.tap('btnStart0');
    await player.read('lblLevel', 'Level 1');
    await player.find('kvorm_qev_level-1');
    await player.drag('btnMeet', 'imgFrame');
    await player.tap('UIResultView/btnNext');
    // On its way out it still takes what is tapped.
    await player.miss('UIResultView');
    await player.read('lblLevel', 'Level 2');
    await player.find('kvorm_qev_level-167');
    await player.tap('btnTips');
    await player.tap('UITipsView/btnBack');
    await player.miss('UITipsView');
    await player.drag('dream', 'mouth');
    await player.find('UIResultView/btnNext');
    // Where no picture can be drawn, all of this can be played blindly.
    expect(await player.faults()).toEqual([]);
  });

  test.runIf(isHere)('what got lost on its way or came damaged is had again', async () => {
    const fates = ['broken off', 'damaged', 'missing', 'strange'];
    const found = new Set<string>();
    const lost = new Set<string>();
    let isMended = false;
    const find = () => {
      for (const file of lost) found.add(file);
    };
    // A file is lost until find has noted it, so each stage loses the files it is the first to ask
    // for. The count includes the new file: the first to be lost is damaged, the second missing,
    // the fourth broken off.
    await visit((path) => {
      if (isMended || !path.startsWith('/assets/') || found.has(path)) return;
      lost.add(path);
      return fates[lost.size % fates.length];
    });
    await page.waitForFunction(() =>
      /stuck on its way/.test(document.querySelector('#greeting')!.textContent!),
    );
    // From here on the files lost so far arrive. The test doesn't open the page anew, so the page
    // has to ask for them again itself.
    find();

    await player.tap('btnStart0');
    await player.read(
      'FloatTextView/lblText',
      'That got lost on its way. Check your connection and tap again.',
    );
    find();
    await player.read('lblLevel', 'Level 1');
    await player.find('kvorm_qev_level-1');

    await player.drag('btnMeet', 'imgFrame');
    await player.tap('UIResultView/btnNext');
    await player.read('FloatTextView/lblText', 'This level got lost on its way. Try a restart.');
    isMended = true;
    await player.find('kvorm_qev_level-167');
  });

  test.runIf(isHere)('a level for whose file nobody answers comes all the same', async () => {
    const asked: string[] = [];
    // push returns the new length, so only the first request for the file stays silent and the
    // second is let through.
    await visit((path) => (path.includes('level-167-') && asked.push(path) === 1 ? 'silent' : undefined));
    await player.tap('btnStart0');
    await player.drag('btnMeet', 'imgFrame');
    await player.tap('UIResultView/btnNext');
    await player.find('kvorm_qev_level-167');
  });
});
