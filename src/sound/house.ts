import { sound } from '../engine';
import { bell, breath, marimba, melody, pluck } from './instruments';

/** A button, or a tap that does nothing. */
export const click = sound('click', [marimba('G5', 0, 0.09), breath(3000, 0.012, { volume: 0.25 })], {
  loudness: 0.6,
});

/** Solved. */
export const right = sound('right', [
  melody(marimba, 'G4 C5 E5 G5', 0.085, 0, 0.5),
  bell('C6', 0.34, 1),
  bell('G5', 0.34, 1, 0.5),
]);

/** Not it: two soft steps down. */
export const wrong = sound('wrong', [pluck('E4', 0, 0.25), pluck('C4', 0.14, 0.45)], { loudness: 0.8 });

/** A step on the way is found. */
export const star = sound('star', [melody(bell, 'E6 G6 C7', 0.06, 0, 0.7)], { loudness: 0.7 });

/** Something flies past. */
export const whoosh = sound('whoosh', [breath([500, 2200, 700], 0.32, { volume: [0, 1, 0.5, 0] })], {
  loudness: 0.6,
});

export const pop = sound('pop', [{ length: 0.09, pitch: [330, 784, 1046], volume: [1, 0.9, 0] }], {
  loudness: 0.8,
});

export const coin = sound('coin', [bell('E6', 0, 0.12), bell('A6', 0.07, 0.5)], { loudness: 0.7 });

/** Something heavy and soft comes down. */
export const thud = sound('thud', [
  { length: 0.22, pitch: [150, 82, 65], fade: 4 },
  breath(400, 0.08, { volume: 0.7, fade: 4 }),
]);

/** A blow. */
export const hit = sound('hit', [
  { length: 0.14, pitch: [330, 196, 130], fade: 4 },
  breath([2400, 900], 0.06, { volume: 0.9, fade: 4 }),
]);

/** Something is put down. */
export const drop = sound('drop', [marimba('C4', 0, 0.2), breath(900, 0.04, { volume: 0.4, fade: 4 })], {
  loudness: 0.8,
});

/** Something clicks into its place. */
export const snap = sound('snap', [
  marimba('C5', 0, 0.08),
  marimba('G5', 0.05, 0.25),
  breath(2600, 0.015, { volume: 0.4 }),
]);

/** Something falls into water. */
export const splash = sound('splash', [
  breath([900, 2600, 1200], 0.45, { volume: [0.5, 1, 0.4, 0.1, 0] }),
  { at: 0.06, length: 0.1, pitch: [392, 784], volume: [0.6, 0] },
  { at: 0.19, length: 0.09, pitch: [523, 1046], volume: [0.4, 0] },
  { at: 0.3, length: 0.07, pitch: [659, 1318], volume: [0.3, 0] },
]);
