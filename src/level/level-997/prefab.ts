/*
 * Builds a desert scene with a cup of sand, a cup of lava and a dripping tap behind the right one.
 * The order of the scene does the hiding: the tap comes before the cups, and the drip after them.
 * Level_997 judges the cups through m3, m4 and drip, while clicks leads a press on the tap to
 * onBtn, which wins. The shower clip then moves jet, pool and camel, which it finds by their
 * names.
 */
import cactus from 'noto:cactus';
import camel from 'noto:camel';
import drop from 'noto:droplet';
import { level } from '../../component/level';
import { button, clip, picture, playing } from '../../engine';
import { box, circle, colours, desert, drawn, line, oval, shade, shadow, shape, tint } from '../../look';
import { Level_997 } from './level';
import words from './words';

/**
 * The right cup is 230 wide and so reaches x 265, while the drip falls at x 269 and shows at its
 * edge.
 */
const CUPS = { left: { x: -170, y: -270 }, right: { x: 150, y: -270 } };

/**
 * The shaded filling reaches down to 254 and the plain one to 240, which leaves a strip of shade
 * at the bottom. What is passed as inside lies over the filling but under the rim and the gleam.
 */
const glass = (name: string, filling: string, ...inside: string[]) =>
  drawn(
    name,
    230,
    270,
    shadow(115, 256, 96),
    shape('M10 10H220L192 262H38Z', 'rgba(255,255,255,.62)'),
    shape('M24 84H206L186 254H44Z', shade(filling)),
    shape('M24 84H206L188 240H42Z', filling),
    ...inside,
    line('M10 10H220', colours.white, 12),
    line('M46 40L62 210', 'rgba(255,255,255,.8)', 10),
  );
const sandCup = glass(
  'sandCup',
  '#e5b56a',
  oval(115, 84, 90, 16, tint('#e5b56a', 0.3)),
  circle(90, 150, 6, '#b98a45'),
  circle(140, 190, 5, '#b98a45'),
);
const lavaCup = glass(
  'lavaCup',
  colours.red,
  oval(115, 84, 90, 16, colours.orange),
  circle(86, 140, 11, colours.yellow),
  circle(136, 176, 9, colours.yellow),
);

/** A tap on a pipe; the cup hides all but its drip. */
const tapPicture = drawn(
  'tap',
  250,
  210,
  shadow(70, 198, 60),
  line('M60 190V70H206V102', shade(colours.cool), 34),
  line('M60 188V64H204V100', colours.cool, 26),
  line('M60 60V26', colours.grey, 12),
  line('M26 24H94', colours.red, 18),
);
const m3 = picture('leftCup', sandCup, CUPS.left);
const m4 = picture('rightCup', lavaCup, CUPS.right);
/**
 * The spout ends near x 205 of the 250 in the drawing, which is 190 - 125 + 205 = 270 here: right
 * above the drip and the jet.
 */
const water = picture('tap', tapPicture, { x: 190, y: -235, with: [button()] });

/**
 * The camel hops twice and comes back to y 90, its height in the scene. The pool starts to spread
 * at 0.2, shortly before the jet has reached its full length at 0.3.
 */
const shower = clip('shower', 1, {
  jet: { scaleY: { 0: 0, 0.3: 1 } },
  pool: { scale: { 0.2: 0, 0.8: [1, 'backOut'] } },
  camel: {
    y: { 0: 90, 0.2: [130, 'quadOut'], 0.4: [90, 'quadIn'], 0.6: [120, 'quadOut'], 0.8: [90, 'quadIn'] },
  },
});
/**
 * The drop is gone at 0.9, when it reaches the puddle, and stays unseen for the remaining 0.3.
 */
const dripping = clip(
  'dripping',
  1.2,
  { '.': { y: { 0: -250, 0.9: [-392, 'quadIn'] }, opacity: { 0: 255, 0.85: 255, 0.9: 0 } } },
  0,
);

/**
 * The clip moves this node, so whether judge finds a pushed cup under it depends on the moment the
 * cup is let go.
 */
const drip = picture('drip', drop, {
  x: 269,
  y: -250,
  width: 34,
  with: [playing(dripping)],
});

/**
 * Jet and pool are there from the start at scale 0 for the winning clip to grow; anchorY 1 makes
 * the jet grow downwards from the spout.
 */
export default level({
  words,
  scene: [
    desert({ horizon: 20 }),
    picture('cactus', cactus, { x: -290, y: 60, width: 150 }),
    picture('camel', camel, { x: 60, y: 90, width: 230 }),
    picture(
      'pool',
      drawn('pool', 420, 90, oval(210, 45, 208, 44, '#3b9fd6'), oval(210, 40, 190, 34, colours.water)),
      {
        x: 160,
        y: -372,
        scale: 0,
      },
    ),
    picture('jet', drawn('jet', 22, 110, box(0, 0, 22, 110, colours.water, 10)), {
      x: 269,
      y: -232,
      anchorY: 1,
      scaleY: 0,
    }),
    picture('puddle', drawn('puddle', 130, 36, oval(65, 18, 64, 17, colours.water)), { x: 269, y: -396 }),
    water,
    m3,
    m4,
    drip,
  ],
  mark: { x: -150, y: -480 },
  rules: [Level_997, { m3, m4, drip }],
  clicks: { onBtn: water },
  atTheWin: shower,
});
