/*
 * Sets a boy, his mother and a puppy in a room and draws a blanket over the puppy. Both people
 * exist twice in the same spot, one version in view and one inactive, so Level_701 changes their
 * mood by switching nodes. The blanket's own component is handed to the level as yellowCom.
 */
import dog from 'noto:dog';
import doubting from 'noto:face-with-raised-eyebrow';
import innocent from 'noto:face-with-rolling-eyes';
import caught from 'noto:grinning-face-with-sweat';
import fist from 'noto:raised-fist';
import melting from 'noto:smiling-face-with-heart-eyes';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { picture } from '../../engine';
import { boy, colours, drawn, line, room, row, shade, shape, tint, woman } from '../../look';
import { Level_701 } from './level';
import words from './words';

const OUTLINE = 'M20 20Q160 -6 300 20L316 330Q280 350 240 330Q200 350 160 330Q120 350 80 330Q40 350 4 330Z';
const blanket = drawn(
  'blanket',
  320,
  350,
  shape(OUTLINE, shade(colours.yellow)),
  `<g transform="translate(0 -8)">${shape(OUTLINE, colours.yellow)}</g>`,
  row(4, (i) =>
    line(`M${62 + i * 66} 40Q${54 + i * 66} 180 ${60 + i * 66} 310`, tint(colours.yellow, 0.5), 10),
  ),
);

const FLOOR = -130;
/**
 * The cloth is 320 wide round 60, so it reaches from -100 to 220 and hides the puppy, 230 wide
 * round the same 60. The four corners are counted in the picture and run just inside those of the
 * outline.
 */
const layer = erasable('blanket', blanket, { x: 60, y: -210 }, [
  [24, 22],
  [296, 22],
  [312, 322],
  [8, 322],
]);
const him = { x: 270, y: FLOOR, scale: 1.3 };
const her = { x: -230, y: FLOOR + 20, scale: 1.4 };
const undonePerson = boy('innocent', { face: innocent }, him);
const donePerson = boy('caught', { face: caught }, { ...him, active: false });
const undoneMother = woman('doubting', { face: doubting, arms: 'hips' }, her);
const doneMother = woman('melting', { face: melting, arms: 'heart' }, { ...her, active: false });
/**
 * The blanket's upper right corner, (300, 20) in its picture, is at 60 + 140 = 200 and -210 + 155
 * = -55 in the scene, so the fist sits on it.
 */
const hand = picture('hand', fist, { x: 190, y: -62, width: 74 });

export default level({
  words,
  scene: [
    room({ wall: '#d7e8d0', floor: '#b98a64', window: 'none', horizon: -215, rug: '#8d6fc4' }),
    undoneMother,
    doneMother,
    undonePerson,
    donePerson,
    picture('puppy', dog, { x: 60, y: -240, width: 230 }),
    layer,
    hand,
  ],
  rules: [
    Level_701,
    { yellowCom: layer.get(Tessivo3_Daub), undoneMother, undonePerson, hand, doneMother, donePerson },
  ],
  mark: { x: 60, y: 200 },
});
