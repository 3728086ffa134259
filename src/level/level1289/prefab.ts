/*
 * Builds the classroom with the sleeping boy, his dream, his teacher and three things to drag.
 * Level1289 begins the ending when the pointer is let go on the dream, then swaps nodes in pairs:
 * the stick for a striking one, the dream for its burst, and both people for their later selves.
 * The second of each pair starts inactive.
 */
import burst from 'noto:collision';
import fright from 'noto:face-screaming-in-fear';
import milk from 'noto:glass-of-milk';
import burger from 'noto:hamburger';
import satisfied from 'noto:relieved-face';
import angry from 'noto:unamused-face';
import { level } from '../../component/level';
import { picture } from '../../engine';
import {
  asleep,
  box,
  boy,
  circle,
  classroom,
  colours,
  drawn,
  line,
  oval,
  shade,
  table,
  teacher,
} from '../../look';
import { pop } from '../../sound';
import { Level1289 } from './level';
import words from './words';

/**
 * Two translucent discs, 82 and 76 in radius, leave a rim 6 wide, and the classroom shows through.
 */
const dream = drawn(
  'dream',
  170,
  170,
  circle(85, 85, 82, 'rgba(160,220,250,.75)'),
  circle(85, 85, 76, 'rgba(215,242,255,.7)'),
  oval(56, 50, 18, 12, '#ffffff'),
);
/** With room for a thumb above and below it. */
const stick = drawn(
  'stick',
  250,
  84,
  line('M14 42H210', '#c08a4b', 12),
  box(180, 28, 62, 28, shade('#c08a4b'), 12),
  circle(14, 42, 9, colours.red),
);

/**
 * Shared by the sleeping and the waking boy, so he doesn't jump when they are exchanged.
 */
const pupil = { x: -150, y: -120, scale: 1.15 };
const human1 = boy('sleeper', { face: asleep, arms: 'hold', legs: 'sit' }, pupil);
const human4 = boy('awake', { face: fright, arms: 'up', legs: 'sit' }, { ...pupil, active: false });
const master = { x: 235, y: -130, scale: 1.05 };
const human2 = teacher('teacher', { face: angry, arms: 'hips' }, master);
const human3 = teacher('glad', { face: satisfied, arms: 'wave' }, { ...master, active: false });
/**
 * The blow is aimed from here: STRUCK adds (-90, 26), which gives (-156, 62). From its start at
 * (-64, 23) the striking stick therefore moves by (-92, 39). Moving the dream alone changes that
 * stroke.
 */
const bubble = { x: -66, y: 36 };
const bubble1 = picture('bubble', dream, bubble);
const bubble2 = picture('burst', burst, { ...bubble, width: 210, active: false });
const pointer1 = picture('pointer', stick, { x: 150, y: -430, angle: -12 });
/** It is placed by a point beyond its tip, so that the tip alone goes into the dream. */
const pointer2 = picture('strike', stick, { x: -64, y: 23, anchorX: -0.52, angle: -35, active: false });
/**
 * Milk and burger can be carried like the pointer, but the level takes neither of them.
 */
const drink = picture('milk', milk, { x: -60, y: -450, width: 110 });
const food = picture('burger', burger, { x: -240, y: -450, width: 130 });

export default level({
  words,
  scene: [
    classroom(),
    human2,
    human3,
    human1,
    human4,
    picture('desk', table(330), { x: -150, y: -250 }),
    bubble1,
    bubble2,
    pointer2,
    food,
    drink,
    pointer1,
  ],
  rules: [
    Level1289,
    {
      human1,
      human2,
      human3,
      human4,
      pointer1,
      pointer2,
      bubble1,
      bubble2,
      drink,
      food,
      boomAudio: pop,
    },
  ],
});
