/*
 * Puts together the meadow, the pen, the sheep and the radish, and wires them to Level_454. The
 * order of the scene carries the depth: the open gate lies behind itemLayer, the shut gate and the
 * front fence before it, so whatever the rules move into that layer is inside the pen. The sheep
 * begins in front of the fence and changes to itemLayer on its way.
 */
import bell from 'noto:bell';
import dog from 'noto:dog';
import glad from 'noto:grinning-face-with-smiling-eyes';
import stern from 'noto:unamused-face';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { sheep } from '../../component/sheep';
import { clip, Figure, node, picture } from '../../engine';
import { farmer, meadow } from '../../look';
import { baa, doorClose, eat, pop } from '../../sound';
import { bed, pen, radishPicture } from './farm';
import { Level_454 } from './level';
import words from './words';

/**
 * One place and width for the four parts of the pen. They are drawn on equal canvases, so they fit
 * only while they share these values.
 */
const PEN = { x: 140, y: 66, width: 474 };
/**
 * Where the radish grows and glides back to. Its y is also the lowest the radish can be dragged.
 */
const FIELD = { x: -206, y: -456 };

/**
 * Starts mirrored through its negative scaleX; the rules flip the sign when it turns in at the
 * gate.
 */
const flock = sheep('sheep', { x: 90, y: -290, scale: 0.94, scaleX: -0.94 });
/**
 * The sheep goes left from 90 to -130, then right to 172. The second place also decides whether
 * the radish was dropped near enough.
 */
const pathNodes = [node('gate', { x: -130, y: 40 }), node('inside', { x: 172, y: 56 })];

const radish = picture('radish', radishPicture, { ...FIELD, width: 124 });
/**
 * Has no offset or scale of its own. The sheep walks to positions given in the scene and changes
 * into this layer halfway, so moving the layer would make it miss the pen.
 */
const itemLayer = node('itemLayer', {}, [radish]);
/**
 * Empty and last in the scene: the radish is put here while held, which lifts it out from behind
 * the bed of earth.
 */
const shelterLayer = node('shelterLayer');

const shut = picture('shut', pen.shut, { ...PEN, active: false });
const open = picture('open', pen.open, PEN);

/**
 * Their names are what the scripted moves use to find the dog and the bell.
 */
const shepherds = [
  picture('0', dog, { x: 70, y: -500, width: 150 }),
  picture('1', bell, { x: 270, y: -500, width: 110 }),
];
const decoys = node('decoys', {}, shepherds);

/**
 * Used for the farmer's place and for his hops, so that he jumps from where he stands.
 */
const SHEPHERD = -160;
const done = clip('done', 0.6, { farmer: { y: hops(SHEPHERD) }, 'farmer/face': { frame: { 0: glad } } });

export default level({
  words,
  scene: [
    meadow({ horizon: 130, sky: '#ffe1c4', grass: '#b7cf67', sun: 'left', flowers: false }),
    picture('behind', pen.behind, PEN),
    open,
    itemLayer,
    ...pathNodes,
    shut,
    picture('front', pen.front, PEN),
    flock,
    farmer('farmer', { face: stern, arms: 'hips' }, { x: -262, y: SHEPHERD }),
    decoys,
    picture('bed', bed, { x: FIELD.x, y: FIELD.y - 62 }),
    shelterLayer,
  ],
  mark: { x: 110, y: -270 },
  rules: [
    Level_454,
    {
      sheepNode: flock,
      sheepSpine: flock.get(Figure),
      radish,
      shepherds,
      doorStatsNode: [shut, open],
      pathNodes,
      itemLayer,
      shelterLayer,
      pullSound: pop,
      bleatSound: baa,
      gateSound: doorClose,
      eatSound: eat,
    },
  ],
  base: { needClickAudioNode: [radish], looseNode: decoys },
  clicks: { onSheepClick: flock },
  atTheWin: done,
});
