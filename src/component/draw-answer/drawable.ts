import pencilPicture from 'noto:pencil';
import starPicture from 'noto:sparkles';
import {
  type Filled,
  type NodeData,
  node,
  Particles,
  type Point,
  picture,
  type Sound,
  use,
} from '../../engine';
import { sparkle as glitter } from '../../sound';
import { MyPen, MyPoint } from '../pen';
import { DrawAnswer } from './draw-answer';

interface Drawable {
  /** What shows until the answer is found, and what shows then. */
  before: readonly NodeData[];
  after: readonly NodeData[];
  /** Things that one would rather carry than draw: no stroke begins on them. */
  decoys?: NodeData[];
  /** Where a stroke has to pass, in any order, and how close. */
  places: readonly Point[];
  reach?: number;
  /** Only the stroke's shape counts: it may be smaller or larger than meant, and lie somewhat off. */
  isLoose?: boolean;
  /** How many units off a loose stroke may lie. */
  mostOff?: number;
  /** Where the pencil's tip lies. */
  pencil: Point;
  /** What happens when the answer is there; stars fly beside it. */
  moment?: { place: Point; nodes?: readonly NodeData[]; sound?: Sound };
}

/** A picture to be completed by pencil: the nodes of the scene, and the rules. */
export function drawable(options: Drawable): {
  scene: NodeData[];
  rules: Filled<DrawAnswer>;
} {
  const { before, after, decoys = [], reach, isLoose = false, mostOff, moment } = options;
  const pencil = picture('pencil', pencilPicture, {
    ...options.pencil,
    width: 150,
    angle: 90,
    anchorX: 0.95,
    anchorY: 0.05,
  });
  const pen = node('pen', {
    width: 750,
    height: 1200,
    with: [use(MyPen, { pencil, isLoose, ...(mostOff ? { mostOff } : {}) })],
  });
  const places = options.places.map((place, index) =>
    node(`place${index}`, { ...place, with: [use(MyPoint, reach ? { reach } : {})] }),
  );
  const stars = node('stars', {
    ...moment?.place,
    with: [use(Particles, { frame: starPicture, count: 16, size: [40, 80], speed: [200, 480] })],
  });
  const sparkle = node('sparkle', { active: false, zIndex: 1 }, [...(moment?.nodes ?? []), stars]);
  // What was drawn goes with the old picture.
  const pic1 = node('pic1', {}, [...before, pen, ...decoys]);
  const pic2 = node('pic2', {}, [sparkle, ...after]);
  return {
    scene: [pic1, pic2, ...places, pencil],
    rules: [DrawAnswer, { pic1, pic2, tip: pencil, decoys, shanAudio: moment?.sound ?? glitter }],
  };
}
