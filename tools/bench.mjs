// `npm run bench`: speed and size of the game, as figures and ratios.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, loadConfigFromFile } from 'vite';
import { openBrowser } from './browser.mjs';
import { ROOT } from './install.mjs';
import { serve } from './serve.mjs';

const folder = mkdtempSync(join(tmpdir(), 'bench-'));
const browser = await openBrowser();
try {
  await compareMotion();
} finally {
  await browser.close();
  rmSync(folder, { recursive: true });
}

/** A thousand moving sprites, here and with the drawing library and GSAP alone. */
async function compareMotion() {
  const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' }, undefined, ROOT);
  const outDir = join(folder, 'motion');
  const input = join(ROOT, 'tools/bench/motion.html');
  await build({
    ...config,
    configFile: false,
    logLevel: 'warn',
    build: { ...config.build, outDir, emptyOutDir: true, rolldownOptions: { input } },
  });
  const { own, other, still } = await onPage(outDir, '/tools/bench/motion.html', async (page) => {
    await page.waitForFunction(() => window.compare);
    return page.evaluate(() => window.compare());
  });
  console.log('1,000 sprites moved by tweens, a frame');
  console.log(`  this engine       ${own.toFixed(2)} ms`);
  console.log(`  PixiJS with GSAP  ${other.toFixed(2)} ms`);
  console.log(`  ratio             ${(own / other).toFixed(2)}`);
  console.log(`  once they stand   ${still.toFixed(4)} ms`);
}

/** Serves a folder and does something on one of its pages. */
async function onPage(served, path, act) {
  const server = await serve(served, 0);
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  page.on('pageerror', ({ message }) => console.error(message));
  try {
    await page.goto(`http://localhost:${server.address().port}${path}`);
    return await act(page);
  } finally {
    await page.close();
    server.close();
  }
}
