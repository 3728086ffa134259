/*
 * Gives each test seeded random numbers that begin anew beforehand.
 */
import { beforeEach } from 'vitest';
import { replaceHost } from '../src/engine/host';
import { dice, SEED } from './dice';

beforeEach(() => void replaceHost({ random: dice(SEED) }));
