/*
 * Builds the room with the box, its cable and the socket, and hands the parts to Level_173. The
 * robot and the smoke wait inactive until the plug is in; then the smoke plays, the robot jumps
 * out, the lid flies off and the goose flees. Most places are reckoned from BOX and GOOSE, so that
 * what belongs together moves together.
 */
import scared from 'noto:anxious-face-with-sweat';
import carrot from 'noto:carrot';
import feather from 'noto:feather';
import goosePicture from 'noto:goose';
import glad from 'noto:grinning-face-with-smiling-eyes';
import robot from 'noto:robot';
import drops from 'noto:sweat-droplets';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, FrameAnim, node, picture, use } from '../../engine';
import {
  box,
  boy,
  circle,
  colours,
  drawn,
  line,
  room,
  row,
  says,
  shade,
  shape,
  tint,
  wallShelf,
  waterGun,
} from '../../look';
import { boing, boom, crash } from '../../sound';
import { Level_173 } from './level';
import words from './words';

const BOX = { x: 60, y: -170 };

const body = drawn(
  'box',
  250,
  190,
  box(0, 0, 250, 190, shade('#d9a765'), 8),
  box(0, 0, 250, 178, '#d9a765', 8),
  box(108, 0, 34, 178, '#e8c48f'),
  shape('M64 62H96L84 88H106L66 138L76 102H54Z', colours.yellow),
);
/**
 * Serves for both halves. At 64 to either side of the middle, two widths of 130 overlap by 2 and
 * stick out 4 beyond the box.
 */
const lid = drawn('lid', 130, 26, box(0, 0, 130, 26, '#c48f4c', 6), box(0, 0, 130, 15, '#e8b877', 6));
/**
 * A plain bar, because Level_173 stretches it to the distance between box and plug.
 */
const cable = drawn('cable', 100, 12, box(0, 0, 100, 12, '#3b4252'));
/**
 * The pins end 36 right of the middle. Plugged in, the plug sits 30 left of the socket's middle,
 * so the tips reach 6 past it, within the holes' radius of 7.
 */
const plugPicture = drawn(
  'plug',
  76,
  70,
  box(0, 14, 50, 42, '#3b4252', 14),
  box(48, 20, 26, 9, colours.steel, 3),
  box(48, 41, 26, 9, colours.steel, 3),
);
const socketPicture = drawn(
  'socket',
  110,
  110,
  box(0, 4, 110, 106, 'rgba(0,0,0,.15)', 20),
  box(0, 0, 110, 104, colours.white, 20),
  circle(55, 54, 36, '#e6e9ef'),
  // One above the other, as the plug has its pins.
  circle(55, 43, 7, colours.ink),
  circle(55, 65, 7, colours.ink),
);
/**
 * Five frames at 0.12 seconds make 0.6 seconds of smoke before the robot shows.
 */
const puffs = [0, 1, 2, 3, 4].map((step) =>
  drawn(
    `puff${step}`,
    360,
    360,
    row(7, (i) => {
      // The ring widens from 40 to 128 while its circles shrink from 62 to 30. The last one
      // reaches 158 from the middle and so stays inside the picture's 180.
      const way = 40 + step * 22;
      return circle(
        180 + Math.cos(i * 0.9) * way,
        180 + Math.sin(i * 0.9) * way,
        62 - step * 8,
        i % 2 ? '#ffffff' : '#e3e8f0',
      );
    }),
  ),
);

/** It holds the robot, and shows as often as that jumps. */
const spring = drawn(
  'spring',
  110,
  150,
  row(6, (i) =>
    line(`M12 ${14 + i * 24}L98 ${26 + i * 24}`, i % 2 ? colours.steel : tint(colours.steel, 0.3), 11),
  ),
);

/**
 * The clip below writes absolute places, so it must start from the same point as the goose.
 */
const GOOSE = { x: -240, y: 90 };
/** It has never seen a robot. */
const flees = clip('flees', 0.9, {
  goose: {
    x: { 0: GOOSE.x, 0.2: GOOSE.x, 0.9: [-560, 'quadIn'] },
    y: { 0: GOOSE.y, 0.2: [GOOSE.y + 50, 'quadOut'], 0.9: GOOSE.y + 180 },
    scaleX: { 0: -1, 0.2: 1 },
  },
});

/** The plug finds the last bit of the way by itself. */
const m2 = node('socket', { x: 268, y: 60, width: 200, height: 200 }, [picture('plate', socketPicture)]);
/**
 * Its parent in the scene, 750 by 1200, is the limit for dragging: x goes up to (750 - 76) / 2 =
 * 337 either way.
 */
const m1 = picture('plug', plugPicture, { x: 150, y: -350 });
/**
 * Anchored at its left end, so it turns and grows from the box. With the plug at its first place,
 * 10 to the left and 110 below, the width becomes about 110 and the angle about -95 degrees.
 */
const line1 = picture('cable', cable, { x: BOX.x + 100, y: BOX.y - 70, anchorX: 0, height: 12 });
const m3 = picture('leftLid', lid, { x: BOX.x - 64, y: BOX.y + 104 });
const m7 = picture('rightLid', lid, { x: BOX.x + 64, y: BOX.y + 104 });
/**
 * Comes before the box in the scene, so the box hides the lower end of the spring.
 */
const m9 = picture('robot', robot, { x: BOX.x, y: BOX.y + 250, width: 250, active: false }, [
  picture('spring', spring, { y: -190 }),
]);
const container = picture('box', body, { ...BOX, with: [button()] });
const smoke = picture('smoke', puffs[0], {
  x: BOX.x,
  y: BOX.y + 120,
  active: false,
  with: [use(FrameAnim, { frames: puffs, interval: 0.12 })],
});
/**
 * The order counts: Level_173 treats m4 as the pistol.
 */
const [m4, m5, m6] = [
  picture('gun', waterGun(), { x: -250, y: -500, width: 150 }),
  picture('carrot', carrot, { x: -50, y: -510, width: 110 }),
  picture('feather', feather, { x: 150, y: -510, width: 110 }),
];

/**
 * Mirrored while it stands; the clip turns it round before it runs off to the left.
 */
const goose = picture('goose', goosePicture, { ...GOOSE, width: 220, scaleX: -1 });
/** Whoever shoots, this is where the water goes. */
const thanks = node('thanks', { ...GOOSE, active: false }, [
  picture('water', drops, { x: -50, y: 46, width: 96 }),
  says('words', words.shower.zh, { x: 230, y: 146 }, { width: 360, height: 110, size: 42 }),
]);
const victim = boy('boy', { face: scared, arms: 'up' }, { x: -262, y: -250 });

/**
 * The ClipPlayer belongs to the level itself, where Level_173 looks for it to let the goose flee.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f7dcae', floor: '#b07f5d', window: 'none', horizon: -150 }),
    m2,
    picture('shelf', wallShelf(250), { x: GOOSE.x, y: GOOSE.y - 118 }),
    goose,
    m9,
    container,
    m3,
    m7,
    victim,
    line1,
    m4,
    m5,
    m6,
    node('room', { width: 750, height: 1200 }, [m1]),
    smoke,
    thanks,
  ],
  mark: { x: 230, y: -330 },
  rules: [
    Level_173,
    {
      m1,
      m2,
      m3,
      m4,
      m5,
      m6,
      m7,
      m9,
      smoke: smoke.get(FrameAnim),
      line1,
      goose,
      boy: victim,
      thanks,
      gladLooks: { ...boy.looks, face: glad, arms: 'hips' },
      smokeSound: boom,
      boxSound: crash,
      jumpSound: boing,
    },
  ],
  clicks: { onOKBtn: container },
  with: [use(ClipPlayer, { clips: [flees] })],
});
