/*
 * Lays out a beach photo with eight friends in two rows, a shadow on the sand before them and a
 * counter below. The ninth person is placed over that shadow but stays inactive until the right
 * number is confirmed. The counter's label and keys go to Level31 through the rules, and `clicks`
 * ties the keys to its methods.
 */
import camera from 'noto:camera-with-flash';
import grin from 'noto:grinning-face-with-smiling-eyes';
import cool from 'noto:smiling-face-with-sunglasses';
import squint from 'noto:squinting-face-with-tongue';
import wink from 'noto:winking-face';
import { counter } from '../../component/counter';
import { level } from '../../component/level';
import { Label, picture } from '../../engine';
import {
  athlete,
  beach,
  box,
  boy,
  circle,
  colours,
  drawn,
  girl,
  grandpa,
  granny,
  line,
  man,
  says,
  shape,
  student,
  woman,
} from '../../look';
import { camera as shutter } from '../../sound';
import { Level31 } from './level';
import words from './words';

/**
 * The photographer grows to 0.8 in the level, so he looks nearer than his friends.
 */
const SCALE = 0.66;
const at = (x: number, y: number) => ({ x, y, scale: SCALE });
/**
 * There must be eight here, because the answer in Level31 is this number plus the photographer.
 */
const friends = [
  grandpa('grandpa', { arms: 'wave' }, at(-265, 195)),
  woman('woman', { face: cool, shirt: colours.cool, skirt: colours.cool }, at(-90, 200)),
  athlete('athlete', { face: grin, arms: 'up' }, at(85, 200)),
  granny('granny', { arms: 'hips' }, at(262, 195)),
  girl('girl', { face: squint, arms: 'up' }, at(-220, 25)),
  student('student', { face: wink, arms: 'hips', shirt: colours.fresh }, at(-75, 30)),
  man('man', { face: grin, arms: 'heart', shirt: colours.orange }, at(75, 30)),
  boy('boy', { face: cool, arms: 'wave' }, at(222, 25)),
];

/**
 * The opacity belongs to the whole group in which this is used, so overlapping limbs and camera
 * don't get darker where they cross.
 */
const DARK = '#8a6a3a';
/** Somebody with the sun in the back, both elbows out and something square before the face. */
const shadowOf = drawn(
  'shadow',
  300,
  330,
  '<g opacity=".42">',
  circle(150, 76, 48, DARK),
  box(86, 16, 128, 70, DARK, 12),
  box(106, 4, 36, 18, DARK, 5),
  circle(150, 52, 22, '#f0d79b'),
  circle(150, 52, 13, DARK),
  line('M104 136L36 112L88 60M196 136L264 112L212 60', DARK, 28),
  shape('M94 118Q150 98 206 118L222 330H78Z', DARK),
  '</g>',
);
/**
 * Inactive at first, or he could simply be counted. The level turns him on at scale 0 and lets him
 * grow.
 */
const photographer = man(
  'photographer',
  { face: wink, holds: camera, holdsWidth: 110, arms: ['up', 'reach'], shirt: colours.purple, hair: 'curly' },
  { x: 0, y: -165, active: false },
);
const keys = counter({ x: 0, y: -405 }, true, false);
const complaint = says(
  'complaint',
  words.complaint.zh,
  { x: 0, y: -150, active: false },
  { width: 520, height: 110, tail: 'none', size: 44 },
);

/**
 * Sun and cloud are put at x 2000, far out of view. The shadow comes before the friends and the
 * photographer, so it lies beneath them. `onBtn` is defined in Level31 itself, while the clear and
 * confirm handlers are inherited.
 */
export default level({
  words,
  scene: [
    beach({ horizon: 325, palm: false, sunX: 2000, cloudX: 2000 }),
    picture('shadow', shadowOf, { y: -215 }),
    ...friends,
    photographer,
    keys.scene,
    complaint,
  ],
  rules: [
    Level31,
    { countLabel: keys.value.get(Label), confirm: keys.confirm, photographer, complaint, shutter },
  ],
  clicks: { onBtn: keys.add, onClearBtn: keys.clear, onOkBtn: keys.confirm },
  mark: { x: 220, y: -190 },
});
