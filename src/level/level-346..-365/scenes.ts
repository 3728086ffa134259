import type { CalfScene } from '../../component/calf';
import type { places } from './places';

type Corner = readonly [x: number, y: number];
type Line = readonly Corner[];

interface Scene extends CalfScene {
  place: keyof typeof places;
  /** A line that saves the calf, and one that doesn't. */
  solve: Line;
  tempting: Line;
}

/** Below every screen. */
const DEEP = -1080;
/** How high the ground lies in most places. */
const GROUND = -400;

/** Ground from one side to another, up to a height. */
const block = (left: number, right: number, top: number, bottom = DEEP): Line => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
];
const floor = block(-400, 400, GROUND);
/** What one sees behind whoever stands below the ground. */
const pit = (left: number, right: number, top: number): [Corner, Corner] => [
  [left, top],
  [right, GROUND],
];

/** A slope from a height at the scene's side down to the ground. */
const wedge = (high: Corner, low: Corner): Line => {
  const [left, right] = high[0] < low[0] ? [high, low] : [low, high];
  return [left, right, [right[0], DEEP], [left[0], DEEP]];
};

/** A booth round a place on the ground. */
const booth = (x: number, ground = GROUND, width = 200, height = 185): Line => [
  [x - width / 2, ground + 12],
  [x - width / 2, ground + height],
  [x + width / 2, ground + height],
  [x + width / 2, ground + 12],
];

/** Where a ball lies on a slope, some way down from its upper end. */
function onSlope([x1, y1]: Corner, [x2, y2]: Corner, way: number, size: number): Corner {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const [along, down] = [(x2 - x1) / length, (y2 - y1) / length];
  const side = Math.sign(along) * (size / 2 + 2);
  return [x1 + along * way - down * side, y1 + down * way + along * side];
}

/** It ends so flat that what rolls down is fast below. */
const SLIDE: Line = [
  [-400, 60],
  [-230, -210],
  [-130, -330],
  [-10, GROUND],
  [-10, DEEP],
  [-400, DEEP],
];

export const scenes: readonly Scene[] = [
  {
    // -346: two bombs from above.
    place: 'meadow',
    calf: [0, GROUND],
    lands: [floor],
    bombs: [
      [-60, 110],
      [80, 200],
    ],
    guide: booth(0),
    solve: booth(0),
    tempting: [
      [-140, -385],
      [-140, -200],
    ],
  },
  {
    // -347: a bomb rolls down a slope. The calf can't be walled in, but the way can be barred.
    place: 'desert',
    calf: [230, GROUND],
    lands: [floor, SLIDE],
    bans: [{ x: 230, y: -285, width: 250, height: 215 }],
    bombs: [onSlope(SLIDE[0], SLIDE[1], 60, 66)],
    density: 4,
    solve: [
      [80, -250],
      [80, -384],
      [-30, -384],
    ],
    tempting: [
      [110, -160],
      [350, -160],
    ],
  },
  {
    // -348: stones over a pit.
    place: 'snow',
    calf: [0, GROUND],
    lands: [floor, block(-400, -130, -220), block(130, 400, -220)],
    hollows: [pit(-130, 130, -220)],
    stones: [
      [-90, 60, 70],
      [10, 190, 96],
      [100, 80, 56],
    ],
    solve: [
      [-220, -205],
      [220, -205],
    ],
    tempting: [
      [-100, -215],
      [-100, -385],
    ],
  },
  {
    // -349: a boulder comes over a cliff. A slide leads it over the calf.
    place: 'forest',
    calf: [20, GROUND],
    looks: 'right',
    lands: [
      floor,
      [
        [110, -120],
        [400, 60],
        [400, DEEP],
        [110, DEEP],
      ],
    ],
    stones: [[...onSlope([400, 60], [110, -120], 70, 110), 110]],
    density: 4,
    friction: 1,
    watch: { x: -300, y: 262 },
    solve: [
      [150, -80],
      [90, -115],
      [-300, -385],
    ],
    tempting: [
      [-80, -385],
      [-80, -200],
    ],
  },
  {
    // -350: a cannon, and a stone from above.
    place: 'beach',
    calf: [-190, GROUND],
    looks: 'right',
    lands: [floor],
    stones: [[-190, 160, 80]],
    cannons: [{ at: [280, -345], speed: [-800, 200] }],
    solve: booth(-190),
    tempting: [
      [-290, -200],
      [-90, -200],
    ],
  },
  {
    // -351: a cannon over a gorge. No room for a shield round the calf: but before the muzzle there is.
    place: 'autumn',
    calf: [-240, -230],
    looks: 'right',
    lands: [floor, block(-400, -110, -230), block(70, 400, -230)],
    hollows: [pit(-110, 70, -230)],
    bans: [{ x: -240, y: -110, width: 260, height: 230 }],
    cannons: [{ at: [290, -175], speed: [-600, 200] }],
    solve: [
      [330, -214],
      [125, -214],
      [125, -50],
    ],
    tempting: [
      [-20, -388],
      [-20, -250],
    ],
  },
  {
    // -352: a cave with an open door.
    place: 'night',
    calf: [150, GROUND],
    lands: [
      floor,
      // A lip at the mouth holds a line that leans outwards.
      [
        [-4, -190],
        [400, -190],
        [400, -250],
        [14, -250],
        [14, -284],
        [-4, -284],
      ],
      wedge([-400, 0], [-100, GROUND]),
    ],
    hollows: [pit(-4, 400, -250)],
    bombs: [onSlope([-400, 0], [-100, GROUND], 70, 66)],
    guide: [
      [30, -265],
      [30, -380],
    ],
    solve: [
      [30, -262],
      [30, -388],
    ],
    tempting: [
      [40, -170],
      [260, -170],
    ],
  },
  {
    // -353: a valley with a stone on either side.
    place: 'desert',
    calf: [0, GROUND],
    lands: [floor, wedge([-400, 40], [-90, GROUND]), wedge([400, 40], [90, GROUND])],
    stones: [
      [...onSlope([-400, 40], [-90, GROUND], 70, 84), 84],
      [...onSlope([400, 40], [90, GROUND], 110, 70), 70],
    ],
    solve: [
      [-205, -205],
      [205, -205],
    ],
    tempting: [
      [-100, -360],
      [-100, -200],
    ],
  },
  {
    // -354: two cannons, one above the other.
    place: 'snow',
    calf: [250, GROUND],
    lands: [floor, block(-400, -190, -190, -240)],
    bans: [{ x: 250, y: -285, width: 220, height: 215 }],
    cannons: [
      { at: [-290, -345], speed: [800, 200] },
      { at: [-290, -135], speed: [800, 200] },
    ],
    solve: [
      [-40, -110],
      [-40, -384],
      [110, -384],
      [-40, -110],
    ],
    tempting: [
      [120, -160],
      [370, -160],
    ],
  },
  {
    // -355: a cannon on either side.
    place: 'beach',
    calf: [0, GROUND],
    lands: [floor],
    cannons: [
      { at: [-300, -345], speed: [500, 200] },
      { at: [300, -345], speed: [-500, 200] },
    ],
    solve: booth(0),
    tempting: [
      [-100, -385],
      [-100, -200],
    ],
  },
  {
    // -356: a bomb over a seesaw. With a prop under it, it is a table.
    place: 'forest',
    calf: [210, GROUND],
    lands: [floor],
    bans: [{ x: 226, y: -130, width: 278, height: 530 }],
    bars: [{ x: 0, y: -170, length: 320, angle: 8 }],
    bombs: [[40, 60]],
    watch: { x: -300, y: 262 },
    solve: [
      [5, -388],
      [5, -192],
      [62, -186],
      [62, -388],
    ],
    tempting: [
      [-120, -388],
      [-120, -192],
    ],
  },
  {
    // -357: fire from the sky.
    place: 'meadow',
    calf: [0, GROUND],
    lands: [floor, block(-400, -230, -190), block(230, 400, -190)],
    hollows: [pit(-230, 230, -190)],
    bans: [{ x: 0, y: -300, width: 440, height: 190 }],
    bars: [{ x: 0, y: -90, length: 220 }],
    monster: { at: [272, 60], way: -544, seconds: 5, bullets: 16 },
    resultTime: 8,
    solve: [
      [-300, -170],
      [300, -170],
    ],
    tempting: [
      [-60, -60],
      [60, -60],
    ],
  },
  {
    // -358: the calf on a hill under a shower of stones.
    place: 'autumn',
    calf: [0, -300],
    lands: [
      floor,
      [
        [-100, -300],
        [100, -300],
        [270, GROUND],
        [270, DEEP],
        [-270, DEEP],
        [-270, GROUND],
      ],
    ],
    stones: [
      [-60, 90, 64],
      [50, 190, 90],
    ],
    friction: 1,
    solve: booth(0, -300),
    tempting: [
      [-110, -290],
      [-110, -100],
    ],
  },
  {
    // -359: the monster passes over flat land.
    place: 'night',
    calf: [0, GROUND],
    lands: [floor],
    monster: { at: [-227, 60], way: 454, seconds: 5, bullets: 16 },
    resultTime: 8,
    solve: booth(0),
    tempting: [
      [-100, -385],
      [-100, -200],
    ],
  },
  {
    // -360: bombs from both sides.
    place: 'desert',
    calf: [40, GROUND],
    lands: [
      floor,
      [
        [-400, 80],
        [-180, 0],
        [-180, -50],
        [-400, -50],
      ],
      [
        [220, -130],
        [400, -20],
        [400, DEEP],
        [220, DEEP],
      ],
    ],
    bombs: [onSlope([-400, 80], [-180, 0], 60, 66), onSlope([400, -20], [220, -130], 60, 66)],
    solve: booth(40),
    tempting: [
      [-60, -385],
      [-60, -200],
    ],
  },
  {
    // -361: a cannon before it, a stone behind it.
    place: 'snow',
    calf: [-100, GROUND],
    looks: 'right',
    lands: [floor, block(200, 400, -290), wedge([-400, -120], [-200, GROUND])],
    stones: [[...onSlope([-400, -120], [-200, GROUND], 70, 80), 80]],
    cannons: [{ at: [290, -235], speed: [-500, 200] }],
    solve: booth(-100),
    tempting: [
      [-200, -200],
      [0, -200],
    ],
  },
  {
    // -362: no room on the rock for more than the calf.
    place: 'meadow',
    calf: [0, -230],
    lands: [floor, block(-120, 120, -230)],
    monster: { at: [-272, 60], way: 544, seconds: 6, bullets: 16 },
    resultTime: 8,
    solve: booth(0, -230),
    tempting: [
      [-90, -220],
      [-90, -60],
    ],
  },
  {
    // -363: a pit under the monster's way.
    place: 'forest',
    calf: [-100, GROUND],
    lands: [floor, block(-400, -230, -210), block(40, 400, -210)],
    hollows: [pit(-230, 40, -210)],
    monster: { at: [272, 60], way: -544, seconds: 6, bullets: 13 },
    resultTime: 8,
    watch: { x: -300, y: 262 },
    solve: [
      [-310, -195],
      [130, -195],
    ],
    tempting: [
      [-160, -195],
      [-40, -195],
    ],
  },
  {
    // -364: all that falls rolls down to the calf.
    place: 'moon',
    calf: [150, -260],
    lands: [
      floor,
      [
        [-400, -120],
        [50, -260],
        [260, -260],
        [260, DEEP],
        [-400, DEEP],
      ],
    ],
    monster: { at: [272, 60], way: -544, seconds: 6, bullets: 13 },
    resultTime: 8,
    watch: { x: -300, y: 262 },
    solve: booth(150, -260),
    tempting: [
      [60, -80],
      [240, -80],
    ],
  },
  {
    // -365: a trapdoor over the pit.
    place: 'desert',
    calf: [-70, -480],
    looks: 'right',
    lands: [
      block(-400, 400, -480),
      [
        [-400, 60],
        [-190, -130],
        [-190, DEEP],
        [-400, DEEP],
      ],
      block(190, 400, -140),
    ],
    bans: [{ x: 0, y: -326, width: 370, height: 300 }],
    bars: [{ x: 0, y: -150, length: 320 }],
    stones: [
      [...onSlope([-400, 60], [-190, -130], 60, 84), 84],
      [...onSlope([-400, 60], [-190, -130], 160, 60), 60],
    ],
    solve: [
      [-230, -80],
      [-190, -105],
      [330, -108],
    ],
    tempting: [
      [-60, -110],
      [60, -110],
    ],
  },
];
