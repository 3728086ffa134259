/*
 * Builds the strong man's stage and hands Level323 the nodes, looks and sounds it works with. One
 * set of looks feeds the man on the pedestal, the portrait on his card and the straining version
 * he changes to, so all three stay the same person. A tapped card lends its picture to the load
 * over his head, except the portrait, which ends the level.
 */
import bus from 'noto:bus';
import straining from 'noto:confounded-face';
import elephant from 'noto:elephant';
import proud from 'noto:smirking-face';
import mountain from 'noto:snow-capped-mountain';
import { level } from '../../component/level';
import { button, Layout, node, type Picture, picture, Sprite, use } from '../../engine';
import {
  athlete,
  box,
  card,
  circle,
  colours,
  drawn,
  flattened,
  type Looks,
  line,
  mirrored,
  pedestal,
  RISE,
  row,
  shade,
  shape,
  stage,
  tint,
} from '../../look';
import { groan, whoosh } from '../../sound';
import { Level323 } from './level';
import words from './words';

// ---- The strong man ------------------------------------------------------------------------------------

const IRON = colours.steel;
const ball = circle(48, 60, 46, IRON) + circle(34, 44, 12, tint(IRON, 0.3));
const barbell = drawn('barbell', 340, 120, line('M40 60H300', '#b9c2cf', 12), ball, mirrored(170, ball));

const curl = shape('M60 14C40 -2 28 18 10 8C0 4 2 -6 8 -6C-8 -10 -12 14 6 24C26 36 50 34 60 22Z', '#3d2a22');
const moustache = picture(
  'moustache',
  drawn('moustache', 144, 50, `<g transform="translate(12 12)">${curl + mirrored(60, curl)}</g>`),
  {
    y: 68,
  },
);

const LOOKS: Looks = {
  face: proud,
  arms: 'up',
  shirt: colours.red,
  detail: 'stripes',
  detailColour: colours.yellow,
  trousers: colours.red,
  hair: 'side',
  shoes: colours.steel,
};
const him = athlete('him', LOOKS, { y: -42, scale: 1.24 }, [moustache]);
/**
 * The pivot near the bottom makes a tall thing grow upwards from his hands. raise() keeps the
 * width of 290 and works out the height: a picture of 100 by 50 gets 145.
 */
const load = picture('load', barbell, { y: 100, width: 290, anchorY: 0.1 });

// ---- The answers ---------------------------------------------------------------------------------------

const portrait = flattened(
  'portrait',
  260,
  346,
  athlete('him', { ...LOOKS, arms: 'hips' }, { y: 0 }, [moustache]),
);

/**
 * The thing has to stay the card's first child, because onBtn reads children[0] and raises that
 * sprite's frame.
 */
const answer = (name: string, thing: Picture, colour: string, height = 140) =>
  picture(name, card(172, 216, colour, 26), { with: [button({ pressScale: 1.06 })] }, [
    picture('thing', thing, { y: RISE / 2, height }),
  ]);

/**
 * The order counts: 'himself' is at index 2, the number HIMSELF has in level.ts.
 */
const answers = [
  answer('elephant', elephant, '#ffe3b0'),
  answer('mountain', mountain, '#cdeeff'),
  answer('himself', portrait, '#ffd3df', 190),
  answer('bus', bus, '#d9f2c9'),
];
/**
 * reverse() works in place, so it gets a copy; answers must keep its order for the clicks below.
 * Four cards of 172 and three gaps of 12 make 724.
 */
const offered = node(
  'answers',
  { y: -452, width: 4 * 172 + 3 * 12, height: 230, with: [use(Layout, { spacingX: 12, reversed: true })] },
  [...answers].reverse(),
);

const bulbs = drawn(
  'bulbs',
  750,
  40,
  box(0, 8, 750, 24, shade(colours.red)),
  row(15, (i) => circle(25 + i * 50, 20, 10, i % 2 ? '#fff6cf' : colours.yellow)),
);

/**
 * In straining the later keys win: face and arms have to follow LOOKS, or he would keep the proud
 * face and the raised arms.
 */
export default level({
  words,
  scene: [
    stage({ horizon: -190, wall: '#46508f', curtain: '#d9534f' }),
    picture('bulbs', bulbs, { y: -305 }),
    picture('pedestal', pedestal(330, 90, '#f2c14e'), { y: -275 }),
    load,
    him,
    offered,
  ],
  mark: { x: 225, y: 103 },
  rules: [
    Level323,
    {
      him,
      load: load.get(Sprite),
      straining: { ...athlete.looks, ...LOOKS, face: straining, arms: 'hips' },
      lift: whoosh,
      groan,
    },
  ],
  clicks: { onBtn: answers },
});
