/*
 * Builds a photo studio whose three movable things start in each other's places: the cat in the
 * photographer's hands, the bulb on the pedestal, the camera on the lamp stand. Slots and things
 * are both listed as hands, seat, stand, so each slot begins with the thing of its own index.
 * Level1046 gets them along with the model and four speech bubbles, none of which shows at the
 * start.
 */
import cat from 'noto:black-cat';
import camera from 'noto:camera';
import bulb from 'noto:light-bulb';
import busy from 'noto:slightly-smiling-face';
import cool from 'noto:smirking-face';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { TouchSound } from '../../component/touch-sound';
import { node, picture, use } from '../../engine';
import { box, boy, colours, drawn, girl, hall, line, pedestal, says, shade, shape, tint } from '../../look';
import { camera as shutter } from '../../sound';
import { Level1046 } from './level';
import words from './words';

/** Where the photographer's hands are, the seat in the limelight, and the top of the lamp's stand. */
const [HANDS, SEAT, STAND] = [
  { x: -130, y: -265 },
  { x: 115, y: -75 },
  { x: -265, y: 180 },
];

/**
 * Used twice: plain for the hanging roll, and tinted lighter for the part that runs out over the
 * floor.
 */
const PAPER = '#f7c6d4';
/** A roll of paper that hangs down to the floor, and makes any corner a studio. */
const backdrop = drawn(
  'backdrop',
  420,
  560,
  shape('M30 20H390V430Q400 520 420 560H0Q20 520 30 430Z', PAPER),
  shape('M30 400H390V430Q400 520 420 560H0Q20 520 30 430Z', tint(PAPER, 0.35)),
  box(10, 0, 400, 34, colours.steel, 17),
);
/**
 * It is 440 high and placed 265 below STAND, so its top edge comes to y 135, 45 under the middle
 * of what it carries.
 */
const stand = drawn(
  'stand',
  200,
  440,
  line('M100 30V300M100 250L20 424M100 250L180 424M100 250V424', colours.steel, 12),
  shape('M40 10H160L140 54H60Z', shade(colours.grey)),
);

/**
 * The camera has to stay third, because Level1046 picks it from the marks by position to listen
 * for taps. The order also goes with the states 2, 0 and 1: the seat wants 2, which is the cat.
 */
const things = [
  picture('cat', cat, { ...HANDS, width: 150 }),
  picture('bulb', bulb, { ...SEAT, width: 130 }),
  picture('camera', camera, { ...STAND, width: 140 }),
];
const slots = [HANDS, SEAT, STAND].map((place, index) =>
  node(`slot${index}`, { ...place, width: 150, height: 170 }),
);
const model = boy(
  'model',
  { face: cool, arms: ['hips', 'up'], shirt: colours.yellow, hair: 'spiky' },
  { x: 285, y: -250, scale: 0.9 },
);
/**
 * Becomes dialog1, which the level scales to 0 on load; that hides it without making it inactive.
 * It grows half a second after the click bubble has begun to.
 */
const likes = says(
  'likes',
  words.likes.zh,
  { x: 130, y: 190 },
  { width: 400, height: 120, tail: 'middle', size: 44 },
);
const click = says(
  'click',
  words.click.zh,
  { x: -200, y: -10 },
  { width: 230, height: 100, tail: 'middle', size: 42 },
);
/**
 * Has the same place as the click bubble, as the photographer says both. It starts inactive and
 * goes to remark when the camera is tapped.
 */
const tooDark = says(
  'tooDark',
  words.tooDark.zh,
  { x: -200, y: -10, active: false },
  { width: 280, height: 100, tail: 'middle', size: 42 },
);
/**
 * Goes to remark as soon as the model is touched, which changes nothing in the puzzle.
 */
const boast = says(
  'boast',
  words.boast.zh,
  { x: 190, y: -45, active: false },
  { width: 320, height: 96, tail: 'right', size: 38 },
);

/**
 * Things come after the people, so that the camera lies over her hands, and the bubbles come last,
 * over everything.
 */
export default level({
  words,
  scene: [
    hall({ wall: '#c9d3ea', floor: '#a9a3c4', light: false }),
    picture('backdrop', backdrop, { x: 125, y: -20, with: [use(StaysPut)] }),
    picture('stand', stand, { x: STAND.x, y: STAND.y - 265 }),
    picture('pedestal', pedestal(190, 120), { x: SEAT.x, y: SEAT.y - 128, with: [use(StaysPut)] }),
    model,
    girl(
      'photographer',
      { face: busy, arms: ['hang', 'reach'], shirt: colours.cool, skirt: colours.navy },
      { x: -215, y: -215, with: [use(TouchSound, { clickSound: shutter }), use(StaysPut)] },
    ),
    ...slots,
    ...things,
    likes,
    click,
    boast,
    tooDark,
  ],
  rules: [
    Level1046,
    {
      markRoots: slots,
      marks: things,
      dialog1: likes,
      dialog2: click,
      model,
      boast,
      tooDark,
    },
  ],
});
