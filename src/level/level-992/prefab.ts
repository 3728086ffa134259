/*
 * Builds a snowy scene with two bearded men, two loose hats and the nodes that Level_992 swaps.
 * Either man exists twice at the same spot, once bare and once as he looks after getting his hat,
 * and the second version starts inactive. When a hat reaches the right head, the rules hide the
 * hat and the bare man and show the other version.
 */
import deer from 'noto:deer';
import flushed from 'noto:flushed-face';
import grinning from 'noto:grinning-face-with-big-eyes';
import relieved from 'noto:relieved-face';
import smirking from 'noto:smirking-face';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  circle,
  colours,
  drawn,
  fir,
  hatPicture,
  line,
  man,
  oval,
  shade,
  shadow,
  shape,
  snow,
  thief,
} from '../../look';
import { giggle, sparkle } from '../../sound';
import { Level_992 } from './level';
import words from './words';

/**
 * Shared by the four figures, so a man keeps his size when he is swapped. HEAD is a fixed number
 * and doesn't follow a change here.
 */
const SIZE = 1.35;
/**
 * Both versions of a man are spread from the same point, so the swap causes no jump.
 */
const [COAT, PYJAMAS] = [
  { x: -180, y: -130 },
  { x: 170, y: -130 },
];
/** The tops of their heads. */
const HEAD = 165;

/**
 * Later shapes paint over earlier ones: the shaded outline comes first, the plain red slightly
 * above it, then the white bobble and brim.
 */
const redHat = drawn(
  'redHat',
  210,
  170,
  shape('M34 124Q60 20 130 16Q190 20 190 92L164 96Q160 60 142 62Q168 90 172 124Z', shade(colours.red)),
  shape('M34 118Q60 18 130 12Q186 14 188 82L166 88Q160 52 136 54Q164 86 170 118Z', colours.red),
  circle(178, 98, 21, '#e7e2da'),
  circle(178, 94, 20, '#fffdf8'),
  `<rect x="18" y="112" width="168" height="46" rx="23" fill="#e7e2da"/>`,
  `<rect x="18" y="108" width="168" height="44" rx="22" fill="#fffdf8"/>`,
);
const sack = drawn(
  'sack',
  170,
  190,
  shadow(85, 180, 78),
  shape('M40 44Q-14 120 18 176H152Q184 120 130 44Z', shade('#b98a5a')),
  shape('M40 40Q-10 116 22 168H148Q180 116 130 40Z', '#b98a5a'),
  line('M44 44H126', '#8a6238', 12),
  shape('M48 40Q40 10 60 6Q85 22 110 6Q130 10 122 40Z', '#c99a6a'),
  oval(66, 106, 16, 10, '#d7ae80'),
);

// He has a red coat and a false beard; under it he is somebody else.
const m8 = man(
  'coat',
  {
    face: smirking,
    shirt: colours.red,
    trousers: colours.red,
    detail: 'belt',
    detailColour: colours.steel,
    hair: 'bald',
    wears: ['beard', 'mask'],
  },
  { ...COAT, scale: SIZE },
);
/**
 * This is what the man in the red coat turns into under the woolly hat, so it goes with m2 and m8,
 * not with m1 and m7.
 */
const m3 = thief('caught', { face: flushed, arms: 'up' }, { ...COAT, scale: SIZE, active: false });
const m7 = man(
  'pyjamas',
  {
    face: relieved,
    shirt: colours.mint,
    trousers: colours.mint,
    detail: 'stripes',
    detailColour: colours.white,
    hair: 'bald',
    wears: ['beard'],
  },
  { ...PYJAMAS, scale: SIZE },
);
/**
 * His hat is a child of the figure and appears together with him, at the moment the dragged one is
 * hidden.
 */
const m4 = man(
  'dressed',
  {
    face: grinning,
    arms: ['hips', 'wave'],
    shirt: colours.red,
    trousers: colours.red,
    detail: 'belt',
    detailColour: colours.steel,
    hair: 'bald',
    wears: ['beard'],
  },
  { ...PYJAMAS, scale: SIZE, active: false },
  [picture('hat', redHat, { x: 4, y: 164, width: 160 })],
);
/** The hats go to the heads; whoever lets them go lower on the men means the same. */
const wearer = { width: 190, height: 370, anchorY: 0.77 };
/**
 * The node's own point is the head, at y -130 + 165 = 35, because the hat's tween ends at
 * target.position. With anchorY 0.77 the area reaches about 285 down and 85 up from there, which
 * is what lets a drop on the body count.
 */
const m1 = node('pyjamasHead', { x: PYJAMAS.x, y: PYJAMAS.y + HEAD, ...wearer });
const m2 = node('coatHead', { x: COAT.x, y: COAT.y + HEAD, ...wearer });
const m5 = picture('redHat', redHat, { x: -120, y: -470, width: 190 });
const m6 = picture('woolHat', hatPicture('beanie', colours.steel), { x: 130, y: -470, width: 170 });

/**
 * The keys under rules must be the field names of Level_992. Swapping m3 and m4 would show the
 * wrong man for a hat.
 */
export default level({
  words,
  scene: [
    snow({ horizon: 30 }),
    picture('fir', fir(), { x: -20, y: 130, width: 170 }),
    picture('sack', sack, { x: -318, y: -250, width: 130 }),
    picture('deer', deer, { x: 300, y: -190, width: 160 }),
    m8,
    m3,
    m7,
    m4,
    m1,
    m2,
    m5,
    m6,
  ],
  mark: { x: 0, y: -440 },
  rules: [Level_992, { m1, m2, m3, m4, m5, m6, m7, m8, Merry_Christmas: sparkle, sister_laugh: giggle }],
});
