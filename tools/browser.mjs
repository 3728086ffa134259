import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { findBrowser, giveUp, ROOT } from './install.mjs';

/** A browser without a window that draws WebGL in software. */
export function openBrowser() {
  const executablePath = findBrowser() ?? giveUp('No browser was found. `npm test` installs one.');
  return chromium.launch({
    executablePath,
    chromiumSandbox: process.getuid?.() !== 0,
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-background-networking'],
  });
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
