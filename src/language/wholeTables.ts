import type { Rooms } from './rooms';
import { tablesOf } from './tables';

// Copies of their own: files that rooms and this table share would each become a download.
const files = import.meta.glob<unknown>('../**/words.ts', {
  eager: true,
  query: '?table',
  import: 'default',
});

/** Every text of the game, by its room. */
export const everyRoom: Rooms = new Map(
  Object.entries(files).map(([path, words]) => [path.slice('../'.length, -'/words.ts'.length), words]),
);

export const wholeTables = tablesOf(everyRoom);
