import { sound } from '../engine';
import { bell, breath, flute, hum, knock, marimba, melody, pluck, scatter } from './instruments';

/** A button. */
export const click = sound('click', () => [marimba('G5', 0, 0.09), breath(3000, 0.012, { volume: 0.25 })], {
  loudness: 0.6,
});

/** A touch of something that does nothing. */
export const tap = sound('tap', () => [marimba('C5', 0, 0.08)], { loudness: 0.45 });

/** Solved. */
export const right = sound('right', () => [
  melody(marimba, 'G4 C5 E5 G5', 0.085, 0, 0.5),
  bell('C6', 0.34, 1),
  bell('G5', 0.34, 1, 0.5),
]);

/** Not it: two soft steps down. */
export const wrong = sound('wrong', () => [pluck('E4', 0, 0.25), pluck('C4', 0.14, 0.45)], { loudness: 0.8 });

/** A step on the way is found. */
export const star = sound('star', () => [melody(bell, 'E6 G6 C7', 0.06, 0, 0.7)], { loudness: 0.7 });

/** Hearts fly: two have found each other. */
export const love = sound('love', () => [
  melody(pluck, 'C4 G4 C5 E5 G5', 0.09, 0, 0.9, 0.8),
  melody(bell, 'C6+E6', 0.1, 0.5, 1.1, 0.6),
]);

/** A great win. */
export const fanfare = sound('fanfare', () => [
  melody(flute, 'G4+C5 - G4+C5 G4+C5 C5+E5 - - E5+G5', 0.11, 0, 0.24),
  melody(flute, 'C5+E5+G5', 0, 0.99, 0.9, 0.8),
  melody(bell, 'C6 E6 G6 C7', 0.06, 0.99, 0.9, 0.5),
]);

/** Something new opens. */
export const unlock = sound('unlock', () => [
  knock(500, 0, 0.06, 0.7),
  melody(marimba, 'C5 G5', 0.07, 0.09),
  bell('E6', 0.23),
]);

/** Strength comes back. */
export const stamina = sound('stamina', () => [melody(marimba, 'C5 D5 E5 G5 A5', 0.055, 0, 0.3)], {
  loudness: 0.8,
});

export const coin = sound('coin', () => [bell('E6', 0, 0.12), bell('A6', 0.07, 0.5)], { loudness: 0.7 });

export const magic = sound(
  'magic',
  () => [
    melody(bell, 'C5 E5 G5 A5 C6 E6 G6 A6 C7', 0.05, 0, 0.7, 0.7),
    breath([800, 5000], 0.7, { volume: [0, 0.12, 0] }),
  ],
  { loudness: 0.8 },
);

const GLITTER = ['G6', 'C7', 'E6', 'A6', 'D7'];

export const sparkle = sound(
  'sparkle',
  () => [scatter(9, 0.5, (at, index) => bell(GLITTER[index % 5], at, 0.4, 1 - at))],
  { loudness: 0.55 },
);

/** Something appears out of a puff of smoke. */
export const reveal = sound('reveal', () => [
  breath([500, 1800, 900], 0.4, { volume: [0.6, 0.5, 0.2, 0], attack: 0.03 }),
  melody(marimba, 'E5 A5', 0.07, 0.08, 0.4),
]);

/** A pity: two tones that hang their heads. */
export const sad = sound(
  'sad',
  () => [
    hum([330, 326, 311], 0.4, 700, { volume: [1, 0.8, 0] }),
    hum([262, 258, 220], 0.8, 600, { at: 0.4, volume: [1, 0.8, 0.6, 0], vibrato: [5, 0.012] }),
  ],
  { loudness: 0.7 },
);

/** Something flies past. */
export const whoosh = sound('whoosh', () => [breath([500, 2200, 700], 0.32, { volume: [0, 1, 0.5, 0] })], {
  loudness: 0.6,
});

/** A light thing is moved or turned over. */
export const swish = sound('swish', () => [breath([1200, 3200], 0.16, { volume: [0, 1, 0] })], {
  loudness: 0.45,
});

export const pop = sound('pop', () => [{ length: 0.09, pitch: [330, 784, 1046], volume: [1, 0.9, 0] }], {
  loudness: 0.8,
});

/** Something heavy and soft comes down. */
export const thud = sound('thud', () => [knock(150, 0, 0.24), breath(400, 0.08, { volume: 0.7, fade: 4 })]);

/** A blow. */
export const hit = sound('hit', () => [
  { length: 0.16, pitch: [330, 196, 130], fade: 5 },
  breath([2400, 900], 0.06, { volume: 0.9, fade: 4 }),
]);

/** Something is put down. */
export const drop = sound(
  'drop',
  () => [marimba('C4', 0, 0.2), breath(900, 0.04, { volume: 0.4, fade: 4 })],
  {
    loudness: 0.8,
  },
);

/** Something clicks into its place. */
export const snap = sound('snap', () => [
  marimba('C5', 0, 0.08),
  marimba('G5', 0.05, 0.25),
  breath(2600, 0.015, { volume: 0.4 }),
]);
