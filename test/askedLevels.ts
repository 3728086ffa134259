import { levelIds } from '../src/level/rooms';

/** Every so many levels one is asked, beginning with this one. */
const share = { of: 1, first: 0 };

/** The levels that a question goes to. */
export const askedLevels = (): string[] => levelIds().filter((_, index) => index % share.of === share.first);

/** Asks a file's part of the levels all questions: each is loaded but once. All files in its folder share the levels. */
export async function askAll(address: string): Promise<void> {
  const files = Object.keys(import.meta.glob('./together/*'));
  Object.assign(share, {
    of: files.length,
    first: files.findIndex((file) => address.endsWith(file.slice(1))),
  });
  for (const ask of Object.values(import.meta.glob('./questions/*.test.ts'))) await ask();
}
