import { engine } from '../src/engine';

/** Lets promises go on. */
export const settled = (): Promise<void> => new Promise((resolve) => void setImmediate(resolve));

/** Passes so many seconds of play at once. */
export function pass(seconds: number): void {
  for (let steps = Math.round(seconds * 60); steps > 0; steps--) engine.step();
}

/** The same, with the promises that end in it. */
export async function run(seconds: number): Promise<void> {
  await settled();
  for (let steps = Math.round(seconds * 60); steps > 0; steps--) {
    engine.step();
    await settled();
  }
}
