/*
 * Plays the built game in a real browser, and uses page routes to lose, delay or spoil files, or
 * to put a new version in place of the old. All tests share one browser and one server, but each
 * opens a page with a context of its own. `deploy` changes what the server seems to hold,
 * `countLoads` tells whether the page was opened anew, and Player taps and reads. Of several
 * routes that match, the one added last is asked first: `fallback` hands on to the one before,
 * while `continue` goes straight to the server.
 */
import type { Browser, Page, Route } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { openBrowser, serveBuild } from '../tools/browser.mjs';
import { Player } from '../tools/player.mjs';

let browser: Browser;
let game: Awaited<ReturnType<typeof serveBuild>>;
beforeAll(async () => {
  game = await serveBuild();
  browser = await openBrowser();
}, 300_000);
afterAll(async () => {
  // Either may be unset if the setup failed halfway.
  await browser?.close();
  game?.close();
});

// `browser.newPage` makes a context for each page. Closing it drops the saved record and the
// routes, so no test meets those of another.
afterEach(() => Promise.all(browser.contexts().map((context) => context.close())));

/** Opens the game as somebody who plays in English. */
async function visit(page: Page, address = game.address): Promise<Player> {
  const player = await Player.on(page);
  // Goes on as soon as the answer begins to arrive. Some tests hold files back, and waiting for
  // the page to load in full could take as long as they do.
  await page.goto(address, { waitUntil: 'commit' });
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
  // Asked at the end, so that errors from the whole way count.
  expect(faults).toEqual([]);
});

test('the game also plays in a folder of a server', async () => {
  const page = await newPage();
  const folder = `${game.address}/games/quarzel/`;
  await page.route('**', async (route) => {
    // Below the folder, `assets/a.js` remains and is fetched from the root of the server. An
    // address outside it has no second piece and gets a 404, so a path that starts at the server's
    // root would fail here.
    const file = route.request().url().split(folder)[1];
    if (file === undefined) return route.fulfill({ status: 404 });
    await route.fulfill({ response: await route.fetch({ url: `${game.address}/${file}` }) });
  });
  const player = await visit(page, folder);
  await player.tap('btnStart0');
  await player.drag('btnMeet', 'imgFrame');
  await player.tap('UIResultView/btnNext');
  await player.find('kvorm_qev_level-167');
});

/** Counts how often the page was loaded. */
function countLoads(page: Page): () => number {
  let loads = 0;
  // Only navigations count, reloads among them; scripts and other files add 0.
  page.on('request', (request) => void (loads += Number(request.isNavigationRequest())));
  return () => loads;
}

/** In turns a file is not there, the line breaks, and somebody else answers. */
const ways = [
  (route: Route) => route.fulfill({ status: 404 }),
  (route: Route) => route.abort(),
  (route: Route) => route.fulfill({ body: '<p>Log in', contentType: 'text/html' }),
];

test('files that get lost are told of, and the game comes by itself once they can be had', async () => {
  const page = await newPage();
  const loads = countLoads(page);
  const found = new Set<string>();
  const missing = new Set<string>();
  await page.route('**/assets/*', (route) => {
    const { pathname } = new URL(route.request().url());
    // Only files that `find` has released get through.
    if (found.has(pathname)) return route.continue();
    missing.add(pathname);
    // The file is added before the choice, so the first one lost has size 1 and breaks the line,
    // the second gets the foreign page and the third a 404.
    return ways[missing.size % ways.length](route);
  });
  /** All that was asked for in vain can be had. */
  const find = () => {
    // Releases only what has been missed up to now. Files asked for later get lost again, which is
    // why the test calls this once for each stage.
    for (const file of missing) found.add(file);
  };
  const player = await visit(page);
  await page.getByText('The game is stuck on its way').waitFor();
  // The page asks again and again, and stays.
  await page.waitForTimeout(5000);
  // Still the first load: the page has asked again for its files without opening itself anew.
  expect(loads()).toBe(1);
  find();

  await player.tap('btnStart0');
  await player.read(
    'FloatTextView/lblText',
    'That got lost on its way. Check your connection and tap again.',
  );
  // The tap on start has asked for files that weren't among those released before.
  find();
  await player.find('kvorm_qev_level-1');

  await player.drag('btnMeet', 'imgFrame');
  await player.tap('UIResultView/btnNext');
  await player.read('FloatTextView/lblText', 'This level got lost on its way. Try a restart.');
  find();
  await player.find('kvorm_qev_level-167');
  // The first visit, and one renewal on the way.
  expect(loads()).toBe(2);

  // Also when a single request fails the next time.
  await page.route('**/assets/game-*', (route) => route.abort(), { times: 1 });
  await page.reload();
  await player.find('btnStart0');
  // Two from before, the reload just above, and one more that the page makes by itself after the
  // lost request.
  expect(loads()).toBe(4);
});

test('a level that comes slowly is told of, and waited for', async () => {
  const page = await newPage();
  const loads = countLoads(page);
  await page.route('**/assets/level-167-*', async (route) => {
    // Long enough for the message to come first. The level then has to appear without a new load
    // of the page.
    await page.waitForTimeout(12_000);
    await route.continue();
  });
  const player = await visit(page);
  await player.tap('btnStart0');
  await player.drag('btnMeet', 'imgFrame');
  await player.tap('UIResultView/btnNext');
  await player.read('FloatTextView/lblText', 'This level got lost on its way. Try a restart.');
  await player.find('kvorm_qev_level-167');
  expect(loads()).toBe(1);
  // A route may still be waiting out its 12 seconds when the page closes, and its error must not
  // fail the test.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a script that can be had but not run is told of, and comes by itself once it runs', async () => {
  const page = await newPage();
  const loads = countLoads(page);
  // The script arrives with a good status but ends in the middle of a statement, so the fault
  // shows only when the browser parses it.
  await page.route('**/assets/*.js', (route) =>
    route.fulfill({ body: 'export const half =', contentType: 'text/javascript' }),
  );
  const player = await visit(page);
  await page.getByText('Please reload the page').waitFor();
  await page.waitForTimeout(3000);
  // The page has opened itself anew once, and then stayed as it was.
  expect(loads()).toBe(2);
  // From here on the real scripts come, and the third load succeeds.
  await page.unrouteAll();
  await player.find('btnStart0');
  expect(loads()).toBe(3);
});

test('a first visitor who meets a server in the middle of a roll-out waits for the game, and gets it', async () => {
  const page = await newPage();
  const loads = countLoads(page);
  // Has to come before the route for the page, which is then asked first and can hand on to this
  // one.
  await deploy(page);
  // The page itself still comes from the old server, as often as it is opened; who asks for it otherwise meets the new one.
  await page.route(`${game.address}/`, (route) =>
    route.request().isNavigationRequest() && loads() < 3 ? route.continue() : route.fallback(),
  );
  const player = await visit(page);
  await page.getByText('The game is stuck on its way').waitFor();
  await isNew(page);
  await player.find('btnStart0');
  // The first two loads got the old page, whose files are gone. The third is the first navigation
  // that reaches the new one.
  expect(loads()).toBe(3);
});

test('who comes with a browser that draws no WebGL is not told to wait', async () => {
  const page = await newPage();
  // Runs before the scripts of the page, and refuses every kind of canvas context, not only WebGL.
  await page.addInitScript('HTMLCanvasElement.prototype.getContext = () => null');
  await visit(page);
  await page.getByText("This browser can't play the game").waitFor();
});

test('who comes with a browser that reads no script is told so in each language', async () => {
  // Without scripts, the lines have to stand in the HTML itself.
  const page = await browser.newPage({ javaScriptEnabled: false });
  await page.goto(game.address);
  for (const line of [
    '这个浏览器玩不了这个游戏',
    "This browser can't play the game",
    'このブラウザでは遊べません',
  ])
    await page.getByText(line).waitFor();
});

test('where letters are silent, the browser lends its own', async () => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'zh-CN' });
  // Neither answers nor fails the request, so the letters stay on their way for good, and the game
  // has to start without them.
  await page.route('**/assets/_letters*', () => {});
  await (await visit(page)).find('btnStart0');
});

/** The same game under other names is a new version. */
async function deploy(page: Page): Promise<void> {
  const answer = async (route: Route) => {
    const url = route.request().url();
    // Files under their old names are gone: `assets/a.js` gets a 404, `assets/new/a.js` doesn't.
    if (/assets\/(?!new)/.test(url)) return route.fulfill({ status: 404 });
    // The new name leads to the old file: `assets/new/a.js` is fetched as `assets/a.js`. The names
    // within its text are changed too, so whatever it asks for is new as well.
    const response = await route.fetch({ url: url.replace('/new/', '/') });
    // A font goes on as bytes, since reading it as text would spoil it.
    const isFont = url.endsWith('.woff2');
    return route.fulfill({
      response,
      body: isFont ? await response.body() : (await response.text()).replaceAll('assets/', 'assets/new/'),
    });
  };
  // A page that comes anew no longer waits for what the old one has asked for.
  await page.route('**', (route) => answer(route).catch(() => {}));
}
/**
 * Waits until the page has a script with a new name, which only a page from after `deploy` has.
 */
const isNew = (page: Page) => page.waitForFunction(() => document.querySelector('script[src*="/new/"]'));

test('who plays while a new version comes goes on with it where they were', async () => {
  const page = await newPage();
  const loads = countLoads(page);
  const player = await visit(page);
  await player.tap('btnStart0');
  await player.find('kvorm_qev_level-1');
  // The first level is already there. Whatever the old page asks for from now on under its old
  // names is missing.
  await deploy(page);
  await player.drag('btnMeet', 'imgFrame');
  // Nothing is missed as long as somebody reads.
  await player.find('UIHomeBtn/btnHome');
  await page.waitForTimeout(2000);
  // Neither a reload nor a message, although the new version has been out for a while.
  expect([loads(), await page.evaluate("eyes.find('FloatTextView')")]).toEqual([1, null]);
  await player.tap('UIResultView/btnNext');
  await isNew(page);
  await player.read('lblLevel', 'Level 2');
  // The change of version took one load, and it led to the level that was to come next.
  expect(loads()).toBe(2);
});

test('while old and new servers answer by turns one game goes on, and has the skip that was paid', async () => {
  const page = await newPage();
  const player = await visit(page);
  await player.find('btnStart0');
  // Keeps the rest of the record and sets only `key2`. The reload below makes the game start from
  // it.
  await page.evaluate(
    "localStorage.setItem('vipra3', JSON.stringify({ ...JSON.parse(localStorage.vipra3), key2: 150 }))",
  );
  // Set up before the reload that causes the answer, which could otherwise be over before anybody
  // waits for it.
  const skip = page.waitForResponse(/assets\/skip-/);
  // Keeps the next level from being there already. Only the old name is hit, as the new version
  // has the level under `assets/new/`.
  await page.route('**/assets/level-167-*', (route) => route.abort());
  await page.reload();
  await player.tap('btnStart0');
  // The code for skipping has to be there before `deploy`, after which its old name gives a 404.
  await skip;
  await deploy(page);
  // Whoever asks for the page meets the new server first, and then the old one for a while.
  let isOldGone = false;
  // Counts every request for the page, navigation or not. Number 0 goes to the new server, the
  // later ones to the old until `isOldGone` is set.
  let pages = 0;
  await page.route(`${game.address}/`, (route) =>
    pages++ === 0 || isOldGone ? route.fallback() : route.continue(),
  );
  await player.tap('btnNext');
  await player.tap('UISkipView/btnOK');
  await player.tap('UIResultView/btnNext');
  // One answer from the new server and three from the old have to pass before the old one goes.
  await expect.poll(() => pages, { timeout: 60_000 }).toBe(4);
  // A second canvas would mean that another game had been started in the same page.
  expect(await page.evaluate("document.querySelectorAll('canvas').length")).toBe(1);
  isOldGone = true;
  await isNew(page);
  await player.read('lblLevel', 'Level 2');
  // 150 less 100: the skip was paid once, and the payment outlived the change of version.
  expect(await page.evaluate('JSON.parse(localStorage.vipra3).key2')).toBe(50);
});

test('a new version waits for the end of a video, and takes nothing that it has earned', async () => {
  const page = await newPage();
  // The old version can't get the next level, and so has a reason to change to the new one.
  await page.route('**/assets/level-167-*', (route) => route.abort());
  const player = await visit(page);
  const video = page.waitForResponse(/assets\/videoCard-/);
  await player.tap('btnStart0');
  // What the video needs has to be loaded while its old name still works.
  await video;
  await deploy(page);
  // Added after `deploy`, so it is asked first: it holds each new script for 4 seconds and then
  // lets `deploy` answer. That leaves time to start the video before the new version is ready.
  await page.route('**/new/*.js', async (route) => {
    await page.waitForTimeout(4000);
    await route.fallback();
  });
  await player.drag('btnMeet', 'imgFrame');
  await player.tap('UIResultView/btnNext');
  await player.read('FloatTextView/lblText', 'This level got lost on its way. Try a restart.');
  // The button for the video belongs to the level, so the result has to be gone before the tap.
  await page.waitForFunction("!eyes.find('UIResultView')");
  await player.tap('LevelGame/btnVideo');
  await isNew(page);
  await player.read('lblLevel', 'Level 2');
  // Read from the new version, so what the video earned has come across.
  await player.read('LevelGame/lblKey', '50');
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('where nothing can be saved, it is told, and no new version takes what was won', async () => {
  const page = await newPage();
  // Writing fails as it does with a full storage, while reading still works.
  await page.addInitScript("Storage.prototype.setItem = () => { throw new Error('It is full.'); }");
  const loads = countLoads(page);
  const player = await visit(page);
  await player.tap('btnStart0');
  await player.find('kvorm_qev_level-1');
  await deploy(page);
  await player.drag('btnMeet', 'imgFrame');
  await player.read(
    'FloatTextView/lblText',
    "New progress can't be saved here. Close the page, and it's gone.",
  );
  await player.tap('UIResultView/btnNext');
  await player.read('FloatTextView/lblText', 'This level got lost on its way. Try a restart.');
  await page.waitForTimeout(2000);
  // The next level is missing under its old name, yet the page stays: a reload would lose progress
  // that exists only in memory.
  expect(loads()).toBe(1);
});
