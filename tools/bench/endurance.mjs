/*
 * Starts the game in a browser page, has a script play a hundred levels inside it, and prints the
 * two sets of counts that come back, side by side.
 */
import { serveDevelopment } from '../browser.mjs';
import { keepCanvases } from '../canvases.mjs';
import { Player } from '../player.mjs';
import { levelIds } from './levels.mjs';

/** What a hundred levels leave behind, beside ten. */
export async function countLeftovers(browser) {
  console.log('Alive after levels         10    100');
  const server = await serveDevelopment();
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  // Must come before goto, as init scripts only reach documents that are loaded later.
  await page.addInitScript(keepCanvases);
  const player = await Player.on(page);
  await page.goto(server.address);
  await player.tap('btnStart0');
  await player.find('kvorm_qev_level-1');
  // The development server hands this script the same modules that the game runs on, so it counts
  // the game's own objects.
  await page.addScriptTag({ type: 'module', url: '/tools/bench/endurance.ts' });
  await page.waitForFunction(() => window.endure);
  const [ten, hundred] = await page.evaluate((ids) => window.endure(ids), levelIds());
  await page.close();
  await server.close();
  for (const [kind, count] of Object.entries(ten))
    console.log(`  ${kind.padEnd(18)}${String(count).padStart(9)}${String(hundred[kind]).padStart(7)}`);
}
