/*
 * Builds the scene of a man tied to a rope that runs over two wheels, and the clip in which he
 * hauls himself up. Man, handle and both rope ends are placed from the same few constants, so the
 * clip can move them all by LIFT and they stay joined. The props node carries the DragItem, which
 * goes to the rules together with the man.
 */
import proud from 'noto:beaming-face-with-smiling-eyes';
import determined from 'noto:face-with-steam-from-nose';
import ladder from 'noto:ladder';
import rocket from 'noto:rocket';
import { DragItem } from '../../component/drag-item';
import { level } from '../../component/level';
import { clip, node, picture, use } from '../../engine';
import { groundShadow, stage } from '../../look';
import { cheer } from '../../sound';
import { Level_227 } from './level';
import { armHigh, armLow, balloons, beam, handle, hook, moustache, rope, strongBody } from './pictures';
import words from './words';

/** Where he stands; how high he gets. */
const [GROUND, LIFT] = [-110, 130];
/** The two ends of the rope hang from the wheels at this height. */
const WHEELS = 222;
/**
 * Both fit the outer rims of the beam's wheels, about -131 and 90 from its middle; 88 is also
 * where the body's ring sits.
 */
const [HAND, RING] = [-130, 88];
/** How long the rope is on the side of his hand, and of the ring at his shoulder. */
const [LONG, SHORT] = [400, 306];

/**
 * The hand is drawn 34 left of each arm picture's middle, so HAND + 34 puts it on the rope. The
 * heights 62 and 12 bring both shoulders to -8, and the arm doesn't jump when the clip swaps them.
 */
const role = node('strongman', { y: GROUND, width: 260, height: 400 }, [
  picture('body', strongBody, { anchorY: 0.6 }),
  picture('face', determined, { y: 76, width: 142 }),
  picture('moustache', moustache, { y: 52, width: 104 }),
  picture('arm', armHigh, { x: HAND + 34, y: 62 }),
  picture('pulledArm', armLow, { x: HAND + 34, y: 12, active: false }),
]);

const props = [
  picture('balloons', balloons, { x: -236, y: -468, width: 176 }),
  picture('rocket', rocket, { x: 0, y: -490, width: 168 }),
  picture('ladder', ladder, { x: 240, y: -480, width: 176 }),
];
const dragged = node('props', { with: [use(DragItem, { items: props })] }, props);

/** In two heaves. */
const heave = (from: number, way: number) =>
  ({
    0: from,
    0.3: [from + way * 0.5, 'quadOut'],
    0.42: from + way * 0.46,
    0.8: [from + way, 'backOut'],
  }) as const;
/**
 * One side gains what the other loses: he rises from -110 to 20, the pulled rope grows from 400 to
 * 530, and the carrying one shrinks from 306 to 176. Its end stays 4 above the ring's middle, at
 * -84 before and 46 after. The keys are node names, so a renamed node needs its key changed too.
 */
const lifted = clip('lifted', 1, {
  strongman: { y: heave(GROUND, LIFT) },
  'strongman/face': { frame: { 0: determined, 0.8: proud } },
  'strongman/arm': { active: { 0: true, 0.1: false } },
  'strongman/pulledArm': { active: { 0: false, 0.1: true } },
  pulled: { height: heave(LONG, LIFT) },
  handle: { y: heave(WHEELS - LONG, -LIFT) },
  carrying: { height: heave(SHORT, -LIFT) },
});

export default level({
  words,
  scene: [
    stage({ horizon: -250 }),
    picture('carrying', rope, { x: RING, y: WHEELS, anchorY: 1, height: SHORT }),
    picture('beam', beam, { y: 300, anchorY: 1 }),
    picture('hook', hook, { x: -20, y: 212 }),
    picture('pulled', rope, { x: HAND, y: WHEELS, anchorY: 1, height: LONG }),
    picture('handle', handle, { x: HAND, y: WHEELS - LONG }),
    picture('shadow', groundShadow(200), { y: GROUND - 224 }),
    role,
    dragged,
  ],
  mark: { x: 230, y: -60 },
  rules: [Level_227, { dragItem: dragged.get(DragItem), role, endSound: cheer }],
  atTheWin: lifted,
});
