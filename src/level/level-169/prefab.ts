/*
 * Builds a bedroom at night with a blind half over the window, and the sentence printed on it. The
 * blind, its knob and the print are separate nodes that Level_169 keeps together by the height of
 * the blind. After the win the clip darkens the room and lets the child's face relax.
 */
import dreaming from 'noto:relieved-face';
import tired from 'noto:weary-face';
import { level } from '../../component/level';
import { clip, label, mask, node, picture, playing } from '../../engine';
import { bed, bedroom, box, circle, colours, drawn, line, row, scattered, shade } from '../../look';
import { Level_169 } from './level';
import words from './words';

const TOP = 262;
const CLOTH = '#f6cf74';
/**
 * HIGH equals the whole length to which the level unrolls the blind. From 262 it then reaches down
 * to -238, past the lower edge of the window at -215.
 */
const [WIDE, HIGH] = [470, 500];

/**
 * The white bars come last so that they lie over the stars and the moon; the upright one is
 * centred, 211 + 9 being half of 440.
 */
const view = drawn(
  'view',
  440,
  470,
  box(0, 0, 440, 470, colours.white, 14),
  box(18, 18, 404, 434, '#3b4a8f', 6),
  row(12, (i) =>
    circle(40 + Math.round(scattered(i) * 360), 40 + Math.round(scattered(i, 3) * 360), 4, '#fff3c4'),
  ),
  circle(220, 280, 116, 'rgba(255,240,180,.25)'),
  circle(220, 280, 92, '#fff0b4'),
  circle(190, 256, 17, '#f2dc90') + circle(252, 300, 23, '#f2dc90') + circle(200, 322, 11, '#f2dc90'),
  box(211, 18, 18, 434, colours.white),
  box(18, 226, 404, 16, colours.white),
);
const cloth = drawn(
  'cloth',
  WIDE,
  HIGH,
  box(0, 0, WIDE, HIGH, CLOTH),
  row(6, (i) => box(i * 80, 0, 40, HIGH, 'rgba(255,255,255,.13)')),
);

const written = (name: string, text: string, y: number, size = 50) =>
  label(name, text, { y, width: WIDE - 40, height: 76, size, color: '#7a4a1e' });
/**
 * The level keeps y at minus the height of the blind, so the lines ride on its lower edge. At 120
 * the third stands at -54 and shows, while the second, at 90, is above the top and cut off; at 500
 * they stand at -170, -290 and -434, all in view.
 */
const print = node('print', { y: -120 }, [
  written('one', words.one.zh, 330),
  written('two', words.two.zh, 210),
  written('three', words.three.zh, 66, 56),
]);
/**
 * anchorY 1 keeps the upper edge in place while the height changes, and the mask hides the print
 * that is still rolled up.
 */
const curtain = picture('curtain', cloth, { y: TOP, width: WIDE, height: 120, anchorY: 1, with: [mask()] }, [
  print,
]);

/**
 * Swings for 0.8 seconds and rests for as long. The level stops it when the knob is touched.
 */
const wiggles = clip(
  'wiggles',
  1.6,
  { '.': { angle: { 0: 0, 0.2: 16, 0.4: -16, 0.6: 10, 0.8: 0, 1.6: 0 } } },
  0,
);
const ring = drawn(
  'ring',
  90,
  120,
  line('M45 0V52', shade(colours.wood), 8),
  `<circle cx="45" cy="82" r="26" fill="none" stroke="${colours.wood}" stroke-width="13"/>`,
);
/**
 * The ring must stay the first child: the level takes children[0] to stop its clip. The node
 * itself is larger than the ring, to be caught easily.
 */
const knob = node('knob', { y: -120, width: 130, height: 130, anchorY: 1 }, [
  picture('ring', ring, { anchorY: 1, with: [playing(wiggles)] }),
]);
/**
 * Starts at the same height as the blind, so the knob's y of -120 matches the blind's 120 and the
 * level's offset is 0. Inside the blind the mask would cut the knob off.
 */
const hanging = node('hanging', { y: TOP }, [knob]);

const roller = drawn(
  'roller',
  520,
  46,
  box(0, 6, 520, 40, shade(colours.wood), 20),
  box(0, 0, 520, 38, colours.wood, 20),
);
const child = node('child', { x: 0, y: -430 }, [
  picture('bed', bed('#7fb6d9', 470)),
  picture('face', tired, { x: -122, y: 46, width: 112, angle: 12 }),
]);
const dark = picture('dark', drawn('dark', 750, 2000, box(0, 0, 750, 2000, 'rgba(24,24,70,.34)')), {
  opacity: 0,
});

/**
 * The keys are paths of node names, so renaming dark, child or face breaks the clip.
 */
const falls = clip('falls', 0.9, {
  dark: { opacity: { 0: 0, 0.4: 0, 0.9: 255 } },
  'child/face': { frame: { 0: tired, 0.5: dreaming } },
});

export default level({
  words,
  scene: [
    bedroom({ horizon: -350, wall: '#8fa3d6', floor: '#a98a78', window: false, pattern: 'dots' }),
    picture('view', view, { y: 20 }),
    curtain,
    hanging,
    picture('roller', roller, { y: TOP }),
    child,
    dark,
  ],
  mark: { x: 190, y: -400 },
  rules: [Level_169, { curtain, kouzi: knob, print }],
  atTheWin: falls,
});
