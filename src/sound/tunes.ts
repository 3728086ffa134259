import { type Layer, type Sound, sound } from '../engine';
import {
  bell,
  breath,
  flute,
  hum,
  type Instrument,
  knock,
  marimba,
  melody,
  pitch,
  pluck,
} from './instruments';

/** The bass and the three upper tones of each chord. */
const CHORDS: Record<string, readonly string[]> = {
  C: ['C3', 'E4', 'G4', 'C5'],
  Am: ['A2', 'E4', 'A4', 'C5'],
  F: ['F2', 'F4', 'A4', 'C5'],
  Dm: ['D3', 'F4', 'A4', 'D5'],
  Em: ['E3', 'E4', 'G4', 'B4'],
  G: ['G2', 'D4', 'G4', 'B4'],
};

interface Part {
  play: Instrument;
  /** A line for each bar of eight tones. */
  bars: readonly string[];
  length: number;
  volume: number;
}

const BARS = 16;

/**
 * Lays the parts of a tune over each other. `beat` is the time in seconds from one of the eight places in a bar
 * to the next; `lilt` makes every second place come late by a share of it, so that the tune skips.
 */
// @__NO_SIDE_EFFECTS__
function tune(name: string, beat: number, lilt: number, parts: () => readonly Part[]): Sound {
  const layers = () => parts().map((part) => notes(part, beat, lilt));
  return sound(name, layers, { length: BARS * 8 * beat, isLoop: true, loudness: 0.32 });
}

function notes({ play, bars, length, volume }: Part, beat: number, lilt: number): Layer[] {
  return bars.flatMap((bar, number) =>
    bar.split(' ').flatMap((chord, index) => {
      const at = (number * 8 + index + (index % 2) * lilt) * beat;
      return chord === '-' ? [] : chord.split('+').flatMap((tone) => play(tone, at, length, volume));
    }),
  );
}

/** A bar for each chord, from a pattern of its tones: 0 is the bass, "1+2" two tones together. */
const accompany = (chords: string, pattern: string): string[] =>
  chords.split(' ').map((chord) => pattern.replace(/\d/g, (index) => CHORDS[chord][Number(index)]));

const shaker: Instrument = (_, at = 0, length = 0.05, volume = 1) => [
  breath(4500, length, { at, volume, fade: 4 }),
];

const WELCOME = 'C Am F G C Am Dm C F C Dm G F C G C';

/** On the start screen: a walk in the sun. */
export const welcomeTune = tune('welcomeTune', 0.27, 0.24, () => [
  {
    play: marimba,
    length: 0.6,
    volume: 1,
    bars: [
      'E5 - G5 - E5 D5 C5 -',
      'A4 - C5 - E5 - - -',
      'D5 - C5 - A4 - C5 -',
      'D5 - - B4 G4 - - -',
      'E5 - G5 - E5 D5 C5 -',
      'A4 - C5 - E5 - G5 -',
      'A5 - G5 - E5 - D5 -',
      'C5 - - - - - G4 -',
      'A5 - - G5 A5 - C6 -',
      'G5 - - E5 C5 - - -',
      'D5 - E5 - F5 - A5 -',
      'G5 - - D5 - - G4 -',
      'A5 - - G5 A5 - C6 -',
      'G5 - E5 - C5 - E5 -',
      'D5 - D5 E5 D5 - B4 -',
      'C5 - - G4 C5 - - -',
    ],
  },
  { play: pluck, length: 0.7, volume: 0.75, bars: accompany(WELCOME, '0 - - - 0 - - -') },
  { play: pluck, length: 0.22, volume: 0.2, bars: accompany(WELCOME, '- - 1+2+3 - - - 1+2+3 1+2') },
  { play: shaker, length: 0.05, volume: 0.12, bars: accompany(WELCOME, '- - 1 - - - 1 1') },
  {
    play: bell,
    length: 1,
    volume: 0.16,
    bars: [
      ...Array(8).fill('-'),
      'C6 - - - A6 - - -',
      'G6 - - - - - - -',
      'D6 - - - A6 - - -',
      'G6 - - - - - - -',
      'C6 - - - A6 - - -',
      'G6 - - - E6 - - -',
      'D6 - - - - - - -',
      'C6 - - - - - - -',
    ],
  },
]);

const THINKING = 'C C Am Am F F G G C Em Am Am F G C C';

/** While the player thinks: quiet, with room between the tones. */
export const thinkingTune = tune('thinkingTune', 0.33, 0, () => [
  { play: marimba, length: 0.5, volume: 0.4, bars: accompany(THINKING, '1 - 2 - 3 - 2 -') },
  { play: pluck, length: 1.1, volume: 0.6, bars: accompany(THINKING, '0 - - 0 - - - -') },
  { play: flute, length: 2.6, volume: 0.07, bars: accompany(THINKING, '1+2 - - - - - - -') },
  {
    play: bell,
    length: 1.2,
    volume: 0.42,
    bars: [
      '- - - - G5 - E5 -',
      'D5 - - - - - - -',
      '- - - - E5 - C5 -',
      'A4 - - - - - - -',
      '- - - - A5 - G5 -',
      'C5 - - - - - - -',
      '- - - - D5 - E5 -',
      'D5 - - - - - - -',
      '- - - - G5 - A5 -',
      'G5 - - - E5 - - -',
      '- - - - C5 - E5 -',
      'A5 - - - - - - -',
      '- - C5 - A4 - C5 -',
      'D5 - - - G4 - - -',
      '- - E5 - D5 - - -',
      'C5 - - - - - - -',
    ],
  },
]);

/** The short tones of a synthesiser. */
const buzz: Instrument = (tone, at = 0, length = 0.15, volume = 1) => [
  hum(typeof tone === 'number' ? tone : pitch(tone), length, 2600, { at, volume, fade: 3 }),
];

/** A few bars for a party, one after the other in less than four seconds. */
export const danceTune = sound(
  'danceTune',
  () => [
    [0, 0.4, 0.8, 1.2, 1.6, 2, 2.4, 2.8].flatMap((at) => [
      ...knock(120, at, 0.2, 0.9),
      breath(5200, 0.07, { at: at + 0.2, volume: 0.35, fade: 4 }),
    ]),
    melody(pluck, 'A2 A2 A3 A2 F2 F2 F3 F2 C3 C3 C4 C3 G2 G2 G3 G2', 0.2, 0, 0.25, 0.8),
    melody(marimba, 'A4 C5 E5 - A5 G5 E5 - G5 E5 C5 E5 D5 - B4 D5 E5+A5', 0.2, 0, 0.35, 0.7),
  ],
  { loudness: 0.8 },
);

/** A bar of plugged-in music that goes on for ever. */
export const electroTune = sound(
  'electroTune',
  () => [
    [0, 0.4, 0.8, 1.2, 1.6, 2, 2.4, 2.8].flatMap((at) => [
      ...knock(110, at, 0.22, 1),
      breath(6000, 0.06, { at: at + 0.2, volume: 0.3, fade: 4 }),
    ]),
    melody(buzz, 'A2 A2 - A2 A2 - A3 G2 F2 F2 - F2 G2 - G3 E2', 0.2, 0, 0.16, 0.5),
    melody(buzz, 'A4 - E5 A4 - C5 - E5 F5 - C5 F4 D5 - B4 G4', 0.2, 0, 0.12, 0.28),
  ],
  { length: 3.2, isLoop: true, loudness: 0.7 },
);
