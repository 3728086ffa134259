/*
 * Sets up a volume slider that works upside down: the mouse sits at its upper end, the lion at its
 * lower one. The rule moves the speaker sign with the knob and scales the notes by the knob's
 * height. When the knob is released on the mark, the rule plays the clip that calms the sleeper
 * and fades the music.
 */
import lion from 'noto:lion';
import mouse from 'noto:mouse-face';
import musicalNote from 'noto:musical-note';
import silent from 'noto:muted-speaker';
import relieved from 'noto:relieved-face';
import speaker from 'noto:speaker-high-volume';
import tired from 'noto:tired-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, playing, use } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  grandpa,
  line,
  room,
  row,
  shade,
  shadow,
  silhouette,
  tint,
} from '../../look';
import { Level_605, QUIET } from './level';
import words from './words';

/**
 * One x for scale, knob, mark and both animals keeps them in a single column, which the knob needs
 * as it is dragged only along y.
 */
const SLIDER = 255;

const loud = drawn(
  'boombox',
  380,
  250,
  shadow(190, 238, 170),
  line('M60 50V20Q60 8 74 8H306Q320 8 320 20V50', shade(colours.steel), 14),
  box(0, 46, 380, 190, shade(colours.red), 30),
  box(0, 46, 380, 180, colours.red, 30),
  ...[92, 288].map(
    (x) =>
      circle(x, 140, 70, colours.steel) +
      circle(x, 140, 54, '#5a6478') +
      circle(x, 140, 24, colours.steel) +
      circle(x - 8, 132, 8, colours.grey),
  ),
  box(166, 72, 48, 34, '#bff0ff', 6),
  row(2, (i) => circle(178 + i * 26, 150, 9, colours.yellow)),
);
const scale = drawn(
  'scale',
  130,
  470,
  box(0, 8, 130, 462, shade(colours.paper), 50),
  box(0, 0, 130, 460, colours.paper, 50),
  box(54, 50, 22, 360, shade(colours.locked), 11),
  row(9, (i) => box(24, 60 + i * 42, 18, 6, colours.grey, 3) + box(88, 60 + i * 42, 18, 6, colours.grey, 3)),
);
const knobPicture = drawn(
  'knob',
  116,
  70,
  box(0, 8, 116, 62, shade(colours.go), 22),
  box(0, 0, 116, 60, colours.go, 22),
  row(3, (i) => box(30, 16 + i * 13, 56, 5, tint(colours.go, 0.5), 2)),
);

/**
 * The rule tests the first child against the mark, not the picture. It is 60 wide where the knob
 * is 116, so the middle of the knob has to arrive and not just its rim. Keep it first if other
 * children are added.
 */
const m1 = picture('knob', knobPicture, { x: SLIDER, y: -20 }, [node('middle', { width: 60, height: 50 })]);
const m2 = picture('level', speaker, { x: SLIDER - 112, y: -20, width: 72 });
/**
 * Has no picture. After the win the knob glides to exactly this position, so its x must be that of
 * the slider or the knob would leave its track.
 */
const m3 = node('mark', { x: SLIDER, y: 180, width: 90, height: 44 });
const ends = [
  picture('scale', scale, { x: SLIDER, y: 20 }),
  picture('mouse', mouse, { x: SLIDER, y: 285, width: 84 }),
  picture('lion', lion, { x: SLIDER, y: -262, width: 116 }),
];

/** The notes rise from here, larger the louder it is. */
const MUSIC = { x: -110, y: -300 };
const bright = silhouette(musicalNote, colours.purple);
/**
 * Positions are given as in the scene and turned into offsets from MUSIC. The first note, at
 * (-215, -190), becomes (-105, 110). When the rule scales the parent, the notes therefore draw in
 * towards that point or spread away from it.
 */
const notes = [-215, -165, -60, 0].map((x, index) => {
  // The notes start at 0, 0.3, 0.6 and 0.9, so the last is fully grown at 1.1, well before the
  // clip ends at 1.5.
  const start = index * 0.3;
  // Scale and angle end on the values they began with, so a repeat shows no jump. For the first
  // note the keys 0 and `start` are the same and both hold 0.
  const blares = clip(
    'blares',
    1.5,
    {
      '.': {
        scale: { 0: 0, [start]: 0, [start + 0.2]: [1.2, 'backOut'], 1.5: 0 },
        angle: { 0: -20, 0.75: 20, 1.5: -20 },
      },
    },
    0,
  );
  return picture(`note${index}`, bright, {
    x: x - MUSIC.x,
    y: -190 + (index % 2) * 60 - MUSIC.y,
    width: 76,
    with: [playing(blares)],
  });
});
const music = node('music', MUSIC, notes);
const shakes = clip(
  'shakes',
  0.3,
  { '.': { scaleY: { 0: 1, 0.15: [1.06, 'quadOut'], 0.3: [1, 'quadIn'] } } },
  0,
);

/**
 * QUIET comes from the rule, where it is the size at the upper end, so the clip takes over with
 * hardly a jump: with the knob on the mark, at y 180, the notes are at about 0.65 and go on from
 * 0.6.
 */
const peace = clip('peace', 0.4, {
  'sleeper/face': { frame: { 0: relieved } },
  level: { frame: { 0: silent } },
  music: { scale: { 0: QUIET, 0.3: 0.3 }, opacity: { 0: 255, 0.4: 0 } },
});

/**
 * The notes stand before the boombox and so rise from behind it. The knob comes last, in front of
 * the scale and the speaker sign.
 */
export default level({
  words,
  scene: [
    room({ horizon: -200, wall: '#cfe3d6', pattern: 'dots', floor: '#b98d6c', window: 'none', plant: false }),
    grandpa('sleeper', { face: tired, arms: 'up' }, { x: -130, y: -30, scale: 1.25 }),
    music,
    picture('boombox', loud, {
      x: -110,
      y: -420,
      anchorY: 0.4,
      with: [playing(shakes)],
    }),
    ...ends,
    m3,
    m2,
    m1,
  ],
  mark: { x: 205, y: -430 },
  rules: [Level_605, { m1, m2, m3, music }],
  with: [use(ClipPlayer, { clips: [peace] })],
});
