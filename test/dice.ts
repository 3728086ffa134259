/** The chance that a test meets, the same each time. `SEED=7 npm test -- ...` deals another. */
export const SEED = Number(process.env.SEED ?? 1);

/** Random numbers that are the same each time, from 0 to less than 1. */
export function dice(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
