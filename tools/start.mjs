// `npm start`: installs what is needed, builds the game and serves it.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { giveUp, installPackages, runTool } from './install.mjs';

const { PORT = 8080 } = process.env;

installPackages();
// It uses a package, which may have come only now.
const { openPort, serve } = await import('./serve.mjs');
// Asked for before the build, which takes a while: who comes meanwhile waits.
const server = await openPort(Number(PORT)).catch(({ code, message }) =>
  giveUp(
    code === 'EADDRINUSE'
      ? `Port ${PORT} is busy. Name another one by the setting PORT.`
      : `Port ${PORT} can't be used: ${message}`,
  ),
);
// A folder of its own: another `npm start` may be serving the game, too.
const folder = mkdtempSync(join(tmpdir(), 'game-'));
process.once('exit', () => rmSync(folder, { recursive: true }));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());
console.log('Building the game ...');
if (!runTool('vite', 'build', '--logLevel', 'warn', '--outDir', folder, '--emptyOutDir'))
  giveUp('The build failed: see the lines above.');
serve(folder, server);
console.log(`The game is at http://localhost:${server.address().port}`);
