/*
 * Defines the animal sounds, each as a name, a function that returns its notes, and mostly a
 * loudness. The notes come from the shared instruments or are written out as plain records. Calls
 * that repeat are made by running one note over a list of starting times, given as `at`, and the
 * lists returned may be nested.
 */
import { sound } from '../engine';
import { breath, hum, knock, voice } from './instruments';

export const meow = sound(
  'meow',
  () => [voice([523, 740, 698, 494], 'iaou', 0.65, { volume: [0.3, 1, 0.8, 0.4, 0] })],
  {
    loudness: 0.8,
  },
);

/**
 * Tone and breath share one `at`, so a bark moves as a whole.
 */
const woof = (at: number) => [
  voice([294, 392, 196], 'uao', 0.15, { at, volume: [0.5, 1, 0] }),
  breath(900, 0.08, { at, volume: [0.4, 0.3, 0] }),
];

/** A dog, twice. */
export const bark = sound('bark', () => [woof(0), woof(0.26)], { loudness: 0.9 });

export const moo = sound(
  'moo',
  () => [voice([123, 147, 147, 110], 'uouu', 1.2, { volume: [0.3, 1, 0.9, 0.6, 0] })],
  {
    loudness: 0.8,
  },
);

export const oink = sound(
  'oink',
  () =>
    [0, 0.2].map((at) =>
      voice([131, 196, 147], 'eo', 0.15, { at, volume: [0.6, 1, 0], vibrato: [42, 0.15] }),
    ),
  { loudness: 0.8 },
);

export const baa = sound(
  'baa',
  () => [voice([330, 349, 294], 'ea', 0.75, { volume: [0.4, 1, 0.8, 0], vibrato: [9, 0.06] })],
  {
    loudness: 0.7,
  },
);

/**
 * Three short notes lead up to a longer one, which starts 0.14 after the last of them.
 */
export const cluck = sound(
  'cluck',
  () => [
    [0, 0.16, 0.3].map((at) => voice([440, 330], 'o', 0.08, { at, volume: [1, 0] })),
    voice([392, 659, 587], 'oa', 0.26, { at: 0.44, volume: [0.6, 1, 0] }),
  ],
  { loudness: 0.7 },
);

/**
 * Two short calls, then the long one; the starting times are set by hand, so lengthening a call
 * means moving those after it.
 */
export const crow = sound(
  'crow',
  () => [
    voice([440, 523], 'u', 0.16, { volume: [0.6, 0.8, 0] }),
    voice([523, 587], 'u', 0.14, { at: 0.2, volume: [0.6, 0.8, 0] }),
    voice([659, 784, 740, 523], 'uau', 0.75, { at: 0.38, volume: [0.7, 1, 0.8, 0] }),
  ],
  { loudness: 0.7 },
);

export const quack = sound(
  'quack',
  () => [0, 0.22].map((at) => voice([262, 233], 'ae', 0.16, { at, volume: [1, 0.8, 0] })),
  { loudness: 0.7 },
);

/**
 * Slides up to 1.3 times its tone: 165 goes to 214.5, and 220 to 286.
 */
const ribbit = (at: number, tone: number) =>
  hum([tone, tone * 1.3], 0.14, 1600, { at, volume: [0.5, 1, 0], vibrato: [50, 0.2] });

export const frog = sound('frog', () => [ribbit(0, 165), ribbit(0.17, 220)], { loudness: 0.7 });

/**
 * Each note lasts 0.08, which leaves pauses of 0.03 and then 0.07.
 */
export const chirp = sound(
  'chirp',
  () => [0, 0.11, 0.26].map((at) => ({ at, length: 0.08, pitch: [2093, 2794, 2349], volume: [0, 1, 0] })),
  { loudness: 0.5 },
);

/**
 * The second squeak starts 0.03 after the first has ended.
 */
export const mouse = sound(
  'mouse',
  () =>
    [0, 0.12].map((at) => ({
      at,
      length: 0.09,
      pitch: [1568, 2093, 1760],
      overtones: [1, 0.2],
      volume: [0, 1, 0],
    })),
  { loudness: 0.5 },
);

/** A bee or a fly goes round, for as long as it takes. */
export const bee = sound(
  'bee',
  () => [hum([196, 220, 208, 233, 196], 1.2, 1300, { volume: [0.2, 0.8, 1, 0.5, 0.2], vibrato: [21, 0.03] })],
  {
    loudness: 0.4,
  },
);

/**
 * Voice and breath start together and last equally long.
 */
export const roar = sound('roar', () => [
  voice([98, 131, 110, 73], 'oaao', 1, { volume: [0.3, 1, 0.9, 0.4, 0], vibrato: [27, 0.09] }),
  breath([500, 900, 400], 1, { volume: [0, 0.6, 0.5, 0] }),
]);

export const hiss = sound('hiss', () => [breath(5200, 0.6, { volume: [0, 1, 0.8, 0] })], { loudness: 0.4 });

/** A horse, or the two halves of a coconut. */
export const gallop = sound(
  'gallop',
  () => [0, 0.12, 0.24].flatMap((at) => knock(523 - at * 500, at, 0.07)),
  {
    length: 0.48,
    loudness: 0.6,
  },
);
