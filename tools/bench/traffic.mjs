import { build } from 'vite';
import { ROOT } from '../install.mjs';
import { Player } from '../player.mjs';
import { openPort, serve } from '../serve.mjs';
import { levelIds } from './levels.mjs';

/** A phone of some years ago on a slow line: bytes a second, and milliseconds for the way there and back. */
const LINE = { offline: false, downloadThroughput: 200_000, uploadThroughput: 50_000, latency: 100 };
const SLOWER = 4;

/** So many first visits are timed, as the browser itself still starts during the first one. */
const VISITS = 5;

/** How long a player waits on a slow phone, and what the second puzzle costs, in the middle one of several visits. */
async function timeFirstVisit(browser, address) {
  console.log('On a slow phone, at 200 KB/s');
  const visits = [];
  while (visits.length < VISITS) visits.push(await visit(browser, address));
  const middle = (figure) => visits.map((each) => each[figure]).sort((a, b) => a - b)[VISITS >> 1];
  const [seconds, size] = [(figure) => `${middle(figure).toFixed(1)} s`, (figure) => `${middle(figure)} KB`];
  console.log(`  something to see  ${seconds('seen')}`);
  console.log(`  start screen      ${seconds('ready')}`);
  console.log(
    `  first puzzle      ${seconds('playable')}, ${size('first')}, in ${middle('requests')} requests`,
  );
  console.log(`  second puzzle     ${size('second')}, in ${middle('further')} requests`);
}

/** A first visit with nothing kept from another: what it took, in seconds, KB and requests. */
async function visit(browser, address) {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 }, locale: 'en-GB' });
  const traffic = await watchTraffic(page);
  await traffic.network.send('Network.emulateNetworkConditions', LINE);
  await traffic.network.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const player = await Player.on(page);
  const start = performance.now();
  const passed = () => (performance.now() - start) / 1000;
  await page.goto(address, { waitUntil: 'commit' });
  await player.find('btnStart0');
  await player.settled();
  const ready = passed();
  await player.tap('btnStart0');
  await player.find('kvorm_qev_level-1');
  await player.settled();
  const playable = passed();
  const { bytes, requests } = traffic;
  await page.evaluate(openLevel, '-167');
  const seen = await page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0].startTime / 1000,
  );
  await page.close();
  const [first, second] = [bytes, traffic.bytes - bytes].map((each) => Math.round(each / 1024));
  return { seen, ready, playable, first, requests, second, further: traffic.requests - requests };
}

/** What travels until the first puzzle stands, and for each further one. */
export async function weighGame(browser, outDir) {
  console.log('Building the game ...');
  await build({ root: ROOT, logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const server = serve(outDir, await openPort(0));
  const address = `http://localhost:${server.address().port}/`;
  await timeFirstVisit(browser, address);
  console.log('The first puzzle stands');
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const traffic = await watchTraffic(page);
  const player = await Player.on(page);
  await page.goto(address);
  await player.tap('btnStart0');
  await player.find('kvorm_qev_level-1');
  await player.settled();
  console.log(
    `  over the wire     ${Math.round(traffic.bytes / 1024)} KB of 400, in ${traffic.requests} requests`,
  );

  const ids = levelIds();
  console.log(`A further level, of ${ids.length}`);
  await page.waitForLoadState('networkidle');
  const further = [];
  for (const id of ids) {
    const before = traffic.requests;
    const time = await page.evaluate(openLevel, id);
    further.push({ id, time, requests: traffic.requests - before });
  }
  const times = further.map(({ time }) => time).sort((a, b) => a - b);
  const most = further.reduce((a, b) => (b.requests > a.requests ? b : a));
  console.log(`  requests          ${most.requests} at most (${most.id}), besides letters`);
  console.log(
    `  tap to open level ${times[times.length >> 1].toFixed(0)} ms, ${times.at(-1).toFixed(0)} ms at most`,
  );
  await page.close();
  server.close();
}

/** Counts what comes over the wire; letters count as bytes, not as requests. */
async function watchTraffic(page) {
  const network = await page.context().newCDPSession(page);
  const traffic = { network, bytes: 0, requests: 0 };
  await network.send('Network.enable');
  const travelling = new Set();
  network.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (!request.url.startsWith('http')) return;
    travelling.add(requestId);
    if (!/\.(woff2|css)$|letters/.test(request.url)) traffic.requests++;
  });
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (travelling.has(requestId)) traffic.bytes += encodedDataLength;
  });
  return traffic;
}

/** Runs in the page: opens a level in the game's own runner and tells how long that took. */
async function openLevel(id) {
  const runner = window.eyes.component('levelNode', 'LevelGameView');
  const start = performance.now();
  runner.loadLevelByInstID(id);
  const isOpen = () => runner.dict.levelNode.children.some(({ name }) => name.endsWith(`level${id}`));
  while (!isOpen()) await new Promise(requestAnimationFrame);
  await window.play.painter.settled();
  return performance.now() - start;
}
