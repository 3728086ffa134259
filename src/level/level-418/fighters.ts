/*
 * Draws the two pie throwers and builds their animation clips. A fighter is one node with a body,
 * three blobs of cream, a tray and a pie, and clips show or hide these parts. Four actions in four
 * stages of mess make sixteen clips for a fighter. `Level_418` puts the clip names together from
 * letter, action and stage, so the pattern here and there must agree.
 */
import hit from 'noto:face-with-open-mouth';
import cheeky from 'noto:face-with-tongue';
import grinning from 'noto:grinning-face-with-smiling-eyes';
import ducking from 'noto:persevering-face';
import pie from 'noto:pie';
import { type Clip, clip, Figure, node, type PartMotion, picture, use } from '../../engine';
import { drawn, girl, line, oval, shade, shape } from '../../look';

/** Cream, as it sits on whoever was hit. */
const CREAM = '#fff9ef';
/**
 * The same outline is drawn twice, the light one 5 higher, which leaves a darker rim below.
 */
const cream = (name: string, d: string) =>
  drawn(
    name,
    150,
    120,
    shape(d, shade(CREAM)),
    `<g transform="translate(0 -5)">${shape(d, CREAM)}</g>`,
    line('M44 36Q60 24 80 28', '#ffffff', 8),
  );
/**
 * In the order in which they appear: the first hit brings `cream0`, the third `cream2`.
 */
const blobs = [
  cream(
    'cream-0',
    'M20 40Q40 4 80 16Q130 8 136 46Q150 74 116 78V104Q108 118 100 104V84Q70 96 58 82V96Q50 108 42 94V76Q6 74 20 40Z',
  ),
  cream('cream-1', 'M14 60Q10 20 50 24Q84 -4 112 26Q148 40 132 70Q134 104 96 96Q70 120 48 98Q16 100 14 60Z'),
  cream(
    'cream-2',
    'M10 50Q24 10 64 20Q100 2 126 30Q150 60 120 84V110Q110 122 102 108V92Q60 104 46 88Q4 88 10 50Z',
  ),
];
/**
 * One place for each blob, matched by index; a further blob needs an entry here.
 */
const PLACES = [
  { x: -14, y: 96, width: 128 },
  { x: 26, y: -10, width: 124 },
  { x: -2, y: 46, width: 150 },
];
const tray = drawn(
  'tray',
  150,
  190,
  oval(75, 95, 72, 92, '#9fabb8'),
  oval(75, 91, 72, 90, '#c9d3dd'),
  oval(75, 91, 54, 70, '#dfe7ee'),
);

/**
 * One more than the three hits a fighter can take: stage 1 has no cream, stage 4 has all three
 * blobs.
 */
const STAGES = [1, 2, 3, 4];

/** All that a fighter does, in each of her states. `way` is 1 if she looks to the right. */
function clips(letter: string, way: number): Clip[] {
  return STAGES.flatMap((stage) => {
    // Makes one clip of a stage. `creams` is how many blobs show, and a motion given by the caller
    // replaces the default for the same part.
    const of = (
      word: string,
      seconds: number,
      creams: number,
      motions: Record<string, PartMotion>,
      times = 1,
    ) => {
      const seen = Object.fromEntries(blobs.map((_, i) => [`cream${i}`, { active: { 0: i < creams } }]));
      // Tray and pie are switched off unless a clip says otherwise, so nothing from the previous
      // clip stays in view. `motions` must be spread after this, or the tray of `block` would stay
      // hidden.
      const rest = { tray: { active: { 0: false } }, pie: { active: { 0: false } }, ...seen };
      return clip(`${letter}_${word}_0${stage}`, seconds, { ...rest, ...motions }, times);
    };
    // Stage 3 means two blobs. Only `injured` uses `stage` itself and so shows the new blob at
    // once; the next stage's `stand` then shows the same number.
    const clean = stage - 1;
    return [
      of(
        'stand',
        1,
        clean,
        {
          who: { x: { 0: 0 }, y: { 0: 0, 0.5: [8, 'sineInOut'], 1: [0, 'sineInOut'] }, angle: { 0: 0 } },
          'who/face': { frame: { 0: grinning } },
        },
        0,
      ),
      of('fight', 0.5, clean, {
        who: {
          x: { 0: 0, 0.15: 30 * way, 0.5: 0 },
          y: { 0: 0 },
          angle: { 0: 8 * way, 0.15: -12 * way, 0.5: 0 },
        },
        'who/face': { frame: { 0: cheeky } },
        pie: {
          active: { 0: true, 0.32: false },
          x: { 0: 70 * way, 0.32: 330 * way },
          y: { 0: 30, 0.16: [110, 'quadOut'], 0.32: [70, 'quadIn'] },
          angle: { 0: 0, 0.32: -200 * way },
        },
      }),
      of('injured', 0.6, stage, {
        who: { x: { 0: 0, 0.12: -34 * way, 0.6: 0 }, y: { 0: 0 }, angle: { 0: 0, 0.12: 14 * way, 0.6: 0 } },
        'who/face': { frame: { 0: hit } },
      }),
      of('block', 0.6, clean, {
        who: { x: { 0: 0 }, y: { 0: 0, 0.1: -20, 0.5: -20, 0.6: 0 }, angle: { 0: 0 } },
        'who/face': { frame: { 0: ducking } },
        tray: { active: { 0: true } },
      }),
    ];
  });
}

export const fighter = (letter: 'a' | 'b', x: number, looks: Parameters<typeof girl>[1]) => {
  // Multiplying sideways moves and turns by this mirrors them for the right fighter. The pie flies
  // to 330, which at scale 1.25 is about 412, a little past the rival 380 away.
  const way = letter === 'a' ? 1 : -1;
  return node(
    `fighter-${letter}`,
    { x, y: -120, scale: 1.25, with: [use(Figure, { clips: clips(letter, way) })] },
    [
      girl('who', { face: grinning, ...looks }),
      ...blobs.map((blob, i) => picture(`cream${i}`, blob, { ...PLACES[i], active: false })),
      picture('tray', tray, { x: 66 * way, y: 30, width: 110, active: false }),
      picture('pie', pie, { x: 70 * way, y: 30, width: 96, active: false }),
    ],
  );
};
