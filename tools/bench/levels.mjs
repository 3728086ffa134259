import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from '../install.mjs';

/** The ids of all levels that have a folder of their own. */
export const levelIds = () =>
  readdirSync(join(ROOT, 'src/level')).flatMap((name) => /^level(-?\d+)$/.exec(name)?.[1] ?? []);
