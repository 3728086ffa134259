/*
 * Sets up four people without faces in a meadow, the props that tell what has happened to them,
 * and a tray with four faces. Bodies, hair, face places and slots go by one index, and the answers
 * in Level1044 follow it. The faces keep an order of their own, which goes with the states there.
 * One scale runs through bodies, hair and faces, so that they fit together wherever a face is
 * dropped.
 */
import anger from 'noto:anger-symbol';
import screaming from 'noto:fearful-face';
import crying from 'noto:loudly-crying-face';
import plant from 'noto:potted-plant';
import angry from 'noto:pouting-face';
import ball from 'noto:soccer-ball';
import iceCream from 'noto:soft-ice-cream';
import spider from 'noto:spider';
import glad from 'noto:star-struck';
import trophy from 'noto:trophy';
import { level } from '../../component/level';
import { type NodeData, node, picture } from '../../engine';
import {
  colours,
  type Hair,
  type Looks,
  meadow,
  panel,
  partNode,
  person,
  puddle,
  smiley,
  wig,
} from '../../look';
import { Level1044 } from './level';
import words from './words';

const SCALE = 0.86;
/**
 * Grows and shrinks with the bodies: 128 * 0.86 is 110.08.
 */
const FACE = 128 * SCALE;
/**
 * The props in the scene have fixed coordinates, so moving somebody here leaves the spider, the
 * ice cream or the ball behind.
 */
const AT = [
  { x: -190, y: 165 },
  { x: 165, y: 150 },
  { x: -185, y: -205 },
  { x: 175, y: -205 },
];
const noFace = smiley('no-face');

/**
 * The blank face comes before the looks, so a face among them would replace it. None of the four
 * passes one.
 */
const body = (name: string, index: number, looks: Looks) =>
  person(name, { face: noFace, ...looks }, { ...AT[index], scale: SCALE });
/**
 * Keep this order in step with the positions, the hair and the answers: child is second, and the
 * second answer is 2, the state of the crying face.
 */
const bodies: NodeData[] = [
  body('winner', 0, {
    arms: ['hips', 'up'],
    holds: trophy,
    holdsWidth: 120,
    shirt: colours.go,
    sleeves: 'short',
    trousers: colours.white,
  }),
  body('child', 1, {
    build: 'child',
    arms: 'hang',
    shirt: colours.cool,
    detail: 'stripes',
    trousers: colours.navy,
  }),
  body('visited', 2, { arms: 'up', shirt: colours.pink, skirt: colours.pink, trousers: colours.skin }),
  body('waiting', 3, {
    arms: 'crossed',
    shirt: '#5d9c8a',
    detail: 'overalls',
    detailColour: '#7c6a55',
    trousers: '#7c6a55',
  }),
];
/** Hair lies over whatever face comes below it. */
const hair: [Hair, string][] = [
  ['short', '#3d2a22'],
  ['tuft', colours.brown],
  ['bob', '#6d4530'],
  ['side', '#3d2a22'],
];
/** Where somebody's face belongs. */
const places = bodies.map((who, index) => ({
  x: AT[index].x,
  y: AT[index].y + SCALE * partNode(who).values.y!,
}));
/**
 * Hair is kept apart from the bodies because it has to come after the faces in the scene; as part
 * of a body it would vanish behind a dropped face.
 */
const wigs = hair.map(([style, colour], index) =>
  node(`wig${index}`, { ...places[index], scale: SCALE }, [wig('wig', style, colour)]),
);

/** A face may be dropped anywhere on somebody. */
const BODY = { width: 170, height: 250 };
/**
 * The origin is the middle of the face, and the anchor puts the area's top edge at the top of the
 * face. With 1 - 55.04 / 250, about 0.78, it reaches 55 up and 195 down, over the body.
 */
const slots = places.map((place, index) =>
  node(`slot${index}`, { ...place, ...BODY, anchorY: 1 - FACE / 2 / BODY.height }),
);
const faces = [crying, glad, angry, screaming];
/**
 * Names and pictures are paired by index, and the states 2, 3, 4 and 1 belong to them in this
 * order. They lie at x -258, -86, 86 and 258 on the tray.
 */
const marks = ['crying', 'glad', 'angry', 'screaming'].map((name, index) =>
  picture(name, faces[index], { x: -258 + index * 172, y: -485, width: FACE }),
);

const humanRoot = node('humans', {}, bodies);

/**
 * The order decides what covers what: props over people, faces over the tray, and the hair last.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 250, grass: '#9ccf6a', trees: 'none' }),
    humanRoot,
    picture('spilt', puddle('#fff3df'), { x: 68, y: 42, width: 130 }),
    picture('ice-cream', iceCream, { x: 68, y: 70, width: 84, angle: 180 }),
    picture('spider', spider, { x: -165, y: -262, width: 96, angle: -20 }),
    picture('anger', anger, { x: 268, y: -75, width: 74 }),
    picture('ball', ball, { x: 92, y: -320, width: 70 }),
    picture('plant', plant, { x: 295, y: -318, width: 100, angle: -80 }),
    picture('tray', panel(700, 150, colours.paper), { y: -485 }),
    ...slots,
    ...marks,
    ...wigs,
  ],
  prompt: { y: 415, size: 44 },
  rules: [Level1044, { humanRoot, markRoots: slots, marks }],
});
