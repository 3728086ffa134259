/*
 * Builds the noises of mouths and bodies from voices, breaths, hums and knocks. Each export gives
 * `sound` a name and a function that returns its layers, whose timing sits in their own `at`, in
 * seconds from the start. The name must equal the export's, since the test in this folder compares
 * the two.
 */
import { sound } from '../engine';
import { breath, hum, knock, scatter, voice } from './instruments';

/** One "ha" or "he". */
const chuckle = (tone: number, at: number, vowel = 'a', length = 0.12) => [
  breath(1800, 0.05, { at, volume: [0, 0.25, 0] }),
  voice([tone * 1.1, tone * 0.9], vowel, length, { at: at + 0.03, volume: [0.6, 1, 0] }),
];

/**
 * The pitch sinks with the start time: 294 Hz at 0 and 294 - 0.7 * 70 = 245 Hz at 0.7. The last
 * "ha" comes after 0.19 s instead of 0.17, so the laugh slows as it ends.
 */
export const laugh = sound(
  'laugh',
  () => [0, 0.17, 0.34, 0.51, 0.7].flatMap((at) => chuckle(294 - at * 70, at)),
  {
    loudness: 0.8,
  },
);

/**
 * Each voice starts 0.03 s after its breath and lasts 0.08 s, so it ends at 0.11, just before the
 * next one at 0.12. A longer vowel or a closer row would run them together.
 */
export const giggle = sound(
  'giggle',
  () => [0, 0.12, 0.24, 0.36, 0.48].flatMap((at) => chuckle(523 - at * 150, at, 'i', 0.08)),
  {
    loudness: 0.65,
  },
);

/**
 * Three sobs, each lower than the one before, with 0.08 s between them. The last is twice as long
 * and closes the mouth again: "uau" instead of "ua".
 */
export const sob = sound(
  'sob',
  () => [
    voice([392, 440, 330], 'ua', 0.3, { volume: [0, 1, 0], vibrato: [9, 0.03] }),
    voice([370, 415, 294], 'ua', 0.3, { at: 0.38, volume: [0, 0.9, 0], vibrato: [9, 0.03] }),
    voice([350, 392, 262], 'uau', 0.6, { at: 0.76, volume: [0, 0.9, 0.5, 0], vibrato: [8, 0.04] }),
  ],
  { loudness: 0.7 },
);

/**
 * One voice for each pitch. In `cheer` the index also moves the start (0 to 0.15 s) and the
 * vibrato (5 to 7), so that the voices don't melt into one.
 */
const CROWD = [262, 294, 330, 392, 440, 523];

/** Many people are glad, and clap. */
export const cheer = sound('cheer', () => [
  CROWD.map((tone, index) =>
    voice([tone, tone * 1.25, tone * 1.15], 'ea', 1.3, {
      at: index * 0.03,
      volume: [0, 0.4, 0.35, 0.2, 0],
      vibrato: [5 + index * 0.4, 0.02],
    }),
  ),
  scatter(44, 1.3, (at, index) =>
    breath(1300 + (index % 5) * 250, 0.04, { at: 0.1 + at, volume: 1 - at * 0.5, fade: 4 }),
  ),
]);

export const clap = sound('clap', () => [0, 0.2, 0.4].map((at) => breath(1400, 0.07, { at, fade: 5 })), {
  loudness: 0.7,
});

/** A fright: "ah!" */
export const scream = sound(
  'scream',
  () => [voice([523, 784, 740, 587], 'a', 0.55, { volume: [0.5, 1, 0.8, 0], vibrato: [8, 0.02] })],
  { loudness: 0.7 },
);

/** A blow that hurts a little: "ow". */
export const ouch = sound('ouch', () => [voice([440, 494, 294], 'au', 0.28, { volume: [1, 0.9, 0] })], {
  loudness: 0.7,
});

/** Out, after a long way down. */
export const groan = sound('groan', () => [voice([196, 185, 131], 'eo', 0.6, { volume: [0, 1, 0.6, 0] })], {
  loudness: 0.7,
});

/**
 * In until 0.9, a pause, then out from 1.1 to 1.9. The length of 2.2 leaves 0.3 s of rest before a
 * repeat.
 */
export const snore = sound(
  'snore',
  () => [
    breath([500, 900], 0.9, { volume: [0, 0.6, 1, 0] }),
    hum([62, 70], 0.9, 600, { volume: [0, 0.6, 1, 0], vibrato: [23, 0.1] }),
    breath([1500, 900], 0.8, { at: 1.1, volume: [0, 0.35, 0] }),
  ],
  { length: 2.2, loudness: 0.5 },
);

/**
 * Three bites of four knocks. The pitch depends on `more`, the place within the bite, and not on
 * `at`, so all bites crunch alike: 500, 648, 557 and 705 Hz.
 */
export const eat = sound(
  'eat',
  () =>
    [0, 0.16, 0.32].flatMap((at) => scatter(4, 0.06, (more) => knock(500 + more * 4000, at + more, 0.04))),
  {
    loudness: 0.6,
  },
);

export const gulp = sound('gulp', () => [
  { length: 0.1, pitch: [262, 165], volume: [0.7, 1, 0] },
  { at: 0.12, length: 0.12, pitch: [196, 523], volume: [0.8, 1, 0] },
]);

export const burp = sound(
  'burp',
  () => [hum([98, 131, 110, 82], 0.42, 900, { volume: [0.8, 1, 0.8, 0], vibrato: [31, 0.12] })],
  {
    loudness: 0.7,
  },
);

/** Wind that one doesn't speak of. */
export const toot = sound(
  'toot',
  () => [hum([147, 165, 131, 156, 110], 0.45, 1300, { volume: [0.7, 1, 0.8, 0], vibrato: [44, 0.1] })],
  {
    loudness: 0.6,
  },
);

export const kiss = sound('kiss', () => [
  breath([2400, 3800], 0.09, { volume: [0, 0.4, 1, 0] }),
  { at: 0.08, length: 0.05, pitch: [523, 1318], volume: [1, 0] },
]);

/**
 * The breath is drawn in until 0.28, held for 0.08 s and let go at 0.36, with the voice 0.02 s
 * behind it.
 */
export const sneeze = sound('sneeze', () => [
  voice([330, 494], 'a', 0.28, { volume: [0, 0.7, 0] }),
  breath([3500, 1800], 0.25, { at: 0.36, volume: [1, 0.6, 0] }),
  voice([440, 262], 'u', 0.2, { at: 0.38, volume: [1, 0] }),
]);

/** Two fingers in the mouth, or a kettle. */
export const whistle = sound(
  'whistle',
  () => [
    { length: 0.5, pitch: [1046, 1568, 1174, 1568], volume: [0, 1, 0.7, 1, 0] },
    breath(3000, 0.5, { volume: [0, 0.06, 0] }),
  ],
  { loudness: 0.6 },
);

/**
 * The second beat ends at 0.38, so the length of 0.85 adds the rest that makes repeated beats a
 * pulse.
 */
export const heartbeat = sound('heartbeat', () => [knock(110, 0, 0.16), knock(90, 0.2, 0.18, 0.8)], {
  length: 0.85,
});
