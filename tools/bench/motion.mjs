/*
 * Builds the page of moving sprites for production, serves it on a free port, lets it time itself
 * in the browser and prints the milliseconds a frame costs. The ratio is own by other: 2 ms
 * against 4 ms gives 0.50, so less than 1 means that this engine is the cheaper one.
 */
import { join } from 'node:path';
import { build, loadConfigFromFile } from 'vite';
import { ROOT } from '../install.mjs';
import { openPort, serve } from '../serve.mjs';

/** A thousand moving sprites, here and with the drawing library and GSAP alone. */
export async function compareMotion(browser, outDir) {
  console.log('1,000 sprites moved by tweens, a frame');
  const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' }, undefined, ROOT);
  const input = join(ROOT, 'tools/bench/motion.html');
  // The game's settings are loaded above and passed on with another input and folder; configFile:
  // false keeps Vite from reading the file again and merging it in twice.
  await build({
    ...config,
    configFile: false,
    logLevel: 'error',
    build: { ...config.build, outDir, emptyOutDir: true, rolldownOptions: { input } },
  });
  const server = serve(outDir, await openPort(0));
  const page = await browser.newPage();
  await page.goto(`http://localhost:${server.address().port}/tools/bench/motion.html`);
  await page.waitForFunction(() => window.compare);
  const { own, other, still } = await page.evaluate(() => window.compare());
  await page.close();
  server.close();
  console.log(`  this engine       ${own.toFixed(2)} ms`);
  console.log(`  PixiJS with GSAP  ${other.toFixed(2)} ms`);
  console.log(`  ratio             ${(own / other).toFixed(2)}`);
  console.log(`  once they stand   ${still.toFixed(3)} ms`);
}
