/*
 * Plays the idle office for ten days without a browser, with the player that the tests use, and
 * prints the gold after each day and the time it all took.
 */
import { createServer } from 'vite';
import { ROOT } from '../install.mjs';

const DAYS = 10;

/** How rich ten days make a diligent player of the idle office. */
export async function growGold() {
  console.log('The idle office, all gold earned by the end of each day');
  // Vite is only here to load the TypeScript module: in middleware mode it listens on no port of
  // its own.
  const server = await createServer({
    root: ROOT,
    logLevel: 'error',
    server: { middlewareMode: true, hmr: false, watch: null },
  });
  try {
    const { OfficePlayer } = await server.ssrLoadModule('/test/officePlayer.ts');
    const player = new OfficePlayer();
    const start = performance.now();
    const wealth = Array.from({ length: DAYS }, () => {
      player.spendDay();
      return player.game.getTotalGold().getNumStr().trim();
    });
    player.end();
    console.log(`  ${wealth.join('  ')}`);
    console.log(`  ${DAYS} days in ${((performance.now() - start) / 1000).toFixed(1)} s`);
  } finally {
    await server.close();
  }
}
