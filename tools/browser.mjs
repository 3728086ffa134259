import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { build, createServer } from 'vite';
import { findBrowser, giveUp, ROOT } from './install.mjs';
import { openPort, serve } from './serve.mjs';

/** Milliseconds that a page may take for anything. On a busy machine the first visit waits for the game to be put together. */
const PATIENCE = 90_000;

/** A browser without a window that draws WebGL in software. */
export async function openBrowser() {
  const executablePath = findBrowser() ?? giveUp('No browser was found. `npm test` installs one.');
  const browser = await chromium.launch({
    executablePath,
    timeout: PATIENCE,
    chromiumSandbox: process.getuid?.() !== 0,
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-background-networking'],
  });
  browser.on('context', (context) => context.setDefaultTimeout(PATIENCE));
  return browser;
}

/** Serves a development build of the game on a free port, for tools and tests. */
export async function serveDevelopment() {
  const server = await createServer({
    root: ROOT,
    logLevel: 'error',
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
  });
  await server.listen();
  return { address: `http://127.0.0.1:${server.httpServer.address().port}`, close: () => server.close() };
}

/** Builds the game as players get it, with further settings if asked, and serves that on a free port. */
export async function serveBuild(settings = {}) {
  const outDir = mkdtempSync(join(tmpdir(), 'game-'));
  const { env } = process;
  // The test runner's own mode would build what developers get.
  process.env = { ...env, NODE_ENV: 'production', ...settings };
  await build({ root: ROOT, logLevel: 'error', build: { outDir, emptyOutDir: true } });
  process.env = env;
  const server = serve(outDir, await openPort(0));
  return {
    address: `http://127.0.0.1:${server.address().port}`,
    folder: outDir,
    close() {
      server.closeAllConnections();
      server.close();
      rmSync(outDir, { recursive: true });
    },
  };
}
