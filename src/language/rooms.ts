/** What the `words.ts` files hold, by the folder in `src` that each lies in. */
export type Rooms = Map<string, unknown>;

/** The rooms that have been loaded so far. */
export const rooms: Rooms = new Map();

let hear = (): void => {};

/** Every `words.ts` calls this when it is loaded (see tools/words.ts): a room brings its own texts along. */
export function learn(place: string, words: unknown): void {
  rooms.set(place, words);
  hear();
}

/** Hears of each room that comes. */
export function onLearn(call: () => void): void {
  hear = call;
}
