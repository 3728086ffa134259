/*
 * Puts together a beach where five things to find play a part in the view: an egg as the sun, a
 * banana as a boat, a pencil as a lighthouse, a melon slice as a parasol and a croissant as the
 * shell of a crab. Real beach things stand around them as decoys. The drawings come first, then
 * the spots and the checklist, and the scene layers them all for the shared rule class.
 */
import bucket from 'noto:bucket';
import coconut from 'noto:coconut';
import crab from 'noto:crab';
import croissant from 'noto:croissant';
import dolphin from 'noto:dolphin';
import kite from 'noto:kite';
import palm from 'noto:palm-tree';
import ringBuoy from 'noto:ring-buoy';
import sailboat from 'noto:sailboat';
import relaxed from 'noto:smiling-face-with-sunglasses';
import shell from 'noto:spiral-shell';
import sandal from 'noto:thong-sandal';
import turtle from 'noto:turtle';
import parasol from 'noto:umbrella-on-ground';
import { checklist, hidden, Level_65 } from '../../component/hidden-things';
import { level } from '../../component/level';
import { type Picture, picture } from '../../engine';
import { beach, box, circle, colours, drawn, girl, line, man, rock, shadow, shape } from '../../look';
import { banana, egg, melon, pencil } from './things';
import words from './words';

/**
 * Extras such as an angle or a mirrored scaleX are spread last, so they would also win over the
 * position and width given before.
 */
const thing = (name: string, frame: Picture, x: number, y: number, width: number, more = {}) =>
  picture(name, frame, { x, y, width, ...more });

/**
 * Mast and two sails without a hull: in the boat spot the banana lies below and takes that part.
 */
const sail = drawn(
  'sail',
  140,
  170,
  line('M66 4V166', colours.wood, 8),
  shape('M74 8Q140 70 134 138H74Z', colours.white),
  shape('M58 30Q8 84 6 138H58Z', '#ffd9d2'),
);

/**
 * Leans by 8 degrees in the scene, just like the melon slice above it, so that the two read as one
 * parasol.
 */
const pole = drawn('pole', 20, 210, box(5, 0, 10, 206, colours.wood, 4), box(5, 0, 5, 206, '#c58b54', 3));

/**
 * The outer arcs of the coloured fields use 56, the radius of the white disc, to keep to its rim.
 * A new size has to change both.
 */
const ball = drawn(
  'ball',
  120,
  128,
  shadow(60, 118, 48),
  circle(60, 58, 56, colours.white),
  shape(
    'M60 2A56 56 0 0 1 112 36L64 56ZM114 76A56 56 0 0 1 66 114L62 62ZM14 90A56 56 0 0 1 6 40L56 58Z',
    colours.red,
  ),
  shape('M20 18A56 56 0 0 1 58 2L58 52Z', colours.cool),
  circle(60, 56, 9, colours.yellow),
);

/**
 * Lies in perspective: the sides slant to the left on their way down, by 28 and 24, and the
 * stripes follow with 26.
 */
const towel = drawn(
  'towel',
  300,
  90,
  shape('M34 6H286L262 84H6Z', colours.cool),
  shape('M84 6H120L94 84H58ZM176 6H212L186 84H150Z', colours.white),
);

/**
 * The names help to place the spots in the scene; the number is what ties a spot to its checklist
 * entry. Sail and crab are part of the disguise and sit inside the spot, but are not on the list.
 * The pencil is drawn 64 by 250, so at a width of 46 it stands about 180 tall, which explains its
 * large spot.
 */
const spots = {
  sun: hidden(0, { x: 220, y: 250 }, 80, [thing('egg', egg, 0, 0, 150)]),
  boat: hidden(1, { x: 24, y: 84 }, 84, [
    thing('sail', sail, 4, 54, 104),
    thing('banana', banana, 0, -28, 150),
  ]),
  lighthouse: hidden(2, { x: -270, y: 144 }, 102, [thing('pencil', pencil, 0, 0, 46)]),
  shade: hidden(3, { x: -176, y: -84 }, 102, [thing('melon', melon, 0, -6, 196, { angle: 8 })]),
  hermit: hidden(4, { x: 232, y: -352 }, 70, [
    thing('crab', crab, -6, -22, 108),
    thing('croissant', croissant, 12, 18, 104, { angle: -20 }),
  ]),
};

/**
 * Same order as the spot numbers, egg 0 to croissant 4.
 */
const list = checklist([egg, banana, pencil, melon, croissant]);

/**
 * Order is depth here: the lighthouse follows its island, the melon covers the top of its pole,
 * and the checklist lies over everything. Object.values returns the spots in the order they were
 * written, so moving a key above would part the array from the numbers 0 to 4.
 */
export default level({
  words,
  scene: [
    beach({ horizon: 60, palm: false }),
    spots.sun,
    thing('kite', kite, -92, 224, 96),
    thing('dolphin', dolphin, -122, 0, 92),
    thing('sailboat', sailboat, 282, 92, 104),
    thing('island', rock('#b3a48f', 170), -270, 36, 170),
    spots.lighthouse,
    spots.boat,
    thing('ring', ringBuoy, 160, -28, 84, { angle: 20 }),
    thing('palm', palm, 292, -106, 220),
    thing('coconut', coconut, 330, -226, 54),
    thing('turtle', turtle, 236, -238, 84, { scaleX: -1 }),
    thing('pole', pole, -160, -184, 20, { angle: 8 }),
    spots.shade,
    thing('towel', towel, -190, -320, 290),
    man(
      'sunbather',
      { face: relaxed, arms: 'hips', legs: 'sit', shirt: colours.fresh },
      { x: -252, y: -262, scale: 0.72 },
    ),
    thing('parasol', parasol, 92, -190, 170),
    girl('girl', { arms: 'up' }, { x: 30, y: -310, scale: 0.74 }),
    thing('ball', ball, 118, -342, 92),
    thing('bucket', bucket, -76, -330, 70),
    thing('shell', shell, -318, -404, 76, { angle: -14 }),
    spots.hermit,
    thing('sandal', sandal, -150, -412, 62),
    ...list.scene,
  ],
  mark: { x: 90, y: -92 },
  rules: [Level_65, { checkTouchNodeArr: Object.values(spots), ...list.parts }],
});
