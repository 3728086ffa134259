/*
 * Builds the deck of a ship at sunset, with a shy man on a skateboard and a woman some way off.
 * Level_711 rolls his node to the right while the phone is tilted, then changes her picture,
 * switches on his happy one and shows the hearts. The lantern swings by its own clip, apart from
 * the rules.
 */
import gull from 'noto:bird';
import shy from 'noto:flushed-face';
import lonely from 'noto:pensive-face';
import board from 'noto:skateboard';
import smitten from 'noto:smiling-face-with-heart-eyes';
import blushing from 'noto:smiling-face-with-smiling-eyes';
import hearts from 'noto:two-hearts';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { backdrop, box, circle, colours, drawn, line, man, oval, row, shade, woman } from '../../look';
import { giggle } from '../../sound';
import { Level_711 } from './level';
import words from './words';

/**
 * Also darkened for the lines between the planks. Their distance grows with i * i, 1310, 1356,
 * 1434, so the deck seems to come nearer.
 */
const DECK = '#d7a56a';
/** The deck of a ship at sunset. */
const ship = backdrop(
  'deck',
  box(0, 0, 750, 2000, '#ffd9b0'),
  circle(180, 840, 92, '#ffb066'),
  box(0, 900, 750, 400, '#5fa9cf'),
  row(9, (i) => line(`M${(i * 173) % 700} ${930 + i * 22}h80`, '#9fd3e8', 8)),
  box(0, 1290, 750, 710, DECK),
  row(7, (i) => line(`M0 ${1310 + i * i * 16 + i * 30}H750`, shade(DECK), 6)),
  row(6, (i) => box(i * 145 + 4, 1060, 18, 240, '#ffffff')),
  box(0, 1044, 750, 26, '#ffffff', 8) + box(0, 1160, 750, 14, '#ffffff'),
  box(0, 1284, 750, 16, shade(colours.red)),
  // A mast with an arm, from which the lantern hangs.
  line('M34 1290V640M34 760L104 668M34 668H138', colours.steel, 12),
);
/**
 * Begins and ends at -9 degrees, so that it can run again without a jerk.
 */
const swings = clip(
  'swings',
  3,
  { '.': { angle: { 0: -9, 1.5: [9, 'sineInOut'], 3: [-9, 'sineInOut'] } } },
  0,
);
/**
 * With anchorY 1 it turns about its upper end. If the backdrop's middle is at 0, 0, it hangs at
 * 125, 670 in that drawing, on the arm of the mast.
 */
const lantern = picture(
  'lantern',
  drawn(
    'lantern',
    90,
    170,
    line('M45 0V60', colours.steel, 6),
    box(20, 56, 50, 16, colours.steel, 6),
    oval(45, 108, 34, 42, '#ffe28a'),
    box(20, 144, 50, 16, colours.steel, 6),
  ),
  { x: -250, y: 330, anchorY: 1, with: [playing(swings)] },
);

const looks = { shirt: colours.mint, trousers: '#5b7aa6', hair: 'curly', arms: 'back' } as const;
/**
 * The happy one has to stay the first child, since Level_711 switches on children[0]. The shy one
 * is never hidden, so zIndex 1 puts the happy one over him. From x -210 to 80 at 60 a second he
 * needs almost five seconds of tilt.
 */
const m2 = node('he', { x: -210, y: -225, width: 190, height: 380 }, [
  man('happy', { ...looks, face: blushing }, { scale: 1.1, zIndex: 1, active: false }),
  picture('board', board, { y: -176, width: 190, angle: -24 }),
  man('man', { ...looks, face: shy }, { scale: 1.1 }),
]);
const her = { hair: 'long', shirt: colours.yellow, skirt: colours.yellow } as const;
/**
 * Shared by her two pictures, so that she changes on the spot. He stops at x 80, and the hearts at
 * 160 are about midway between them.
 */
const HER = { x: 235, y: -235, scale: 1.1 };
const m1 = woman('she', { ...her, face: lonely, arms: 'hang' }, HER);
const m3 = woman('glad', { ...her, face: smitten, arms: 'heart' }, HER);
const m4 = picture('hearts', hearts, { x: 160, y: 100, width: 140 });

export default level({
  words,
  scene: [ship, lantern, picture('gull', gull, { x: 250, y: 200, width: 80 }), m1, m3, m2, m4],
  base: { bgNode: [ship, m1], needClickAudioNode: [m2] },
  mark: { x: -210, y: -460 },
  rules: [Level_711, { m1, m2, m3, m4, sister_laugh: giggle }],
});
