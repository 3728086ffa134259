// What tools and tests can be told. Any other word ends them at once, with a line that says so.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { giveUp, ROOT } from './install.mjs';

/** The settings of tests: of "1k" games they would play none, and pass. */
export function expectNumbers() {
  for (const name of ['SEED', 'GAMES', 'VIDEOS', 'HANDS', 'IDEAS']) {
    const said = process.env[name] ?? '1';
    if (!/^[1-9]\d*$/.test(said)) giveUp(`${name} has to be a whole number from 1 on, not "${said}".`);
  }
}

/** Most levels have a folder of their own; `level-886..-935` has fifty. */
export function expectLevels(ids) {
  const folders = readdirSync(join(ROOT, 'src/level')).map((name) => name.slice('level'.length).split('..'));
  for (const id of ids)
    if (!folders.some(([first, last = first]) => (id - first) * (id - last) <= 0))
      giveUp(`There is no level ${id}.`);
}
