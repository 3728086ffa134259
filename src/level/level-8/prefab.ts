/*
 * Builds a night field with four hidden things, a pair of blinking eyes for each, and a saucer
 * with its beam. The things are children of `followNode`, whose mask shows them only inside the
 * beam's outline. Level_8 moves `lightNode` and `followNode` by equal steps, so both have to begin
 * at START. It also walks through `thingNode` and `eyes` with one index, which is why both come
 * from `things`.
 */
import cow from 'noto:cow';
import sheep from 'noto:ewe';
import saucer from 'noto:flying-saucer';
import gnome from 'noto:mage';
import chicken from 'noto:rooster';
import { level } from '../../component/level';
import { TouchSound } from '../../component/touch-sound';
import { clip, mask, type NodeData, node, picture, playing, use } from '../../engine';
import { box, colours, drawn, night, oval, panel, shape } from '../../look';
import { magic } from '../../sound';
import { Level_8 } from './level';
import words from './words';

const START = { x: 0, y: -170 };
/** The beam, round its end. */
const LIT = { width: 330, height: 420, y: 130 };
/** Its end is as round as what it lights. */
const cone = (colour: string) => shape('M140 10H190L319 285A165 210 0 0 1 11 285Z', colour);

/** Each with the place of its eyes, from its middle. */
const things = [
  { frame: cow, x: -200, y: -250, width: 170, look: { x: -48, y: 32 } },
  { frame: chicken, x: 210, y: -190, width: 120, look: { x: -24, y: 26 } },
  { frame: sheep, x: 120, y: -400, width: 150, look: { x: -31, y: 21 } },
  { frame: gnome, x: -160, y: -470, width: 120, look: { x: 6, y: -6 } },
];

/** So far above its eyes a thing is lifted: a finger on them will do. */
const CREST = 50;
/**
 * Positions are relative to START, as the things live inside `followNode`. The anchor is raised by
 * as much as y is, so the picture stays in place: the cow's node is at -250 + 32 + 50 = -168 in
 * the scene, with anchorY 0.5 + 82 / 170, and its middle remains at -250.
 */
const thingNode = things.map(({ x, y, frame, width, look }, index) =>
  picture(`thing${index}`, frame, {
    x: x - START.x,
    y: y + look.y + CREST - START.y,
    anchorY: 0.5 + (look.y + CREST) / width,
    width,
    active: false,
  }),
);
/**
 * The anchor puts the node's origin 80 above the lower edge of the mask, at the beam's end. The
 * beam picture sits 130 above the same point, so light and mask coincide.
 */
const followNode = node(
  'lit',
  {
    ...START,
    width: LIT.width,
    height: LIT.height,
    anchorY: 0.5 - LIT.y / LIT.height,
    with: [mask({ kind: 'picture', frame: drawn('lit', LIT.width, LIT.height, cone('#ffffff')) })],
  },
  [...thingNode],
);

/**
 * The eyes shut briefly at 1.18 and 1.58 seconds; first and last value are equal, so a repeat
 * joins without a jump.
 */
const blinking = clip(
  'blinking',
  2.6,
  { '.': { scaleY: { 0: 1, 1.1: 1, 1.18: 0.1, 1.26: 1, 1.5: 1, 1.58: 0.1, 1.66: 1, 2.6: 1 } } },
  0,
);
const pair = drawn(
  'eyes',
  70,
  34,
  oval(18, 17, 14, 15, '#fff6b8'),
  oval(52, 17, 14, 15, '#fff6b8'),
  oval(20, 19, 5, 7, '#2b2a4c'),
  oval(54, 19, 5, 7, '#2b2a4c'),
);
/** Somebody looks back. */
const eyes: NodeData[] = things.map(({ x, y, look }, index) =>
  picture(`eyes${index}`, pair, {
    x: x + look.x,
    y: y + look.y,
    width: 62,
    active: false,
    with: [playing(blinking)],
  }),
);

const beam = drawn(
  'beam',
  LIT.width,
  LIT.height,
  cone('rgba(206,255,160,.42)'),
  oval(165, 330, 128, 62, 'rgba(232,255,196,.3)'),
);
const hover = clip('hover', 2, { '.': { angle: { 0: -4, 1: [4, 'sineInOut'], 2: [-4, 'sineInOut'] } } }, 0);
/**
 * As a child of `lightNode` the saucer travels with the beam, 350 above its end. The hovering
 * changes only its angle, so the place a thing is lifted to stays steady.
 */
const ufoNode = picture('saucer', saucer, {
  y: 350,
  width: 210,
  with: [playing(hover)],
});
const lightNode = node('light', START, [picture('beam', beam, { y: LIT.y }), ufoNode]);

/**
 * Anchored at its left end, the bar grows to the right. Each find adds 198 / 4 = 49.5, so the
 * first takes it from 1 to 50.5.
 */
const progressNode = picture('stock', drawn('stock', 198, 26, box(0, 0, 198, 26, colours.fresh, 13)), {
  x: -99,
  anchorX: 0,
  width: 1,
  height: 26,
});

export default level({
  words,
  scene: [
    night({ moon: false }),
    node('field', { width: 750, height: 1700, with: [use(TouchSound)] }),
    ...eyes,
    followNode,
    lightNode,
    picture('hold', panel(228, 54, '#2b3358'), { x: -230, y: -560 }, [
      picture('track', drawn('track', 198, 26, box(0, 0, 198, 26, '#141a33', 13))),
      progressNode,
    ]),
  ],
  mark: { x: 60, y: -200 },
  rules: [Level_8, { lightNode, followNode, thingNode, eyes, ufoNode, progressNode, beamSound: magic }],
});
