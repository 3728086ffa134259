/*
 * Plays the built game in a real browser as a player would, tapping nodes by name and reading
 * their texts. One served build and one browser are shared by the tests, while each test opens a
 * page of its own, whose storage starts empty. The first test follows a newcomer from the first
 * puzzle to the gold of a day's absence, and changes stored records instead of waiting. The second
 * one cuts off the files that load later, then lets them through.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, serveBuild } from '../../tools/browser.mjs';
import { Player } from '../../tools/player.mjs';

/**
 * In seconds, like the stored time of leaving: 24 * 3600 = 86400.
 */
const DAY = 24 * 3600;

let browser: Browser;
let game: Awaited<ReturnType<typeof serveBuild>>;
beforeAll(async () => {
  game = await serveBuild({ VITE_OFFICE: '1' });
  browser = await openBrowser();
}, 300_000);
afterAll(async () => {
  // Either may still be unset when the preparation failed, and a second error here would only hide
  // the first.
  await browser?.close();
  game?.close();
});

/** Changes a stored record. */
const rewrite = (page: Page, name: string, change: string) =>
  page.evaluate(
    `{ const record = JSON.parse(localStorage.getItem('${name}') ?? '{}'); ${change}; localStorage.setItem('${name}', JSON.stringify(record)); }`,
  );

test('a newcomer is led through the office, and finds gold there the next day', async () => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  const faults: string[] = [];
  // An uncaught error need not stop the taps, so the messages are gathered and the list has to be
  // empty at the end.
  page.on('pageerror', ({ message }) => faults.push(message));
  const player = await Player.on(page);
  // Takes pictures only when SHOTS names a folder; otherwise it does nothing.
  const shot = async (name: string) =>
    process.env.SHOTS && page.screenshot({ path: `${process.env.SHOTS}/${name}.png` });
  /** Reads what Mr Clever says: one tap shows it all, the next one goes on. */
  const listen = async (...texts: string[]) => {
    for (const text of texts) {
      await player.tap('UIGuide/textMask');
      await player.read('UIGuide/text', text);
      await shot(text.slice(0, 8));
      await player.tap('UIGuide/textMask');
    }
  };

  await page.goto(game.address);
  await player.tap('btnHome');
  await listen("Hello! I'm Mr Clever!", 'You look clever. Almost like me.', "Let's crack a few puzzles!");
  await player.tap('UIGuide/UIMapLevelPoint');
  await player.drag('btnMeet', 'imgFrame');
  await player.tap('UIResultView/btnMap');
  await shot('walk');
  await player.read('LevelGame/lblLevel', 'Level 2');

  // Saves playing the levels in between; the reload makes the game start from the changed record.
  await rewrite(page, 'vipra3', 'record.topLevels = { 1001: 5 }');
  await page.reload();
  await shot('start');
  await player.tap('btnHome');
  await player.read('UIItemReward/lblItemName', 'Mr Clever');
  await shot('reward');
  await player.tap('UIItemReward/lblTap');
  await listen(
    "Hey! I've got another idea!",
    'Why not open an office and sell our brilliant ideas?',
    "We'll be silly rich!",
  );
  await shot('toOffice');
  await player.tap('btnIdleGame');
  await listen(
    'Our very own ideas company! To work!',
    'Tap to write the plan. When it is done, we get paid!',
  );
  await shot('advice');
  for (let taps = 0; taps < 10; taps++) await player.tap('btnAdvice');
  await listen('Now train the adviser. Better advice, more gold!');
  await player.tap('btnAdviser');
  await shot('adviser');
  await player.tap('btnInfoUpgrade');
  await player.tap('btnInfoUpgrade');
  await player.read('UIAdviser/lblInfoCurrLevel', 'LV.3');
  await player.tap('btnClose');
  await listen('See? Three times as much for the same hot air!', 'Come back soon. We earn while you sleep!');
  await shot('end');
  // Beside the buttons nothing happens: the start screen behind would lead away.
  await player.tap('desk');
  await player.tap('btnAdvice');

  await page.goto('about:blank');
  // Storage belongs to the game's address and cannot be reached from the blank page, so the game
  // has to be open again before its record is changed.
  await page.goto(game.address);
  await rewrite(page, 'ls_vipra3_IdleGameData', `record.idleOfflineTime -= ${DAY}`);
  await page.reload();
  await player.tap('btnHome');
  await player.tap('btnIdleGame');
  await player.read('UIOfflineReward/lblOfflineGold', '25.92K');
  await shot('back');
  await player.tap('UIOfflineReward/btnReward');
  await shot('rich');
  expect(faults).toEqual([]);
}, 240_000);

test('it needs no further file to start, and whoever goes there without a line is told', async () => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  // The start page names the files it needs; whatever lies under /assets/ and is not named there
  // counts as a later one.
  const first = await (await fetch(game.address)).text();
  const others = (url: URL) => url.pathname.startsWith('/assets/') && !first.includes(url.pathname);
  await page.route(others, (route) => route.abort());
  const player = await Player.on(page);
  await page.goto(game.address);
  await player.tap('btnHome');
  await player.read(
    'FloatTextView/lblText',
    'That got lost on its way. Check your connection and tap again.',
  );
  await page.unroute(others);
  // Nobody reads that in less time. A quicker tap would be the second one of two.
  await page.waitForTimeout(1000);
  await player.tap('btnHome');
  // The guide shows that a second tap loads what the first one could not, without a reload.
  await player.find('UIGuide/textMask');
});
