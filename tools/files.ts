import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** The source files in a folder and all below it, or a single one. */
export function filesIn(path: string): string[] {
  if (statSync(path).isDirectory()) return readdirSync(path).flatMap((name) => filesIn(join(path, name)));
  return path.endsWith('.ts') ? [path] : [];
}
