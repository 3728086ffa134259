import { levelIds } from '../src/level/rooms';

/** Every so many levels one is asked, beginning with this one. */
const share = { of: 1, first: 0 };

/** The levels that a question goes to. */
export const askedLevels = (): string[] => levelIds().filter((_, index) => index % share.of === share.first);

/** Asks a part of the levels all questions: each is loaded but once. */
export async function askAll(part: number, parts: number): Promise<void> {
  Object.assign(share, { of: parts, first: part - 1 });
  for (const ask of Object.values(import.meta.glob('./questions/*.test.ts'))) await ask();
}
