/*
 * Makes the sounds of water, tools, paper, doors, weather and traffic from the shared instruments,
 * with bare layers for plain gliding tones. Short sounds set their layers one after another by
 * `at`. Loops state `isLoop` and a `length`, and where they use `steady`, that length must equal
 * the steady layer's own: its second copy starts half a length later, and the two only add up to
 * an even sound if the loop turns at that point.
 */
import { sound } from '../engine';
import { bell, breath, flute, hum, knock, marimba, melody, pluck, scatter, steady } from './instruments';

// Water

/** A bubble or a drop: a short tone that rises. */
const blip = (from: number, at = 0, length = 0.08, volume = 1) => ({
  at,
  length,
  pitch: [from, from * 2],
  volume: [volume, volume * 0.8, 0],
});

/** Something falls into water. */
export const splash = sound('splash', () => [
  breath([900, 2600, 1200], 0.5, { volume: [0.5, 1, 0.4, 0.1, 0] }),
  blip(392, 0.06, 0.1, 0.6),
  blip(523, 0.19, 0.09, 0.4),
  blip(659, 0.3, 0.07, 0.3),
]);

/**
 * No bubble overlaps the next: they last until 0.08, from 0.11 to 0.19 and from 0.2 to 0.27. Each
 * rises an octave, but they start at 330, 440 and 392 Hz, so the row itself doesn't simply climb.
 */
export const bubble = sound('bubble', () => [blip(330), blip(440, 0.11), blip(392, 0.2, 0.07, 0.7)], {
  loudness: 0.7,
});

export const drip = sound('drip', () => [blip(784, 0, 0.06), blip(1046, 0.05, 0.04, 0.3)], { loudness: 0.6 });

/**
 * The drops rise in pitch with time, as in a glass that fills, while `index % 5` strews them by up
 * to 240 Hz. `scatter` doesn't go in order of time: index 1 lands at 0.68 s with 330 + 204 + 60 =
 * 594 Hz.
 */
export const pour = sound(
  'pour',
  () => [
    breath([900, 1500], 1.2, { volume: [0, 0.5, 0.5, 0.4, 0] }),
    scatter(22, 1.1, (at, index) => blip(330 + at * 300 + (index % 5) * 60, at, 0.07, 0.5)),
  ],
  { loudness: 0.7 },
);

/**
 * The gurgling starts at 0.9, while the rush of water fades. Its `at` counts from there, so the
 * pitch begins at 220 Hz and stays below 328.
 */
export const flush = sound('flush', () => [
  knock(300, 0, 0.08, 0.5),
  breath([1800, 900, 500, 300], 1.8, { at: 0.08, volume: [0, 1, 0.9, 0.6, 0.2, 0] }),
  scatter(14, 0.9, (at) => blip(220 + at * 120, 0.9 + at, 0.1, 0.4)),
]);

/**
 * The filters given here replace those that `breath` builds, because `more` is spread last. That
 * gives a wider band, with sharpness 0.5 instead of 1. The drops take one of seven pitches from
 * 900 to 1680 Hz.
 */
export const rain = sound(
  'rain',
  () => [
    steady(breath(3500, 2, { filters: [{ pass: 'band', at: 3500, sharpness: 0.5 }] })),
    scatter(40, 2, (at, index) => blip(900 + (index % 7) * 130, at, 0.03, 0.25)),
  ],
  { length: 2, isLoop: true, loudness: 0.4 },
);

// Cleaning and drawing

export const scrub = sound(
  'scrub',
  () => [
    breath([1800, 3000], 0.12, { volume: [0, 1, 0] }),
    breath([2600, 1500], 0.12, { at: 0.13, volume: [0, 0.8, 0] }),
  ],
  { loudness: 0.5 },
);

export const wipe = sound('wipe', () => [breath([900, 1900], 0.22, { volume: [0, 1, 0.6, 0] })], {
  loudness: 0.45,
});

/** A clean pane under a finger. */
export const squeak = sound(
  'squeak',
  () => [{ length: 0.2, pitch: [880, 1174, 1046, 1318], volume: [0, 1, 0.7, 0], vibrato: [38, 0.03] }],
  { loudness: 0.6 },
);

/** A pencil or chalk draws a line. */
export const scribble = sound(
  'scribble',
  () => [0, 0.09, 0.17, 0.27].map((at) => breath([2600, 3800], 0.08, { at, volume: [0, 1, 0] })),
  { loudness: 0.4 },
);

export const spray = sound('spray', () => [breath(4500, 0.4, { volume: [1, 0.8, 0.7, 0], attack: 0.02 })], {
  loudness: 0.4,
});

// Paper, cloth and tools

export const paper = sound(
  'paper',
  () => [scatter(9, 0.28, (at) => breath(2500 + at * 5000, 0.05, { at, volume: [1, 0] }))],
  {
    loudness: 0.45,
  },
);

/**
 * Denser than `paper`: 26 grains in 0.4 s come about every 0.015 s on average, half a grain's
 * length, so they mostly run into one long rip. The pitch climbs from 1800 Hz to just under 3400.
 */
export const tear = sound(
  'tear',
  () => [scatter(26, 0.4, (at) => breath(1800 + at * 4000, 0.03, { at, volume: [1, 0] }))],
  {
    loudness: 0.55,
  },
);

/**
 * The blades slide for 0.07 s and then meet, with a ring and a click at the same moment. `bell`
 * returns a list and is spread; `breath` returns a single layer.
 */
const snip = (at: number) => [
  breath([3000, 5500], 0.07, { at, volume: [0, 0.7, 0] }),
  ...bell(2637, at + 0.07, 0.07, 0.3),
  breath(4000, 0.02, { at: at + 0.07, volume: 0.8 }),
];

/** Scissors, twice. */
export const scissors = sound('scissors', () => [snip(0), snip(0.2)], { loudness: 0.55 });

/** A razor with a motor, for as long as it runs. */
export const shaver = sound('shaver', () => [steady(hum(131, 1, 1500)), steady(hum(262, 1, 2400))], {
  length: 1,
  isLoop: true,
  loudness: 0.35,
});

/** A knife goes through. */
export const cut = sound(
  'cut',
  () => [breath([5000, 2200], 0.12, { volume: [0, 1, 0] }), knock(300, 0.1, 0.08, 0.6)],
  {
    loudness: 0.7,
  },
);

/**
 * Two strokes of 0.2 s with 0.04 s between them, where the blade turns.
 */
export const saw = sound(
  'saw',
  () => [0, 0.24].map((at) => hum([90, 130, 100], 0.2, 2600, { at, volume: [0, 1, 0], vibrato: [60, 0.2] })),
  { loudness: 0.5 },
);

/**
 * The bell takes its pitch in Hz here, which every instrument accepts in place of a name.
 */
export const hammer = sound('hammer', () => [knock(420, 0, 0.1), bell(1760, 0, 0.14, 0.25)]);

/** A pot is struck. */
export const gong = sound(
  'gong',
  () => [
    bell('G4', 0, 0.9),
    bell('D5', 0.004, 0.6, 0.5),
    bell('A5', 0.008, 0.4, 0.3),
    knock(420, 0, 0.05, 0.6),
  ],
  { loudness: 0.7 },
);
export const zip = sound('zip', () => [hum([110, 330], 0.3, 3500, { volume: [0.7, 1, 0] })], {
  loudness: 0.45,
});

export const lever = sound('lever', () => [knock(600, 0, 0.05, 0.7), knock(400, 0.06, 0.07)], {
  loudness: 0.6,
});

/**
 * The gaps (0.09 and 0.07 s) and the pitches differ on purpose: three equal knocks would sound
 * like a machine and not like fingers.
 */
export const typing = sound(
  'typing',
  () => [knock(900, 0, 0.03), knock(760, 0.09, 0.03), knock(980, 0.16, 0.03)],
  {
    loudness: 0.5,
  },
);

// Balls, springs and blows

export const bounce = sound(
  'bounce',
  () => [{ length: 0.18, pitch: [196, 330, 262], fade: 4 }, breath(700, 0.03, { volume: 0.4 })],
  {
    loudness: 0.8,
  },
);

/** A spring. */
export const boing = sound(
  'boing',
  () => [
    { length: 0.6, pitch: [196, 392, 262, 370, 285, 350, 300, 330], overtones: [1, 0.35, 0.2], fade: 4 },
  ],
  { loudness: 0.8 },
);

export const slap = sound('slap', () => [breath([1600, 1000], 0.09, { fade: 5 }), knock(240, 0, 0.07, 0.5)], {
  loudness: 0.8,
});

/**
 * `knock` already brings noise round five times its pitch, here 825 Hz. The second breath at 1500
 * Hz adds the brighter touch of the stick.
 */
export const drum = sound('drum', () => [knock(165, 0, 0.3), breath(1500, 0.03, { volume: 0.3 })]);

export const shot = sound(
  'shot',
  () => [breath([2600, 500], 0.22, { fade: 5 }), { length: 0.15, pitch: [260, 80], fade: 5 }],
  {
    loudness: 0.8,
  },
);

/**
 * A volume of 1.6 sets the noise above the knock's 1. The volumes weigh the layers against each
 * other; the test holds the rendered peak to 0.9.
 */
export const boom = sound('boom', () => [
  knock(110, 0, 0.9),
  breath([1400, 500, 250], 1, { fade: 5, volume: 1.6 }),
]);

/**
 * The rocket whistles up until 0.5, where the bang and its low tone start together; move all three
 * times as one. The sparks follow from 0.6. Their volume falls with `at`, which stays below 0.7,
 * so it never drops under 0.11.
 */
export const firework = sound('firework', () => [
  { length: 0.5, pitch: [523, 1174], volume: [0, 0.25, 0.3, 0], vibrato: [12, 0.02] },
  breath([2000, 500], 0.6, { at: 0.5, fade: 5, volume: 1.2 }),
  { at: 0.5, length: 0.25, pitch: [150, 70], fade: 4 },
  scatter(16, 0.7, (at, index) => bell([1046, 1318, 1568, 2093][index % 4], 0.6 + at, 0.2, 0.25 - at * 0.2)),
]);

/** Wood or stone breaks. */
export const crack = sound('crack', () => [
  knock(330, 0, 0.1),
  scatter(8, 0.2, (at, index) => knock(500 + (index % 4) * 170, 0.02 + at, 0.05, 0.5 - at)),
]);

/** Glass or china breaks. */
export const shatter = sound(
  'shatter',
  () => [
    breath(4200, 0.1, { fade: 4 }),
    scatter(14, 0.4, (at, index) => bell([2093, 2637, 1760, 3136, 2349][index % 5], at, 0.25, 0.5 - at)),
  ],
  { loudness: 0.7 },
);

// Doors and the home

/** Three times on a door. */
export const knocking = sound('knocking', () => [0, 0.17, 0.34].flatMap((at) => knock(262, at, 0.1)));

/**
 * First the latch, then from 0.1 the creak, whose pitch and volume go up and down as the hinge
 * sticks and gives.
 */
export const doorOpen = sound('doorOpen', () => [
  knock(420, 0, 0.06, 0.6),
  hum([70, 95, 80, 120, 105], 0.6, 1400, { at: 0.1, volume: [0, 0.5, 0.3, 0.5, 0], vibrato: [17, 0.12] }),
]);

/**
 * The other way round from `doorOpen`: the heavy door lands first, and the latch falls in 0.05 s
 * later.
 */
export const doorClose = sound('doorClose', () => [knock(140, 0, 0.2), knock(500, 0.05, 0.05, 0.5)]);

/** A telephone, twice. */
export const ring = sound(
  'ring',
  () => [0, 0.55].flatMap((at) => melody(bell, 'E6 G6 E6 G6 E6 G6 E6 G6', 0.045, at, 0.16)),
  { loudness: 0.6 },
);

/** A telephone trembles on the table. */
export const buzz = sound(
  'buzz',
  () => [0, 0.32].map((at) => hum(131, 0.24, 900, { at, volume: [1, 1, 1, 0], vibrato: [28, 0.04] })),
  { loudness: 0.6 },
);

/**
 * The beeps last 0.11 s and come every 0.14 s, so they stay apart. The last ends at 0.39, and the
 * length of 0.8 leaves a pause before the next three.
 */
export const alarm = sound('alarm', () => [0, 0.14, 0.28].flatMap((at) => flute('A5', at, 0.11)), {
  length: 0.8,
  loudness: 0.6,
});

export const tick = sound('tick', () => [knock(1046, 0, 0.03)], { loudness: 0.5 });

/**
 * A fourth below `tick` and a little longer, so that the two in turn make a clock.
 */
export const tock = sound('tock', () => [knock(784, 0, 0.04)], { loudness: 0.5 });

/**
 * The shutter opens, something slides from 0.04 to 0.1, and it closes on a lower knock just as the
 * slide ends.
 */
export const camera = sound(
  'camera',
  () => [
    knock(900, 0, 0.03),
    breath([3000, 4500], 0.06, { at: 0.04, volume: [0, 0.5, 0] }),
    knock(700, 0.1, 0.04),
  ],
  { loudness: 0.65 },
);

export const cork = sound('cork', () => [
  { length: 0.07, pitch: [262, 659], volume: [1, 0] },
  breath(1400, 0.05, { volume: 0.8, fade: 4 }),
]);

/** Meat in a hot pan. */
export const sizzle = sound(
  'sizzle',
  () => [
    breath(5000, 0.9, { volume: [0, 0.6, 0.5, 0.3, 0] }),
    scatter(24, 0.8, (at) => breath(3000, 0.015, { at, volume: 1 - at })),
  ],
  { loudness: 0.4 },
);

// Weather, fire and electricity

export const wind = sound(
  'wind',
  () => [
    steady({ length: 4, filters: [{ pass: 'band', at: [420, 700, 500, 820, 420], sharpness: 3 }] }),
    steady({
      length: 4,
      filters: [{ pass: 'band', at: [900, 600, 1100, 700, 900], sharpness: 4, volume: 0.5 }],
    }),
  ],
  { length: 4, isLoop: true, loudness: 0.4 },
);

/** Iron on iron. */
export const anvil = sound(
  'anvil',
  () => [knock(300, 0, 0.06), bell('C5', 0, 0.5), bell('A5', 0, 0.35, 0.4)],
  {
    loudness: 0.6,
  },
);

/** Glass on glass. */
export const clink = sound('clink', () => [bell('A6', 0, 0.3), bell('E7', 0, 0.16, 0.4)], { loudness: 0.5 });

/** Waves that come in and go out as slowly as somebody breathes. */
export const surf = sound(
  'surf',
  () => [
    breath([380, 900, 1300], 4.3, { volume: [0, 0.5, 1, 0.5] }),
    breath([1300, 700, 380], 4.3, { at: 4, volume: [0, 0.8, 0.35, 0] }),
  ],
  { length: 8.3, isLoop: true, loudness: 0.35 },
);

/**
 * The crackles go through six frequencies and three volumes. As 3 divides 6, each frequency keeps
 * its volume: 1200 and 2700 Hz have 0.6, 1700 and 3200 have 1.1, 2200 and 3700 have 1.6. The
 * steady layer has no pitch and is the low roar beneath them.
 */
export const fire = sound(
  'fire',
  () => [
    steady({ length: 3, filters: [{ pass: 'low', at: 400 }] }),
    scatter(34, 3, (at, index) =>
      breath(1200 + (index % 6) * 500, 0.02, { at, volume: 0.6 + (index % 3) * 0.5, fade: 3 }),
    ),
  ],
  { length: 3, isLoop: true, loudness: 0.5 },
);

/**
 * The pitch leaps between a high and a low line that both fall: 880, 660, 440 and 220, 165, 131
 * Hz. The sparks all end before the hum does at 0.35.
 */
export const zap = sound(
  'zap',
  () => [
    hum([880, 220, 660, 165, 440, 131], 0.35, 3200, { volume: [1, 0.8, 0] }),
    scatter(10, 0.3, (at) => breath(4000, 0.02, { at, volume: 0.7 })),
  ],
  { loudness: 0.55 },
);

// On the road

export const engine = sound('engine', () => [steady(hum(56, 1, 500)), steady(hum(84, 1, 350))], {
  length: 1,
  isLoop: true,
  loudness: 0.5,
});

export const brake = sound(
  'brake',
  () => [
    { length: 0.55, pitch: [1318, 1174, 1046], volume: [0, 0.5, 0.5, 0], vibrato: [30, 0.015] },
    breath([2200, 1200], 0.6, { volume: [0, 1, 0.6, 0] }),
  ],
  { loudness: 0.55 },
);

/**
 * Two blasts of two tones each: the inner list gives both tones the same `at`, so they sound as a
 * chord.
 */
export const horn = sound(
  'horn',
  () => [0, 0.22].flatMap((at) => [330, 392].map((tone) => hum(tone, 0.16, 1800, { at }))),
  {
    loudness: 0.6,
  },
);

/**
 * The second stroke comes while the first still rings, and lasts longer because nothing follows
 * it.
 */
export const bicycle = sound('bicycle', () => [bell('E6', 0, 0.3), bell('E6', 0.13, 0.8)], { loudness: 0.6 });

/** Hand over hand up a ladder, for as long as it takes. */
export const climb = sound('climb', () => [marimba('C4', 0, 0.12), marimba('E4', 0.18, 0.12)], {
  length: 0.36,
  loudness: 0.5,
});

/** Something falls out of the sky and lands: 0.3 s from the one to the other. */
export const crash = sound('crash', () => [
  { length: 0.3, pitch: [1318, 523], overtones: [1, 0.2], volume: [0.2, 0.6, 0.4] },
  knock(130, 0.3, 0.3),
  breath([900, 300], 0.4, { at: 0.3, volume: [1, 0.5, 0] }),
]);

/**
 * Two octaves up in half a second, from 262 to 1046 Hz, by way of the tones between.
 */
export const slideUp = sound(
  'slideUp',
  () => [{ length: 0.5, pitch: [262, 523, 784, 1046], overtones: [1, 0.2], volume: [0.6, 1, 0.8, 0] }],
  {
    loudness: 0.6,
  },
);

/** Something stretches, like rubber. */
export const stretch = sound(
  'stretch',
  () => [
    pluck('C3', 0, 0.1, 0.4),
    hum([98, 165, 220], 0.4, 1100, { volume: [0, 0.8, 1, 0], vibrato: [24, 0.05] }),
  ],
  {
    loudness: 0.6,
  },
);
