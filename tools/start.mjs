// `npm start`: installs what is needed, builds the game and serves it.
import { join } from 'node:path';
import { giveUp, installPackages, ROOT, runTool } from './install.mjs';

const port = Number(process.env.PORT ?? 8080);

installPackages();
console.log('Building the game ...');
if (!runTool('vite', 'build', '--logLevel', 'warn')) giveUp('The build failed: see the lines above.');
// It uses a package, which may have come only now.
const { serve } = await import('./serve.mjs');
await serve(join(ROOT, 'dist'), port).catch(({ code, message }) =>
  giveUp(
    code === 'EADDRINUSE'
      ? `Port ${port} is busy. Name another one by the setting PORT.`
      : `Port ${port} can't be used: ${message}`,
  ),
);
console.log(`The game is at http://localhost:${port}`);
