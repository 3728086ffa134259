/*
 * Sets out the street, the runner, three bulls, their warning signs and the buttons, and hands
 * them to Level_211 with the words and sounds. The rule's field names differ from what is seen:
 * carNode is the runner, otherCarNode the bulls. Bulls and praise start inactive, the signs with
 * opacity 0. The clips move pictures inside a node, so the node's own position stays free.
 */
import fright from 'noto:anxious-face-with-sweat';
import hand from 'noto:backhand-index-pointing-up';
import clap from 'noto:clapping-hands';
import relieved from 'noto:relieved-face';
import warning from 'noto:warning';
import { level } from '../../component/level';
import { clip, Figure, node, picture, playing, use } from '../../engine';
import {
  arrowIcon,
  backdrop,
  box,
  boy,
  buttonOf,
  colours,
  drawn,
  type Looks,
  line,
  row,
  shade,
  shape,
  tile,
} from '../../look';
import { cheer, gallop, moo } from '../../sound';
import { Level_211 } from './level';
import { bull, ROAD, road, VERGE, verges } from './road';
import words from './words';

const bgNode = backdrop('town', box(0, 0, 750, 2000, '#f3dcb6'));

/** Two tiles, one above the other. */
const strip = (name: string, frame: typeof road, x: number) =>
  node(
    name,
    { x },
    [0, 800].map((y, index) => picture(`tile${index}`, frame, { y })),
  );
/**
 * The tiles are 2000 high and 800 apart, the PERIOD of road.ts, so where they overlap they show
 * the same stones in the same places. A step that is no multiple of it would break the pattern.
 */
const mapNode = strip('road', road, 0);
/**
 * (400 + 176) / 2 = 288: each verge reaches from the road's edge at 200 to 376, just past half the
 * backdrop's width of 750.
 */
const side = (ROAD + VERGE) / 2;
const vergeNodes = [strip('leftVerge', verges[0], -side), strip('rightVerge', verges[1], side)];

const looks: Looks = {
  ...boy.looks,
  face: fright,
  legs: 'run',
  cape: colours.red,
  shirt: colours.white,
  trousers: colours.blue,
};
const carNode = boy('runner', looks, { y: -356.358, scale: 0.62 });

const stampede = clip(
  'stampede',
  0.3,
  { body: { y: { 0: 0, 0.15: [10, 'sineOut'], 0.3: [0, 'sineIn'] } } },
  0,
);
/**
 * The last bull is 400 wide, as wide as the road, and leaves no gap on it. Anchored at the feet,
 * at 564 they stand clear above the banner, whose top is at 400 + 95 = 495.
 */
const otherCarNode = [106, 106, 400].map((width, index) =>
  node(`bull${index}`, { y: 564, active: false, with: [playing(stampede)] }, [
    picture('body', bull, { width, anchorY: 0 }),
  ]),
);

const sign = (name: string, x: number) => picture(name, warning, { x, y: 250, width: 100, opacity: 0 });
const exclamationNode = sign('warning', 0);
const otherExclamationNode = [sign('leftWarning', -141.679), sign('rightWarning', 141.679)];

/** Hangs over the street, and hides what comes. */
const banner = drawn(
  'banner',
  750,
  190,
  shape('M0 14Q375 40 750 14V150Q375 178 0 150Z', shade(colours.paper)),
  shape('M0 8Q375 34 750 8V142Q375 168 0 142Z', colours.paper),
  line('M0 8Q375 34 750 8', colours.red, 10),
  row(15, (i) => {
    // The flags follow the sagging lower edge: y is 146 at both ends and 159 in the middle, where
    // a flag's top, 4 higher, meets the curve at 155. The lowest tip comes to 187, inside the
    // height of 190.
    const [x, y] = [i * 50 + 25, 146 + 26 * (1 - ((i - 7) / 7) ** 2) * 0.5];
    return shape(
      `M${x - 22} ${y - 4}H${x + 22}L${x} ${y + 28}Z`,
      [colours.red, colours.yellow, colours.cool][i % 3],
    );
  }),
);

const leftBtnNode = buttonOf('left', tile(120, colours.warm), { icon: arrowIcon() }, { x: -290, y: -450 });
const rightBtnNode = buttonOf(
  'right',
  tile(120, colours.warm),
  { icon: arrowIcon(180) },
  { x: 290, y: -450 },
);
/** At the runner: a finger can take him. */
const handNode = picture('hand', hand, { x: 0, y: -510, width: 110 });

/**
 * One hand is largest while the other is smallest, at 0.2. Both end on their first value, so a
 * repeat shows no jump.
 */
const applause = clip(
  'applause',
  0.4,
  {
    one: { scale: { 0: 1, 0.2: [1.2, 'sineOut'], 0.4: [1, 'sineIn'] } },
    other: { scale: { 0: 1.15, 0.2: [0.95, 'sineOut'], 0.4: [1.15, 'sineIn'] } },
  },
  0,
);
const praise = node('praise', { y: -170, active: false, with: [use(Figure, { clips: [applause] })] }, [
  picture('one', clap, { x: -42, width: 92, angle: 10 }),
  picture('other', clap, { x: 44, y: 26, width: 84, angle: -12 }),
]);

/**
 * Later entries lie in front: the banner has to follow the bulls to cover them.
 */
export default level({
  words,
  scene: [
    bgNode,
    ...vergeNodes,
    mapNode,
    carNode,
    ...otherCarNode,
    exclamationNode,
    ...otherExclamationNode,
    picture('banner', banner, { y: 400 }),
    leftBtnNode,
    rightBtnNode,
    handNode,
    praise,
  ],
  mark: { x: 0, y: -20 },
  rules: [
    Level_211,
    {
      bgNode,
      carNode,
      otherCarNode,
      mapNode,
      vergeNodes,
      leftBtnNode,
      rightBtnNode,
      handNode,
      praiseDragonBones: praise,
      exclamationNode,
      otherExclamationNode,
      warnSound: moo,
      bullSound: gallop,
      praiseSound: cheer,
      safeLooks: { ...looks, face: relieved, legs: 'stand' },
    },
  ],
});
