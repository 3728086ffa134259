/*
 * Draws the half bun, the sausage and the copier, and wires them to the rule. The bun node already
 * contains everything of the finished hot dog except the upper half. The rule hides the sausage,
 * mustard and steam in it by their position among the children, so that order must stay as it is.
 * A tap on the copy button shows the upper half and plays the clip that carries it from the copier
 * to the plate; from then on the sausage can be brought to the bun.
 */
import sparkles from 'noto:sparkles';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, node, Particles, picture, use } from '../../engine';
import {
  box,
  buttonOf,
  circle,
  colours,
  drawn,
  line,
  office,
  oval,
  pill,
  plate,
  row,
  shade,
  shape,
  tint,
} from '../../look';
import { sparkle } from '../../sound';
import { Level_604 } from './level';
import words from './words';

const BREAD = '#e8a853';
/**
 * The bun, its copied half, the plate below, the shine and the end of the clip are all reckoned
 * from here, so they move together. The loose sausage and its plate have their own numbers.
 */
const PLACE = { x: -165, y: -235 };

/** Half a bun, seen from its side: the crust is above or below. */
const half = (isTop: boolean) =>
  drawn(
    isTop ? 'upper-half' : 'lower-half',
    330,
    100,
    isTop
      ? shape('M14 84Q0 10 90 8H240Q330 10 316 84Z', shade(BREAD)) +
          shape('M16 78Q8 12 92 10H236Q318 12 312 78Z', BREAD) +
          box(14, 72, 302, 20, '#fbe3b6', 10) +
          line('M60 40Q90 24 130 24', tint(BREAD, 0.45), 9)
      : shape('M8 20H322Q324 92 246 94H84Q6 92 8 20Z', shade(BREAD)) +
          shape('M10 18H318Q320 84 244 86H86Q8 84 10 18Z', BREAD) +
          box(8, 6, 314, 22, '#fbe3b6', 11),
  );
const sausagePicture = drawn(
  'sausage',
  350,
  82,
  line('M38 40Q175 52 312 40', shade('#c4533a'), 62),
  line('M38 34Q175 46 312 34', '#d9674a', 54),
  line('M60 22Q140 30 210 28', '#f0927a', 8),
  row(4, (i) => line(`M${100 + i * 48} 26l16 26`, shade('#c4533a'), 6)),
);
/**
 * Six teeth of 22 + 22 units lead from x 14 to x 278, which leaves room for the thick line within
 * the width of 290. Each tooth goes up 16 and down 16, so the line ends at the height where it
 * began.
 */
const mustard = drawn('zigzag', 290, 40, line(`M14 26${'l22 -16l22 16'.repeat(6)}`, colours.yellow, 13));
const steam = drawn(
  'steam',
  200,
  100,
  row(3, (i) => line(`M${40 + i * 60} 92q-20 -22 0 -42t0 -42`, 'rgba(255,255,255,.85)', 11)),
);

/** It is as high as both halves. */
const m4 = node('bun', { ...PLACE, width: 330, height: 250 }, [
  picture('inside', sausagePicture, { y: 34 }),
  picture('half', half(false), { y: -12 }),
  picture('zigzag', mustard, { y: 48 }),
  picture('steam', steam, { y: 128 }),
]);
/**
 * This is also where the clip ends: x -165 and y -235 + 78 = -157. The 78 stands in the last y key
 * of the clip too; if only one is changed, the half comes to rest somewhere other than its place
 * here.
 */
const m2 = picture('copied', half(true), { x: PLACE.x, y: PLACE.y + 78 });
/**
 * The same drawing serves twice: here as the piece to drag, 250 wide, and inside the bun at its
 * own size. At the win the rule fades this one out and shows the other.
 */
const m1 = picture('sausage', sausagePicture, { x: 205, y: -283, width: 250 });
/**
 * The rule switches it off on load and on again when the hot dog is complete, so the sparkles wait
 * for the win.
 */
const shiningParticel = node('shining', {
  x: PLACE.x,
  y: PLACE.y + 40,
  with: [use(Particles, { frame: sparkles, count: 14, size: [36, 72], speed: [160, 380] })],
});

const copier = drawn(
  'copier',
  300,
  330,
  box(14, 90, 272, 230, '#b9c3cf', 20),
  box(14, 90, 258, 222, '#dfe6ed', 20),
  box(0, 40, 300, 60, '#8d99a8', 18),
  box(0, 34, 300, 54, '#aab5c3', 18),
  box(24, 20, 190, 22, '#c9e9f7', 8),
  box(26, 232, 234, 18, '#5d6776', 9),
  circle(252, 60, 9, colours.fresh),
);
/** Deep enough for plates in front of the copier, with doors below. */
const counter = drawn(
  'counter',
  770,
  800,
  box(0, 0, 770, 200, '#e6c59a'),
  line('M60 40H250M40 176H180M420 184H620', '#dab688', 6),
  oval(610, 36, 150, 16, '#cfa876'),
  box(0, 196, 770, 604, '#a97a4e'),
  box(0, 196, 770, 30, '#c99a68'),
  row(
    3,
    (i) =>
      box(28 + i * 244, 256, 226, 560, '#b98a5a', 16) + box(110 + i * 244, 286, 62, 14, colours.steel, 7),
  ),
);
/**
 * Further taps do nothing: the rule remembers that the copy has been made and returns at once.
 */
const copy = buttonOf(
  'copy',
  pill(210, 84),
  { text: words.copy.zh, size: 40 },
  { x: 225, y: -60, with: [button()] },
);

const copierNode = picture('copier', copier, { x: 225, y: -75 });
/** They are no ground: who takes something on them may miss it a little. */
const plates = [
  picture('plate', plate(390), { x: PLACE.x, y: PLACE.y - 50 }),
  picture('sausagePlate', plate(300), { x: 205, y: -302 }),
];

/** Out of the slot, and onto the plate. */
const printed = clip('printed', 0.5, {
  copied: {
    x: { 0: 225, 0.2: 150, 0.5: [PLACE.x, 'quadOut'] },
    y: { 0: -150, 0.2: -150, 0.35: [-60, 'quadOut'], 0.5: [PLACE.y + 78, 'quadIn'] },
    scale: { 0: 0.5, 0.2: 0.7, 0.5: 1 },
  },
  copier: { angle: { 0: 0, 0.08: 2, 0.16: -2, 0.24: 0 } },
});

const background = office({ horizon: -170, wall: '#f6e6cf' });

/**
 * Order is depth here. The copier comes before the copied half, which therefore slides out in
 * front of it, and the sausage comes last so that it stays on top while it is dragged. The names
 * of the copied half and the copier are the keys in the clip, so a renamed picture needs a renamed
 * key.
 */
export default level({
  words,
  scene: [
    background,
    picture('counter', counter, { y: -600 }),
    copierNode,
    ...plates,
    m2,
    m4,
    copy,
    shiningParticel,
    m1,
  ],
  mark: { x: 200, y: -480 },
  rules: [Level_604, { m1, m2, m4, shiningParticel, kvorm_qev_star: sparkle }],
  base: { bgNode: [background] },
  clicks: { onCopy: copy, onClickSound: [m4, copierNode, ...plates] },
  with: [use(ClipPlayer, { clips: [printed] })],
});
