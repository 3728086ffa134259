/*
 * Builds a street where a van stands under a heap of leaves while two children wait. The heap is a
 * layer to be wiped off; once enough is gone, the level changes the children's faces, drives the
 * van to the stop, shifts the cover on the traffic light and switches on the ice cream. The nodes
 * and sprites it needs for that are passed in through the rules.
 */
import car from 'noto:delivery-truck';
import bored from 'noto:disappointed-face';
import sad from 'noto:frowning-face';
import happy from 'noto:grinning-face-with-smiling-eyes';
import cone from 'noto:soft-ice-cream';
import starry from 'noto:star-struck';
import light from 'noto:vertical-traffic-light';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { at, boy, circle, colours, drawn, girl, line, oval, partOf, placed, row, street } from '../../look';
import { scrub } from '../../sound';
import { LAMP, Level_101 } from './level';
import words from './words';

const ROAD = -330;
/**
 * Van and stop share the height ROAD, so the drive is level: from -190 to 90, 280 to the right.
 */
const START = { x: -190, y: ROAD };

const COLOURS = [colours.orange, colours.warm, '#b5652f', colours.yellow, '#d9443f'];
/** They lie thick, and come off in a few strokes: the smaller the drawing, the larger the finger on it. */
const SMALL = 0.7;
/**
 * The drawing shrinks to 105 by 77, and the layer's scale of 2.3 / 0.7 makes up for it: on screen
 * the heap is 345 by 253, whatever SMALL is.
 */
const heap = drawn(
  'leaves',
  150 * SMALL,
  110 * SMALL,
  at(
    0,
    0,
    oval(75, 57, 72, 50, '#c9793a') +
      row(34, (i) => {
        // A turn of 2.4 radians per leaf, with the distance growing as a square root, spreads the
        // leaves evenly without rows. Leaf 0 lies in the middle, leaf 33 at 0.985 of the full
        // distance.
        const [angle, far] = [i * 2.4, Math.sqrt(i / 34)];
        const [x, y] = [75 + 60 * far * Math.cos(angle), 56 + 40 * far * Math.sin(angle)];
        return (
          `<g transform="rotate(${i * 47} ${x} ${y})">${oval(x, y, 13, 7, COLOURS[i % 5])}` +
          `${line(`M${x - 10} ${y}H${x + 14}`, 'rgba(90,50,30,.4)', 1.5)}</g>`
        );
      }),
    SMALL,
  ),
);
/**
 * The outline is given in the shrunken units of the drawing and lies inside the heap's base: 64 by
 * 42 against 72 by 50, before SMALL.
 */
const layer = wiped(
  'leaves',
  heap,
  { scale: 2.3 / SMALL },
  ovalOutline(75 * SMALL, 57 * SMALL, 64 * SMALL, 42 * SMALL),
);

const boyNode = boy('boy', { face: sad, arms: 'hold' }, { x: -40, y: 20, scale: 1.1 });
const girlNode = girl('girl', { face: bored, arms: 'hold' }, { x: 115, y: 20, scale: 1.1 });
/**
 * The mirroring sits on the body alone, so the cone on the roof is not flipped with it.
 */
const carNode = node('van', START, [
  picture('body', car, { width: 280, scaleX: -1 }),
  picture('sign', cone, { x: -40, y: 120, width: 100 }),
]);
const signal = drawn('signal', 130, 330, line('M65 100V322', '#5c6670', 12), placed(light, 65, 65, 130));
const lampOut = (x: number, y: number) => circle(x, y, 15, 'rgba(45,50,58,.78)');
/** Over the yellow and the green lamp, or one further up: over the red and the yellow one. */
const lampsOut = drawn('lamps-out', 30, 30 + LAMP, lampOut(15, 15), lampOut(15, 15 + LAMP));
/**
 * The signal's middle is 165 from its top, so y = 82 puts the cover's middle at 83 and its dark
 * discs at 66.5 and 99.5. Raised by LAMP they reach 33.5 and 66.5, which bares the lowest lamp.
 */
const trafficLight = picture('lamps-out', lampsOut, { y: 82 });
const endPointNode = node('stop', { x: 90, y: ROAD });

/**
 * The cones bob in turn: one is at its lowest when the other is at its highest, and both end where
 * they began.
 */
const served = clip(
  'served',
  0.6,
  {
    left: { y: { 0: 0, 0.3: [24, 'quadOut'], 0.6: 0 } },
    right: { y: { 0: 20, 0.3: [0, 'quadIn'], 0.6: 20 } },
  },
  0,
);
/**
 * The cones hang at -38 and 117, next to the children's -40 and 115; move a child and its cone has
 * to move too.
 */
const praise = node('treat', { y: 14, active: false, with: [use(Figure, { clips: [served] })] }, [
  picture('left', cone, { x: -38, width: 84 }),
  picture('right', cone, { x: 117, width: 84 }),
]);

/**
 * The leaves need a heap node of their own, because the level switches off the layer's parent when
 * the wiping is done. The two new faces are assigned by position, the boy's first.
 */
export default level({
  words,
  scene: [
    street({}),
    picture('light', signal, { x: 245, y: 60 }, [trafficLight]),
    boyNode,
    girlNode,
    carNode,
    node('heap', { x: START.x, y: START.y + 20 }, [layer]),
    endPointNode,
    praise,
  ],
  rules: [
    Level_101,
    {
      daubCom: layer.get(Daub),
      rubSound: scrub,
      praiseDragonBones: praise.get(Figure),
      endPointNode,
      trafficLight,
      carNode,
      boySprite: partOf(boyNode),
      girlSprite: partOf(girlNode),
      smileSpriteFrame: [happy, starry],
    },
  ],
  mark: { x: -230, y: 40 },
});
