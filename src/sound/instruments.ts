import type { Layer } from '../engine';

/** Plays one tone: a name such as "C5" or a pitch in Hz, when, for how long and how loud. */
export type Instrument = (tone: string | number, at?: number, length?: number, volume?: number) => Layer[];

const STEPS: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** The pitch of a tone in Hz. All sounds of the game use C, D, E, G and A, so that any two agree. */
export function pitch(tone: string): number {
  const octave = Number(tone.at(-1)) - 4;
  return 440 * 2 ** (octave + STEPS[tone[0]] / 12);
}

const hertz = (tone: string | number) => (typeof tone === 'number' ? tone : pitch(tone));

/** A wooden bar under a soft mallet. */
export const marimba: Instrument = (tone, at = 0, length = 0.5, volume = 1) => [
  { at, length, pitch: hertz(tone), volume, fade: 6 },
  { at, length: length * 0.4, pitch: hertz(tone) * 3.93, volume: volume * 0.18, fade: 6 },
  { at, length: 0.03, pitch: hertz(tone) * 9.2, volume: volume * 0.07, fade: 4 },
];

/** A small metal bar: clear and long. */
export const bell: Instrument = (tone, at = 0, length = 0.9, volume = 1) => [
  { at, length, pitch: hertz(tone), volume, fade: 6.5 },
  { at, length: length * 0.6, pitch: hertz(tone) * 2.005, volume: volume * 0.22, fade: 6 },
  { at, length: length * 0.3, pitch: hertz(tone) * 5.4, volume: volume * 0.08, fade: 6 },
];

const STRING = [1, 0.42, 0.2, 0.1, 0.05];

/** A plucked string that grows dull as it dies away. */
export const pluck: Instrument = (tone, at = 0, length = 0.6, volume = 1) => [
  {
    at,
    length,
    pitch: hertz(tone),
    overtones: STRING,
    volume,
    fade: 6,
    filters: [{ pass: 'low', at: [5000, 900, 500] }],
  },
];

const REED = [1, 0.3, 0.12];

/** A held, breathing tone for chords and low notes. */
export const flute: Instrument = (tone, at = 0, length = 0.5, volume = 1) => [
  {
    at,
    length,
    pitch: hertz(tone),
    overtones: REED,
    volume: [volume, volume * 0.8, volume * 0.6, 0],
    attack: 0.04,
    vibrato: [5, 0.004],
  },
];

/** Tones in a row, one every `beat` seconds: "C5 E5 - G5+C6", with "-" for a rest and "+" for a chord. */
export const melody = (
  play: Instrument,
  tones: string,
  beat: number,
  at = 0,
  length?: number,
  volume = 1,
): Layer[] =>
  tones
    .split(/\s+/)
    .flatMap((chord, index) =>
      chord === '-' ? [] : chord.split('+').flatMap((tone) => play(tone, at + index * beat, length, volume)),
    );

/** Noise between two frequencies that may move: a breath, a rustle, a splash. */
export const breath = (
  from: number | readonly number[],
  length: number,
  more: Partial<Layer> = {},
): Layer => ({
  length,
  filters: [{ pass: 'band', at: from, sharpness: 1 }],
  ...more,
});
