/*
 * Shows a mural under two layers of dirt, with a worker and his pail in front. Mural, dust and
 * grime have the same size and place, so whatever is wiped away uncovers the part of the picture
 * right beneath. Both layers carry a Daub, which the scene hands to Level_474: the grime is the
 * one measured, and once more than 0.8 of it is gone the rules finish both. The clip for the win
 * then makes the worker hop and changes his face.
 */
import delighted from 'noto:grinning-face-with-big-eyes';
import sponge from 'noto:sponge';
import whale from 'noto:spouting-whale';
import tired from 'noto:tired-face';
import { hops } from '../../component/cheer';
import { Daub, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { clip, picture } from '../../engine';
import {
  backdrop,
  box,
  builder,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
} from '../../look';
import { Level_474 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [560, 500];
const PLACE = { x: 0, y: 20 };
/**
 * The common outline of mural and dirt. Both are cut to it, so the rounded corners match and no
 * rim of paint shows around the dirt.
 */
const all = box(0, 0, WIDTH, HEIGHT, colours.white, 10);

/** The wall of a house in the evening sun. */
const house = backdrop(
  'house',
  box(0, 0, 750, 2000, '#ffd9b8'),
  box(40, 690, 670, 1310, '#d98a6a'),
  row(56, (i) =>
    box(
      52 + (i % 8) * 82 + (Math.floor(i / 8) % 2) * 24,
      1220 + Math.floor(i / 8) * 58,
      58,
      34,
      '#cf7d5c',
      6,
    ),
  ),
  box(24, 668, 702, 40, '#b96a4c', 14),
  box(0, 1640, 750, 360, '#c8b9ad'),
  box(0, 1640, 750, 16, '#ddd0c6'),
);
/**
 * The order of painting gives depth: the whale comes after the far waves and before the near ones,
 * which therefore cover its lower part. The four fish are painted last, pink and orange by turns.
 */
const mural = drawn(
  'mural',
  WIDTH,
  HEIGHT,
  inside(
    'mural',
    all,
    box(0, 0, WIDTH, HEIGHT, '#7fd3ef') +
      circle(460, 90, 54, colours.yellow) +
      row(3, (i) => oval(70 + i * 150, 70 + (i % 2) * 40, 60, 22, colours.white)) +
      shape('M0 330Q70 300 140 330T280 330T420 330T560 330V500H0Z', '#3b9fd6') +
      placed(whale, 270, 260, 310) +
      shape('M0 390Q70 360 140 390T280 390T420 390T560 390V500H0Z', '#2b83bd') +
      row(4, (i) =>
        shape(
          `M${60 + i * 130} 440q24 -24 48 0q-24 24 -48 0Zm48 0l18 -14v28Z`,
          i % 2 ? colours.orange : colours.pink,
        ),
      ),
  ),
);
/** Dirt with blots, so that nobody mistakes it for paint. */
const dirt = (name: string, colour: string, salt: number) =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    inside(
      'dirt',
      all,
      box(0, 0, WIDTH, HEIGHT, colour) +
        row(26, (i) =>
          oval(
            scattered(i, salt) * WIDTH,
            scattered(i, salt + 1) * HEIGHT,
            24 + scattered(i, salt + 2) * 50,
            16 + scattered(i, salt + 3) * 34,
            i % 2 ? shade(colour) : 'rgba(255,255,255,.1)',
          ),
        ),
    ),
  );
/**
 * Each blot draws on four salts in a row, for its place and its two radii. Starting at 1 and at 5,
 * the layers use 1 to 4 and 5 to 8, so their blots don't coincide. A third layer would have to
 * start at 9.
 */
const dust = wiped('dust', dirt('dust', '#a58f78', 1), PLACE);
const grime = wiped('grime', dirt('grime', '#8d7a68', 5), PLACE);

/**
 * The handle is painted first, so the pail and the foam cover its ends. The foam sits at x 34, 55,
 * 76 and 97, with every second bubble 8 higher.
 */
const pail = drawn(
  'pail',
  130,
  130,
  line('M14 40C14 -6 116 -6 116 40', colours.grey, 7),
  shape('M8 40H122L108 118Q106 126 98 126H32Q24 126 22 118Z', shade(colours.cool)),
  shape('M8 40H112L98 122H32Q24 122 22 116Z', colours.cool),
  oval(65, 40, 57, 14, '#e6f7fd'),
  row(4, (i) => circle(34 + i * 21, 34 - (i % 2) * 8, 13, colours.white)),
);

/**
 * Worker and hops share this height, so that he lands where he stood.
 */
const MAN = -385;
/**
 * The keys are paths from the level's root: the face is a child of the worker, and its picture
 * changes at once, at time 0.
 */
const cheer = clip('cheer', 0.6, {
  worker: { y: hops(MAN) },
  'worker/face': { frame: { 0: delighted } },
});

export default level({
  words,
  scene: [
    house,
    picture('mural', mural, PLACE),
    dust,
    grime,
    builder(
      'worker',
      { face: tired, arms: ['hang', 'carry'], holds: sponge, holdsWidth: 76 },
      { x: -150, y: MAN, scale: 1.1 },
    ),
    picture('bucket', pail, { x: 60, y: -500, width: 130 }),
  ],
  mark: { x: 200, y: -360 },
  rules: [Level_474, { daub: dust.get(Daub), daub1: grime.get(Daub) }],
  atTheWin: cheer,
});
