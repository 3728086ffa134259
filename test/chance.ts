import { beforeEach } from 'vitest';
import { replaceHost } from '../src/engine/host';

/** Every test meets the same chance each time. `SEED=7 npx vitest run ...` deals another. */
const seed = Number(process.env.SEED ?? 1);

function dice(state: number): () => number {
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

beforeEach(() => void replaceHost({ random: dice(seed) }));
