import { vi } from 'vitest';
import { resources } from '../src/engine';

/** The line is there, but one thing doesn't come until it is let through. */
export function holdBack(held: string): () => void {
  const load = resources.load.bind(resources);
  let letThrough = () => {};
  const line = new Promise<void>((open) => {
    letThrough = open;
  });
  vi.spyOn(resources, 'load').mockImplementation(async (kind, path) => {
    if (path === held) await line;
    return load(kind, path) as never;
  });
  return letThrough;
}
