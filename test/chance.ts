import { beforeEach } from 'vitest';
import { replaceHost } from '../src/engine/host';
import { dice } from './dice';

/** Every test meets the same chance each time. `SEED=7 npx vitest run ...` deals another. */
const seed = Number(process.env.SEED ?? 1);

beforeEach(() => void replaceHost({ random: dice(seed) }));
