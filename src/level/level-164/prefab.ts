/*
 * Builds a bedroom with three dreaming children, three wrapped gifts and a magnifying glass, all
 * on one scaled stage. Each gift carries a hidden view of its content, which shows only where
 * Level_164 draws the circle of the lens into the view's mask. Children, dreams, bubbles and faces
 * share one index, gifts and contents another; `right` in the rules links the two.
 */
import tree from 'noto:christmas-tree';
import guitar from 'noto:guitar';
import potato from 'noto:potato';
import happy from 'noto:relieved-face';
import robot from 'noto:robot';
import inLove from 'noto:smiling-face-with-hearts';
import { level } from '../../component/level';
import { CircleCollider, label, Mask, mask, node, type Picture, picture, use } from '../../engine';
import {
  asleep,
  bedroom,
  boy,
  bubble,
  card,
  colours,
  gift,
  girl,
  LENS,
  magnifier,
  partOf,
  says,
  silhouette,
  thought,
} from '../../look';
import { headboard, quilt } from './beds';
import { Level_164 } from './level';
import words from './words';

/**
 * Counted in units of the stage, whose scale of 0.8 brings 305 down to 244.
 */
const COLUMNS = [-305, 0, 305];
/** The children's colours, which are also those of the wrong gifts. */
const COLOURS = [colours.cool, colours.pink, colours.warm];

// ---- The children --------------------------------------------------------------------------------------

const sleepers = [
  boy('boy', { face: asleep }, { y: -115 }),
  girl('girl', { face: asleep }, { y: -115 }),
  boy('boy', { face: asleep, hair: 'curly', hairColour: '#8a4a2e' }, { y: -115 }),
];
/**
 * Has to agree with `contents` and with `right`, [2, 0, 1]: gift 0 holds the robot, and child 2
 * dreams of it.
 */
const dreams = [guitar, potato, robot];

/**
 * The height also sets the reach for giving: a gift counts when dropped within 480 / 2 = 240 units
 * of this node. The name "cloud" is looked up when the dream comes true.
 */
const babys = sleepers.map((sleeper, index) =>
  node(`child${index}`, { x: COLUMNS[index], y: 195, width: 276, height: 480, anchorY: 0.62 }, [
    picture('headboard', headboard, { y: -65 }),
    sleeper,
    picture('quilt', quilt(COLOURS[index]), { y: -222 }),
    picture('cloud', thought(230, 176), { y: 97 }, [picture('dream', dreams[index], { y: 23, width: 104 })]),
  ]),
);

/** Comes from a mouth above it. */
const bubbles = COLUMNS.map((x, index) =>
  node(`bubble${index}`, { x: x * 0.93, y: -20 }, [
    picture('ground', bubble(290, 116, 'middle'), { scaleY: -1 }),
    label('mine', words.mine.zh, { y: -17, width: 262, height: 100, size: 42 }),
  ]),
);

// ---- The gifts -----------------------------------------------------------------------------------------

const GIFT = 165;
/** Here one looks in, so here it asks to be looked at. */
const MIDDLE = { x: 0, y: -8 };
/** Until the glass is right above it, one can't quite make out what a gift holds. */
const DIM = '#4a3d52';
/** What each gift holds: the wish of the child whom the rules name. */
const contents = [robot, guitar, potato];

/**
 * The paper takes the colour of the child with the same index, who is never the one that wants the
 * gift. In the view, "held" is found by name; it begins transparent and dim, gains opacity as the
 * lens comes within 30 units, and turns to full colour once seen.
 */
function wrapped(index: number, held: Picture) {
  const paper = gift(COLOURS[index], index === 2 ? colours.red : colours.yellow);
  const view = node('view', { width: GIFT, height: GIFT, with: [mask({ kind: 'drawn' })] }, [
    picture('box', silhouette(paper, '#fff1cf'), { width: GIFT }),
    picture('held', held, { ...MIDDLE, width: 116, color: DIM, opacity: 0 }),
  ]);
  // Draws nothing. The distance from the lens is measured to here, so it shares MIDDLE with the
  // content.
  const checkPoint = node('checkPoint', MIDDLE);
  const riddle = picture('riddle', card(54, 50, colours.paper, 14), { ...MIDDLE, angle: -8 }, [
    label('mark', '?', { y: 4, size: 46, style: { plain: true } }),
  ]);
  const whole = picture(`gift${index}`, paper, { x: COLUMNS[index], y: -320, width: GIFT }, [
    view,
    checkPoint,
    riddle,
  ]);
  return { whole, view, checkPoint, riddle };
}
const gifts = contents.map((held, index) => wrapped(index, held));

/**
 * The collider's offset puts the lens away from the middle of the picture. The rules take both the
 * circle drawn into the views and the area for grabbing the glass from this collider.
 */
const glass = picture('glass', magnifier(), {
  x: 130,
  y: -590,
  with: [use(CircleCollider, { offset: { x: LENS.x, y: LENS.y }, radius: LENS.radius })],
});

/**
 * Stands outside the stage, so its place and size are not scaled by 0.8.
 */
const lookFirst = says(
  'lookFirst',
  words.lookFirst.zh,
  { x: 104, y: -352, active: false },
  { width: 400, height: 110, tail: 'middle' },
);

/**
 * The glass comes after the gifts and so lies over them. The stage's scale must equal SCALE in
 * level.ts, which divides the glass's movements by it; otherwise the glass would run ahead of the
 * finger or lag behind.
 */
export default level({
  words,
  scene: [
    bedroom({ night: true, horizon: -90, window: false }),
    picture('tree', tree, { x: -245, y: -465, width: 260 }),
    node('stage', { scale: 0.8 }, [...babys, ...gifts.map(({ whole }) => whole), glass, ...bubbles]),
    lookFirst,
  ],
  mark: { x: 0, y: -260 },
  rules: [
    Level_164,
    {
      glassNode: glass,
      babys,
      gifts: gifts.map(({ whole }) => whole),
      giftMasks: gifts.map(({ view }) => view.get(Mask)),
      checkPoints: gifts.map(({ checkPoint }) => checkPoint),
      bubbles,
      faces: sleepers.map((sleeper) => partOf(sleeper)),
      happyFaces: [happy, inLove, happy],
      contents,
      riddles: gifts.map(({ riddle }) => riddle),
      lookFirst,
    },
  ],
  clicks: { onChildClick: babys },
});
