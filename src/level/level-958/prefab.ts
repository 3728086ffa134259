/*
 * Builds a tray seen from above with seven glass balls, their shadows and the walls round them.
 * Balls and shadows are both made from PLACES in the same order, since the level pairs them by
 * index. The shadows are a layer of their own beneath the balls, so none falls on top of a
 * neighbouring ball, and none turns when its ball rolls.
 */
import { level } from '../../component/level';
import { ball } from '../../component/line-game';
import { toyBoxWalls } from '../../component/toy-box';
import { node, picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  faded,
  inside,
  line,
  oval,
  paper,
  row,
  shade,
  shape,
  tint,
} from '../../look';
import { clink } from '../../sound';
import { Level_958 } from './level';
import words from './words';

/**
 * The balls' diameter. The drawings count on it: their middle at 66 is half of this.
 */
const SIZE = 132;
/** Glass is heavy enough for the tilt to move it gently. */
const DENSITY = 130;

const tray = drawn(
  'tray',
  750,
  790,
  box(0, 0, 750, 790, shade(colours.wood), 40),
  box(0, 0, 750, 776, colours.wood, 40),
  box(20, 20, 710, 740, '#2f7a63', 28),
  box(20, 34, 710, 726, '#3a9176', 28),
  row(8, (i) => faded(0.25, line(`M${60 + i * 90} 60v680`, '#2f7a63', 4))),
);

/** A clear ball with a twist of colour inside. */
const marble = (name: string, glass: string, twist: string) =>
  drawn(
    name,
    SIZE,
    SIZE,
    circle(66, 66, 65, shade(glass)),
    circle(66, 63, 62, tint(glass, 0.35)),
    inside(
      name,
      circle(66, 63, 60, '#fff'),
      at(66, 63, shape('M-70 20Q-20 -44 70 -22Q20 44 -70 20Z', twist), 1, 24) +
        at(66, 63, shape('M-70 -10Q10 -20 70 12Q0 10 -70 -10Z', tint(twist, 0.5)), 1, 24),
    ),
    oval(44, 34, 20, 12, 'rgba(255,255,255,.85)'),
    oval(92, 100, 12, 6, 'rgba(255,255,255,.35)'),
  );
/**
 * Glass and twist of each ball. There must be a pair for each of the PLACES, as the pair is spread
 * into the call of marble.
 */
const GLASS: [string, string][] = [
  [colours.cool, colours.red],
  [colours.fresh, colours.yellow],
  [colours.pink, colours.purple],
  [colours.yellow, colours.cool],
  [colours.mint, colours.orange],
  [colours.purple, colours.fresh],
  [colours.orange, colours.pink],
];
/**
 * Starting points far enough apart that no two balls overlap: the closest, the first and the
 * fourth, are about 206 apart, and a ball is 132 wide.
 */
const PLACES = [
  [-210, 200],
  [10, 220],
  [220, 170],
  [-110, 20],
  [130, -20],
  [-220, -190],
  [40, -230],
];

/**
 * Without gravity a ball stays where it is until the tilt, a finger or another ball pushes it.
 */
const balls = node(
  'balls',
  {},
  PLACES.map(([x, y], index) =>
    ball(
      `ball${index}`,
      { x, y, width: SIZE },
      { type: 'dynamic', gravityScale: 0, friction: 1, density: DENSITY, restitution: 0.6 },
      [picture('glass', marble(`glass${index}`, ...GLASS[index]))],
    ),
  ),
);
const shadePicture = drawn('shade', SIZE, SIZE, circle(66, 66, 62, 'rgba(10,50,40,.28)'));
/**
 * The level measures this offset when it loads and keeps it from then on, so a shadow stays 8 to
 * the right of its ball and 16 below, however the ball turns.
 */
const shadowLayer = node(
  'shadows',
  {},
  PLACES.map(([x, y], index) => picture(`shade${index}`, shadePicture, { x: x + 8, y: y - 16 })),
);

export default level({
  words,
  scene: [
    paper({ colour: tint(colours.warm, 0.55), pattern: 'waves' }),
    picture('tray', tray, { y: -56 }),
    ...toyBoxWalls(310, -400, 710),
    shadowLayer,
    balls,
  ],
  severalFingers: true,
  rules: [Level_958, { balls, shadowLayer, colliderSound: clink }],
});
