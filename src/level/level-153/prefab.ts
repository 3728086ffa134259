/*
 * Sets up the kitchen floor with its food, the area where the cockroaches run, the swatter, the
 * clock and the frame for the end. Level_153 gets the nodes and components it works with from
 * here. The swatter is two nodes, one that is seen and one that hits, and the level moves both to
 * the touch.
 */
import cheese from 'noto:cheese-wedge';
import cookie from 'noto:cookie';
import pizza from 'noto:pizza';
import { level } from '../../component/level';
import { clip, Figure, Label, label, node, picture, use } from '../../engine';
import { card, colours, panel, swatter } from '../../look';
import { slap, swish } from '../../sound';
import { crumbs, floor, goldFrame } from './floor';
import { Level_153 } from './level';
import words from './words';

/** Whatever is swatted here leaves its splat inside the frame. */
const AREA = { width: 600, height: 720 };
/**
 * The shared middle of the running area and the frame. The frame's opening of 672 by 812 leaves 36
 * at the sides and 46 above and below the area.
 */
const MIDDLE = -165;

/**
 * Anchored at its lower left corner, so that places inside it count from 0 up to the width and
 * height. The corner lies at (-300, -525) and the top at 195, below the clock.
 */
const cockroachRootNode = node('cockroaches', {
  x: -AREA.width / 2,
  y: MIDDLE - AREA.height / 2,
  anchorX: 0,
  anchorY: 0,
  ...AREA,
});

/**
 * Comes down within 0.06 seconds, rests, then fades. The name must stay "slap", by which the level
 * plays it, and the key "paddle" is the name of the child it moves.
 */
const slaps = clip('slap', 0.45, {
  paddle: {
    scale: { 0: 1.25, 0.06: [1, 'quadIn'], 0.45: 1 },
    angle: { 0: 4, 0.06: -8, 0.45: -8 },
    opacity: { 0: 255, 0.25: 255, 0.45: 0 },
  },
});
/** Its handle lies towards the player's hand. */
const paddle = picture('paddle', swatter(colours.go), { anchorY: 0.77, width: 170 });
/**
 * The tilt of 24 sits on this node and the clip turns the child, so the two angles add up. It
 * stays inactive until the first touch.
 */
const seen = node('swatter', { active: false, angle: 24, with: [use(Figure, { clips: [slaps] })] }, [paddle]);
/**
 * Has no picture. Being apart from the paddle, it keeps its size while the paddle swings and
 * shrinks.
 */
const flyswatterNode = node('hitArea', { width: 130, height: 140 });
const touchAreaNode = node('touchArea', { width: 750, height: 2000 });

/**
 * The same twenty seconds as TIME in level.ts, which writes the label anew when an attempt begins.
 */
const time = label('time', '00:20', { size: 58, style: { plain: true } });
const frame = picture('frame', goldFrame, { y: MIDDLE, opacity: 0 }, [
  picture('plaque', card(430, 84, colours.yellow, 14), { y: -384 }, [
    label('title', words.title.zh, { y: 4, width: 400, height: 70, size: 42 }),
  ]),
]);
/** The floor deserves it. */
const framed = clip('framed', 0.5, {
  frame: { opacity: { 0: 0, 0.5: 255 }, scale: { 0: 1.15, 0.5: [1, 'backOut'] } },
  timer: { opacity: { 0: 255, 0.2: 0 } },
});

/**
 * The touch area lies above the food and the cockroaches and covers the whole floor, so a slap
 * that misses is noticed too. The frame follows the swatter, and the clock comes last. The keys in
 * the winning clip, "frame" and "timer", are names of nodes in this list.
 */
export default level({
  words,
  scene: [
    picture('background', floor),
    picture('crumbs', crumbs, { x: -10, y: -150 }),
    picture('pizza', pizza, { x: -190, y: -20, width: 170, angle: 30 }),
    picture('cheese', cheese, { x: 205, y: -160, width: 150 }),
    picture('cookie', cookie, { x: -130, y: -420, width: 120 }),
    cockroachRootNode,
    touchAreaNode,
    flyswatterNode,
    seen,
    frame,
    picture('timer', panel(210, 84, colours.paper, 42), { y: 274 }, [time]),
  ],
  rules: [
    Level_153,
    {
      touchAreaNode,
      cockroachRootNode,
      flyswatterNode,
      swatter: seen.get(Figure),
      hitSound: slap,
      clickSound: swish,
      timeLabel: time.get(Label),
    },
  ],
  atTheWin: framed,
});
