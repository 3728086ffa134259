/*
 * Sets a tiny ant beside an elephant, with a tray of four things below, one of them a magnifying
 * glass. The glass carries a hidden picture of the ant that fills its lens, and the level reveals
 * it when the glass reaches the ant. Bubbles for the other three things are matched to them by
 * their order.
 */
import antPicture from 'noto:ant';
import elephantPicture from 'noto:elephant';
import cakePicture from 'noto:shortcake';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { node, type Picture, picture, use } from '../../engine';
import {
  balloon,
  circle,
  colours,
  desert,
  drawn,
  inside,
  LENS,
  magnifier,
  panel,
  placed,
  says,
  wateringCan,
} from '../../look';
import { boing as trumpet } from '../../sound';
import { Level1058 } from './level';
import words from './words';

const ANT = { x: -190, y: -70 };
const elephant = picture('elephant', elephantPicture, { x: 165, y: 60, width: 370, with: [use(StaysPut)] });
/** Too small for a thumb: round it is room. */
const target = node('target', { ...ANT, width: 150, height: 130, with: [use(StaysPut)] }, [
  picture('ant', antPicture, { width: 84 }),
]);

const rim = magnifier(colours.red);
const SCALE = 0.75;
const LOOK = 2 * LENS.radius;
/** Seen through the glass, it fills the lens. */
const throughGlass = drawn(
  'giant-ant',
  LOOK,
  LOOK,
  inside(
    'giant-lens',
    circle(LENS.radius, LENS.radius, LENS.radius - 2, '#f2cb84'),
    circle(LENS.radius, LENS.radius, LENS.radius, '#f2cb84') +
      placed(antPicture, LENS.radius, LENS.radius + 4, LOOK * 0.86),
  ),
);
/**
 * A child of the glass, so it travels and grows with it. LOOK is the lens's diameter, scaled by
 * the same 0.75 as the rim.
 */
const giant = picture('giant', throughGlass, { width: LOOK * SCALE, active: false });
const TRAY = -385;
/**
 * The anchor is moved from the middle of the picture to the middle of the lens. So the giant ant
 * needs no offset, and when the level slides the glass to the target's position, the lens and not
 * the handle ends up over the ant.
 */
const glass = picture(
  'glass',
  rim,
  {
    x: 95,
    y: TRAY + 10,
    width: rim.width * SCALE,
    anchorX: 0.5 + LENS.x / rim.width,
    anchorY: 0.5 + LENS.y / rim.height,
  },
  [giant],
);
const thing = (name: string, frame: Picture, x: number, width: number) =>
  picture(name, frame, { x, y: TRAY, width });
const cake = thing('cake', cakePicture, -275, 130);
const can = thing('can', wateringCan(), -100, 160);
const red = thing('balloon', balloon(), 275, 105);
const reply = (name: 'cake' | 'can' | 'balloon') =>
  says(
    `${name}Says`,
    words[name].zh,
    { x: -165, y: 65, active: false },
    { width: 390, height: 100, tail: 'middle', size: 40 },
  );
/**
 * The level shows replies[index - 1], as the glass takes index 0 of the bag: the cake at 1 gets
 * the first bubble.
 */
const replies = (['cake', 'can', 'balloon'] as const).map(reply);

export default level({
  words,
  severalFingers: true,
  scene: [
    desert({ horizon: 60, sky: '#ffdfb0', sand: '#eec07a' }),
    elephant,
    target,
    picture('tray', panel(710, 190, '#fff3dc'), { y: TRAY }),
    cake,
    can,
    red,
    glass,
    ...replies,
  ],
  rules: [Level1058, { bagArray: [glass, cake, can, red, target], woman: elephant, giant, replies, trumpet }],
});
