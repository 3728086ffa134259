/*
 * Lays five things that look like food on the counter of a sushi bar, in front of a doubtful
 * guest. Four are buttons that Level17 refuses, while the towel has no button and is moved by the
 * level's own touch handlers. When it comes close enough to the pillow, it glides to the rest
 * node, and the two pictures become salmon and rice.
 */
import chopsticks from 'noto:chopsticks';
import happy from 'noto:face-savoring-food';
import doubtful from 'noto:face-with-raised-eyebrow';
import { level } from '../../component/level';
import { button, node, picture, Sprite } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  girl,
  line,
  partOf,
  plate,
  room,
  row,
  says,
  shade,
  tint,
} from '../../look';
import { sparkle } from '../../sound';
import { Level17 } from './level';
import { bowTie, coatButton, pillow, rice, ring, salmon, soySauce, towel } from './things';
import words from './words';

const WOOD = '#c98a55';
/**
 * Hung by its top edge at y 20 and listed after the guest, so it hides her lower part.
 */
const counter = drawn(
  'counter',
  750,
  1100,
  box(0, 0, 750, 1100, WOOD),
  row(6, (i) => line(`M0 ${150 + i * 150}H750`, shade(WOOD), 4)),
  box(0, 0, 750, 16, tint(WOOD, 0.3)),
);

/** The short curtain of a sushi bar. */
const curtain = drawn(
  'curtain',
  640,
  130,
  row(5, (i) => box(8 + i * 125, 12, 121, 112, i % 2 ? '#3f62a8' : '#4a70ba', 8)),
  row(
    5,
    (i) => circle(68 + i * 125, 72, 30, 'rgba(255,255,255,.9)') + circle(68 + i * 125, 72, 17, '#f2705f'),
  ),
  box(0, 4, 640, 14, colours.wood, 7),
);

const press = { with: [button({ pressScale: 1.06 })] };
/**
 * The resting place is derived from this: 40 higher, at y -65, to which Level17 adds 17. The towel
 * ends at -48, which is 57 above the middle of the pillow.
 */
const PILLOW = { x: 0, y: -105 };

/**
 * The towel starts 195 below the pillow. That must stay more than the 128 the level allows, or it
 * would be won at once.
 */
const things = {
  towel: picture('towel', towel, { x: 0, y: -300 }),
  pillow: picture('pillow', pillow, { ...PILLOW, width: 226, ...press }),
  ring: picture('ring', ring, { x: -245, y: -180, ...press }),
  bowTie: picture('bow-tie', bowTie, { x: 248, y: -190, width: 190, ...press }),
  coatButton: picture('coat-button', coatButton, { x: -245, y: -385, ...press }),
};
/**
 * Across, up and width of the plates, which lie 32 to 50 lower than the things on them. This order
 * isn't that of btnNode.
 */
const places = [
  [0, -155, 290],
  [-245, -215, 220],
  [248, -222, 220],
  [-245, -430, 220],
  [0, -340, 290],
];
const rest = node('rest', { x: PILLOW.x, y: PILLOW.y + 40 });

const guest = girl('guest', { face: doubtful, arms: 'chin' }, { y: 95, scale: 1.2 });
const half = says(
  'half',
  words.half.zh,
  { x: 214, y: 288, active: false },
  { width: 290, height: 124, size: 40 },
);

/**
 * The order of btnNode is fixed: Level17 takes the pillow from place 0 and the towel from place 1.
 * The keys in clicks count from one, so the ring, at index 2, is 3, and 2 is left out for the
 * towel. Pictures and food are matched by index, pillow with rice and towel with salmon. The towel
 * follows the pillow in the scene so as to lie on top of it.
 */
export default level({
  words,
  scene: [
    room({ horizon: -60, wall: '#cfe5d2', pattern: 'panels', window: 'none' }),
    picture('curtain', curtain, { y: 262 }),
    guest,
    picture('counter', counter, { y: 20, anchorY: 1 }),
    picture('chopsticks', chopsticks, { x: -235, y: -42, width: 130, angle: -38 }),
    picture('soy-sauce', soySauce, { x: 250, y: -415 }),
    ...places.map(([x, y, width]) => picture('plate', plate(width, '#7fc4cf'), { x, y })),
    rest,
    things.ring,
    things.bowTie,
    things.coatButton,
    things.pillow,
    things.towel,
    half,
  ],
  rules: [
    Level17,
    {
      btnNode: [things.pillow, things.towel, things.ring, things.bowTie, things.coatButton],
      posNode: rest,
      pictures: [things.pillow.get(Sprite), things.towel.get(Sprite)],
      food: [rice, salmon],
      guest: partOf(guest),
      happyGuest: happy,
      half,
      magic: sparkle,
    },
  ],
  clicks: { onBtn: { 1: things.pillow, 3: things.ring, 4: things.bowTie, 5: things.coatButton } },
  mark: { x: 0, y: -522 },
});
