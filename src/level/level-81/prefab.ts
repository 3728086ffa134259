/*
 * Builds the scene of level 81 from drawings, clues, options and one closing clip, and hands them
 * to Level_81. Drawings measure y downwards from the upper edge, while the scene measures it
 * upwards from the middle, so a height of 965 in the picture becomes 1000 - 965 = 35 in the scene.
 * The clues circle the hole in the boy's ring and the man's feet on the sand. When the right
 * option is chosen, the clip moves and changes nodes by their names, so a renamed node has to be
 * renamed there too.
 */
import anxious from 'noto:anxious-face-with-sweat';
import duck from 'noto:duck';
import shouting from 'noto:face-screaming-in-fear';
import caught from 'noto:flushed-face';
import happy from 'noto:smiling-face-with-smiling-eyes';
import { choice, circled, evidenceCount, evidenceTip, spoken } from '../../component/detective';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import { backdrop, box, boy, circle, colours, drawn, line, man, oval, row, shade, shape } from '../../look';
import { Level_81 } from './level';
import words from './words';

/** The water's surface, from the upper edge of the picture. */
const SURFACE = 965;
/**
 * The floor is about 1400 deep under the boy but only about 1168 under the man, which is why one
 * floats and the other stands. The lower edge of the water repeats this curve, less 951 (SURFACE -
 * 14): 1166 here is 215 there, and 1400 is 449. Change both together, or the tint leaves the sand.
 */
const SAND = 'M0 1400Q180 1420 330 1350Q430 1190 540 1172Q640 1160 750 1166V2000H0Z';

/**
 * The remainders scatter the specks without chance, so the picture is the same each time: speck 5
 * lies at x 40 + 865 % 680 = 225 and y 1470 + 485 % 420 = 1535. None starts above 1470, which
 * keeps them below the edge of the sand.
 */
const lagoon = backdrop(
  'lagoon',
  box(0, 0, 750, 2000, '#ffe3c2'),
  shape(`M0 ${SURFACE}L0 880Q60 850 130 884Q170 900 200 ${SURFACE}Z`, '#a9b98f'),
  box(0, SURFACE, 750, 1100, '#8fd8e6'),
  shape(SAND, colours.sand),
  row(14, (i) => oval(40 + ((i * 173) % 680), 1470 + ((i * 97) % 420), 7, 4, '#e5c27d')),
  line('M70 1404q-18 -40 0 -76t0 -70M120 1408q16 -32 0 -60t0 -50', '#57b98c', 13),
);

/** In front of the swimmers: one sees them through it. */
const water = drawn(
  'water',
  750,
  1060,
  `<g opacity=".42">${shape('M0 14Q47 -6 94 14T188 14T282 14T376 14T470 14T564 14T658 14T752 14V215Q640 209 540 221Q430 239 330 399Q180 469 0 449Z', '#2f9cc4')}</g>`,
  line('M0 14Q47 -6 94 14T188 14T282 14T376 14T470 14T564 14T658 14T752 14', '#e6fbff', 6),
);

/** A swimming ring in two halves: one lies behind whoever wears it. The air goes out of it. */
const ringFar = drawn(
  'ring-far',
  250,
  130,
  shape('M11 66A114 48 0 0 1 239 66H187A62 19 0 0 0 63 66Z', shade(colours.red)),
);
/**
 * The lower half of the ring, shared by the leaking ring and the new one. It meets the far half at
 * y 66 with the same radii, so both halves have to be drawn at the same place and width to close.
 */
const ringFront =
  shape('M11 66A114 48 0 0 0 239 66H187A62 19 0 0 1 63 66Z', colours.red) +
  line('M30 88L70 74M92 109L100 86M158 109L150 86', colours.white, 16);
/**
 * The dark star is the hole and the white strokes are the escaping air; the clue e0 is placed on
 * it.
 */
const ringNear = drawn(
  'ring-near',
  250,
  130,
  ringFront,
  shape('M198 68L206 76L216 72L212 82L220 90L208 90L202 100L198 89L188 88L196 80Z', colours.ink),
  line('M224 74Q238 62 234 44M216 62Q222 46 214 30M232 88Q248 80 250 62', colours.white, 6),
);
/** One that holds, thrown to him in time. */
const newRing = drawn('new-ring', 250, 130, ringFront, line('M220 88L180 74', colours.white, 16));
/**
 * Shared by the far half, the near half and the new ring, and by the clip. The new ring lands here
 * at 0.4, just as the old near half has faded out, so the swap goes unseen. The far half stays and
 * serves both.
 */
const RING = { x: -240, y: -8, width: 230 };
/**
 * The boy's height at the start. The clip lifts him by 44 from here between 0.5 and 0.9, in step
 * with the ring, so that he stays inside it.
 */
const SWIMS = -10;
/**
 * First of the suspects, and so the one above option 0, which isRight accepts.
 */
const quiet = boy(
  'quiet',
  { face: anxious, shirt: colours.go, detail: 'plain', trousers: colours.navy, arms: 'up', shadow: false },
  { x: -240, y: SWIMS },
);
/**
 * He stands on the raised sand, at the same x as the clue e1 and the option C.
 */
const loud = man(
  'loud',
  {
    face: shouting,
    shirt: colours.fresh,
    hair: 'spiky',
    trousers: colours.plum,
    arms: 'up',
    sleeves: 'none',
  },
  { x: 235, y: -16 },
);

/**
 * The duck floats in the middle as the third suspect, above option 2.
 */
const swimmer = picture('duck', duck, { x: 0, y: 62, width: 120 });

/**
 * Sits on the hole: this is at about (202, 82) in a drawing 250 wide shown at 230, so x is -240 +
 * 77 * 0.92 = -169 and y is -8 - 17 * 0.92 = -24. It fades in the clip because the ring under it
 * goes.
 */
const e0 = circled('e0', { x: -172, y: -26 }, 130);
/**
 * Lies where the man's feet meet the sand, whose edge is near -168 in the scene.
 */
const e1 = circled('e1', { x: 235, y: -158 }, 124);

/**
 * The 2 has to agree with the number needed in Level_81 and with the clues handed over as
 * evidenceHandle.
 */
const { count, amountLabel } = evidenceCount(2, { y: 322 });
/**
 * The name is the index and follows the order of the suspects, while the letter follows the place
 * on the screen. Index 1 is named 1, shows C and stands at 235 under the man, so the letters still
 * read A, B, C from the left.
 */
const optionRootNode = node(
  'options',
  { y: -520 },
  ['A', 'C', 'B'].map((letter, index) => choice(String(index), letter, { x: [-240, 235, 0][index] }, 170)),
);
const bubblesRising = drawn(
  'bubbles',
  60,
  120,
  circle(20, 96, 9, '#ffffffb0'),
  circle(38, 62, 7, '#ffffffb0'),
  circle(22, 28, 11, '#ffffffb0'),
);
/** The quiet one is pulled up; the loud one has been seen through. */
const saved = clip('saved', 0.9, {
  'new-ring': {
    active: { 0: true },
    x: { 0: 60, 0.4: RING.x },
    y: { 0: 330, 0.4: [RING.y, 'quadIn'], 0.5: RING.y, 0.9: [RING.y + 44, 'backOut'] },
    angle: { 0: -200, 0.4: 0 },
  },
  ring: { opacity: { 0.35: 255, 0.4: 0 } },
  bubbles: { opacity: { 0.4: 255, 0.6: 0 } },
  e0: { opacity: { 0: 255, 0.3: 0 } },
  'ring-far': { y: { 0.5: RING.y, 0.9: [RING.y + 44, 'backOut'] } },
  quiet: { y: { 0.5: SWIMS, 0.9: [SWIMS + 44, 'backOut'] } },
  'quiet/face': { frame: { 0.4: happy } },
  'loud/face': { frame: { 0.6: caught } },
});
/**
 * Each bubble bears the name of its text in the words and hangs on the side of the one who speaks.
 */
const dialogueNode = [
  spoken('hates', words.hates.zh, { x: -225, y: 245 }, { width: 270, height: 106, tail: 'middle' }),
  spoken('me', words.me.zh, { x: 225, y: 255 }, { width: 270, height: 106, tail: 'middle' }),
];

/**
 * The order of the scene is the order of painting: the far half of the ring goes before the boy
 * and the near half after him, so he sits inside it. The water comes after the swimmers and tints
 * them, but the near rings lie above it. The new ring stays inactive until the clip turns it on.
 */
export default level({
  words,
  scene: [
    lagoon,
    picture('ring-far', ringFar, RING),
    quiet,
    loud,
    swimmer,
    picture('water', water, { y: 1000 - SURFACE + 14 - 530 }),
    picture('ring', ringNear, RING),
    picture('new-ring', newRing, { ...RING, active: false }),
    picture('bubbles', bubblesRising, { x: -130, y: -110 }),
    e0,
    e1,
    count,
    ...dialogueNode,
    optionRootNode,
    evidenceTip,
  ],
  mark: { x: 0, y: -330 },
  atTheWin: saved,
  rules: [
    Level_81,
    { optionRootNode, dialogueNode, tipNode: evidenceTip, amountLabel, suspects: [quiet, loud, swimmer] },
  ],
  clicks: { evidenceHandle: [e0, e1] },
});
