// `npm run bench`: speed and size of the game, as figures and ratios.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { countLeftovers } from './bench/endurance.mjs';
import { compareMotion } from './bench/motion.mjs';
import { growGold } from './bench/office.mjs';
import { weighGame } from './bench/traffic.mjs';
import { openBrowser } from './browser.mjs';

console.log('This takes seven minutes or so. Each heading comes before its figures are measured.');
// Needs neither browser nor folder, so it runs before there is anything to clear away.
await growGold();
const folder = mkdtempSync(join(tmpdir(), 'bench-'));
const browser = await openBrowser();
// A measurement that fails still closes the browser and removes the folder. Both builds empty
// their target first, hence a subfolder for each.
try {
  await weighGame(browser, join(folder, 'game'));
  await countLeftovers(browser);
  await compareMotion(browser, join(folder, 'motion'));
} finally {
  await browser.close();
  rmSync(folder, { recursive: true });
}
