import type { Course, Filter, Layer } from '../engine';

/** Plays one tone: a name such as "C5" or a pitch in Hz, when, for how long and how loud. */
export type Instrument = (tone: string | number, at?: number, length?: number, volume?: number) => Layer[];

const STEPS: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** The pitch of a tone in Hz. All effects use C, D, E, G and A, so that any two agree with each other. */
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

const PIPE = [1, 0.3, 0.12];

/** A held, breathing tone. */
export const flute: Instrument = (tone, at = 0, length = 0.5, volume = 1) => [
  {
    at,
    length,
    pitch: hertz(tone),
    overtones: PIPE,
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
    .split(' ')
    .flatMap((chord, index) =>
      chord === '-' ? [] : chord.split('+').flatMap((tone) => play(tone, at + index * beat, length, volume)),
    );

/** Noise round a frequency that may move: a breath, a rustle, a splash. */
export const breath = (round: Course, length: number, more: Partial<Layer> = {}): Layer => ({
  length,
  filters: [{ pass: 'band', at: round, sharpness: 1 }],
  ...more,
});

/** Small speakers leave out the deepest tones: their overtones stand for them. */
const BODY = [1, 0.45, 0.22, 0.1];

/** A short dull blow with a pitch that falls, as of wood, skin or a ball. */
export const knock = (from: number, at = 0, length = 0.12, volume = 1): Layer[] => [
  { at, length, pitch: [from, from * 0.7, from * 0.6], overtones: BODY, volume, fade: 5 },
  breath(from * 5, 0.03, { at, volume: volume * 0.5, fade: 4 }),
];

/** A buzzing tone, rich in overtones and softened: motors, insects, horns. */
export const hum = (tones: Course, length: number, softness = 1500, more: Partial<Layer> = {}): Layer => ({
  length,
  pitch: tones,
  overtones: THROAT,
  filters: [{ pass: 'low', at: softness }],
  attack: 0.02,
  ...more,
});

const THROAT = Array.from({ length: 20 }, (_, index) => (index + 1) ** -1.2);

/** The three resonances of the mouth for each vowel, in Hz. */
const VOWELS: Record<string, readonly number[]> = {
  a: [850, 1400, 2900],
  e: [530, 2000, 2900],
  i: [320, 2500, 3300],
  o: [500, 950, 2700],
  u: [350, 800, 2500],
};

/** A voice, of a person or an animal: its pitch, and the vowels that the mouth passes through, such as "iau". */
export const voice = (tones: Course, vowels: string, length: number, more: Partial<Layer> = {}): Layer => ({
  length,
  pitch: tones,
  overtones: THROAT,
  attack: 0.02,
  filters: [0, 1, 2].map(
    (index): Filter => ({
      pass: 'band',
      at: [...vowels].map((vowel) => VOWELS[vowel][index]),
      sharpness: 5,
      volume: [1, 0.6, 0.25][index],
    }),
  ),
  ...more,
});

/** Layers spread over some seconds as if by chance, but always alike. */
export const scatter = (
  count: number,
  seconds: number,
  make: (at: number, index: number) => Layer | Layer[],
): Layer[] =>
  Array.from({ length: count }, (_, index) => make(((index * 0.618) % 1) * seconds, index)).flat();

const HILL = [0, 0.38, 0.71, 0.92, 1, 0.92, 0.71, 0.38, 0];

/** A steady sound without beginning or end, for a loop of the layer's length: two hills that add up to a plain. */
export const steady = (layer: Layer): Layer[] => [
  { ...layer, volume: HILL },
  { ...layer, volume: HILL, at: layer.length / 2 },
];
