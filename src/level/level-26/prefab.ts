/*
 * Builds the street with the musician, his cap and the balcony from which hearts fall. The cap
 * exists as an open body of solids that catches hearts, as a picture of the full hat, and as a
 * sensor for what lies inside; Level_26 swaps the first for the second once enough hearts have
 * landed. Clips find their targets by node name, so names and clip keys belong together.
 */
import surprised from 'noto:face-with-open-mouth';
import guitar from 'noto:guitar';
import heart from 'noto:red-heart';
import question from 'noto:red-question-mark';
import moved from 'noto:smiling-face-with-smiling-eyes';
import { lineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { heartBall } from '../../component/pouring';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { box, boy, colours, drawn, oval, placed, row, shade, shape, street } from '../../look';
import { Level_26 } from './level';
import words from './words';

/**
 * Empty cap, full cap and sensor are all placed from this point, so they move together.
 */
const CAP = { x: -150, y: -400 };
/** A top hat that lies on its crown, with a note of what may go into it. */
const [FELT, BAND] = ['#4a4560', colours.red];
const opening = oval(150, 26, 146, 20, shade(FELT)) + oval(150, 24, 118, 13, '#2e2a40');
const crown =
  shape('M34 26Q44 96 58 150Q150 176 242 150Q256 96 266 26Q150 52 34 26Z', FELT) +
  shape('M42 66Q150 92 258 66L252 98Q150 122 48 98Z', BAND) +
  box(104, 78, 92, 70, '#f3e3c0', 8) +
  placed(heart, 150, 112, 52);
const capPicture = drawn('hat', 300, 170, opening, crown);
/**
 * The hearts are painted after the opening and before the crown, so they stick out of the hat.
 * They stand in rows of five: i = 7 gives x 74 + 2 * 38 = 150, y 84 - 34 = 50 and no tilt. The 70
 * on top makes room for them.
 */
const fullCap = drawn(
  'full-hat',
  300,
  240,
  `<g transform="translate(0 70)">${opening}</g>`,
  row(9, (i) => placed(heart, 74 + (i % 5) * 38, 84 - Math.floor(i / 5) * 34, 58, (i % 3) * 14 - 14)),
  `<g transform="translate(0 70)">${crown}</g>`,
);
const wall = (name: string, x: number, angle: number) =>
  solid(name, { x, y: 0, angle, width: 18, height: 150 }, { friction: 0.1 });
/**
 * Two walls and a bottom, with nothing across the top, so that hearts can fall in and stay.
 */
const cap = node('cap', CAP, [
  picture('look', capPicture),
  wall('left', -122, 6),
  wall('right', 122, -6),
  solid('bottom', { y: -68, width: 240, height: 18 }),
]);
/**
 * This picture is 70 higher than the empty hat, so its centre is raised by half of that. Both
 * lower edges then lie at -485, and the hat stays put when the pictures change.
 */
const cap1 = picture('full', fullCap, { x: CAP.x, y: CAP.y + 35, active: false });
/**
 * Its half width of 110 stays just within the walls, whose inner sides are about 113 from the
 * middle.
 */
const area = solid('capful', { x: CAP.x, y: CAP.y + 12, width: 220, height: 150 }, { sensor: true });

/**
 * The marks pop up one after another, 0.2 seconds apart. The keys match the names mark0 to mark2
 * given below.
 */
const wonder = clip('wonder', 0.8, {
  mark0: { scale: { 0: 0, 0.3: [1, 'backOut'], 0.8: 1 } },
  mark1: { scale: { 0: 0, 0.2: 0, 0.5: [1, 'backOut'], 0.8: 1 } },
  mark2: { scale: { 0: 0, 0.4: 0, 0.7: [1, 'backOut'], 0.8: 1 } },
});
const wenhaos = node(
  'marks',
  { x: -230, y: 170, active: false, with: [use(ClipPlayer, { clips: [wonder] })] },
  [-80, 0, 80].map((x, index) =>
    picture(`mark${index}`, question, { x, y: x ? 0 : 34, width: 74, angle: -x / 5 }),
  ),
);
/**
 * Level_26 drops hearts up to 100 to either side, so from x 120 to 320. The cap's right wall
 * stands near x -28, which is why none gets in without a drawn line.
 */
const startPosNode = node('balcony', { x: 220, y: 520 });
const loveBallLayer = node('hearts');

export default lineLevel({
  words,
  isTimed: false,
  watch: { x: 40, y: 330 },
  scene: [
    street({}),
    boy('musician', { face: surprised, arms: 'hold' }, { x: -230, y: -80, scale: 1.3 }),
    picture('guitar', guitar, { x: -215, y: -120, width: 170, angle: -20 }),
    cap1,
    loveBallLayer,
    cap,
    area,
    wenhaos,
    startPosNode,
  ],
  rules: [
    Level_26,
    {
      loveBall: heartBall,
      loveBallLayer,
      startPosNode,
      cap,
      cap1,
      wenhaos: wenhaos.get(ClipPlayer),
      area: area.get(PhysicsContact),
      bodyType: 'static',
      friction: 0.05,
    },
  ],
  mark: { x: 200, y: -420 },
  atTheWin: clip('moved', 0.1, { 'game/element/musician/face': { frame: { 0: moved } } }),
});
