import { engine } from '../engine';

/** Lets promises go on. */
export const settled = (): Promise<void> => new Promise((resolve) => void setImmediate(resolve));

/** For tests: passes play time, with the promises that end in it. */
export async function run(seconds: number): Promise<void> {
  await settled();
  for (let step = Math.round(seconds * 60); step > 0; step--) {
    engine.step();
    await settled();
  }
}
