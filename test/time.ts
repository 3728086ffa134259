import { engine, resources } from '../src/engine';

/** What really has to be loaded. What a test itself holds back isn't among it. */
const loads: Promise<unknown>[] = [];
const { load } = resources;
resources.load = <T>(...asked: Parameters<typeof load>): Promise<T> => {
  const loading = load<T>(...asked);
  loads.push(loading);
  return loading;
};

/** Lets promises go on, and what they ask for arrive: so a busy machine plays as a fast one does. */
export async function settled(): Promise<void> {
  await new Promise(setImmediate);
  if (loads.length === 0) return;
  await Promise.allSettled(loads.splice(0));
  await settled();
}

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
