import type { TestProject } from 'vitest/node';
import { serveDevelopment } from './browser.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where browser tests find a development build of the game. */
    address: string;
  }
}

export default async function setup({ provide }: TestProject) {
  const server = await serveDevelopment();
  provide('address', server.address);
  return server.close;
}
