/*
 * Builds a scene with a mouse sitting in a hollowed cake and four other things that can be
 * pressed. The same node objects are listed in the scene and handed to Level_412, so its rules
 * work on what the player sees.
 */
import cat from 'noto:cat';
import cheese from 'noto:cheese-wedge';
import computerMouse from 'noto:computer-mouse';
import surprise from 'noto:double-exclamation-mark';
import mouseFace from 'noto:mouse-face';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, node, type Picture, picture, use } from '../../engine';
import { hatPicture } from '../../look';
import { Level_412 } from './level';
import { belly, hole, hollowCake, party, piece, tail } from './pictures';
import words from './words';

/**
 * The hollow cake and the piece share this place; move one alone and they no longer line up.
 */
const CAKE = { x: 0, y: -190 };
/** Where the mouse sits in the hollow. */
const MOUSE = { x: 0, y: -234 };

/**
 * Face and hat are placed relative to this node, so the clip moves them along with the belly.
 */
const mouseNode = node('mouse', { ...MOUSE, width: 130, height: 150 }, [
  picture('belly', belly, { y: -16, width: 128 }),
  picture('face', mouseFace, { y: 44, width: 108 }),
  picture('hat', hatPicture('party'), { y: 84, width: 96 }),
]);

/** Not the mouse, or not that kind. */
const decoy = (name: string, frame: Picture, x: number, y: number, width: number) =>
  picture(name, frame, { x, y, width, with: [button({ pressScale: 1.06 })] });
const clickNode = [
  decoy('hole', hole, -241, 86, 100),
  decoy('cat', cat, -78, 88, 170),
  decoy('cheese', cheese, -284, -316, 120),
  decoy('computerMouse', computerMouse, 286, -322, 104),
];

const aCakeNode = picture('piece', piece, CAKE);

/**
 * The keys are node names. The surprise starts at scale 0 and is full size at 0.3 s, halfway
 * through.
 */
const found = clip('found', 0.6, {
  mouse: { y: hops(MOUSE.y, 26) },
  surprise: { scale: { 0: 0, 0.3: [1, 'backOut'] } },
});

export default level({
  words,
  scene: [
    party(),
    ...clickNode,
    picture('surprise', surprise, { x: -116, y: 204, width: 70, scale: 0 }),
    picture('cake', hollowCake, CAKE),
    mouseNode,
    picture('tail', tail, { x: 112, y: -316 }),
    aCakeNode,
  ],
  mark: { x: 215, y: 90 },
  rules: [Level_412, { aCakeNode, mouseNode, clickNode }],
  with: [use(ClipPlayer, { clips: [found] })],
});
