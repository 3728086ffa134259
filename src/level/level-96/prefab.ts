/*
 * Builds a street with a garage whose closed door hides a couple and a car, and hands the door and
 * a hidden heart to Level_96, which runs the play. The pictures are drawn first, then nested under
 * a mask as large as the opening, so whatever part of the door leaves the opening is cut off. The
 * frame comes last in the scene and borders that mask.
 */
import catFace from 'noto:cat-with-wry-smile';
import dogFace from 'noto:dog-face';
import heart from 'noto:red-heart';
import wrench from 'noto:wrench';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { clip, Figure, mask, node, picture, use } from '../../engine';
import { box, car, colours, drawn, line, row, shade, street } from '../../look';
import { Level_96 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [620, 600];
/** The middle of the opening, which is also where the closed door hangs. */
const MIDDLE = -75.7;

const doorPicture = drawn(
  'door',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#aeb9c9'),
  row(
    10,
    (i) => line(`M0 ${i * 60 + 56}H${WIDTH}`, '#8794a8', 7) + line(`M0 ${i * 60 + 8}H${WIDTH}`, '#c8d1de', 5),
  ),
  box(250, 520, 120, 26, '#59657a', 13),
);
const inside = drawn(
  'inside',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#7a5c6e'),
  row(5, (i) => line(`M0 ${i * 84 + 60}H${WIDTH}`, '#6c5062', 6)),
  box(0, 440, WIDTH, 160, '#a98f83'),
  box(40, 130, 190, 18, shade(colours.wood), 6),
  box(60, 76, 40, 54, colours.red, 8),
  box(112, 90, 60, 40, colours.blue, 8),
);
/**
 * The even-odd rule turns the inner path into a hole, 40 from the left and 50 from the top.
 * Centred at MIDDLE + 15, its upper edge meets that of the opening: -60.7 + 335 - 50 and -75.7 +
 * 300 both give 224.3.
 */
const frame = drawn(
  'frame',
  WIDTH + 80,
  HEIGHT + 70,
  `<path fill-rule="evenodd" fill="#e4b48a" d="M0 0H${WIDTH + 80}V${HEIGHT + 70}H0ZM40 50H${WIDTH + 40}V${HEIGHT + 70}H40Z"/>`,
  box(0, 0, WIDTH + 80, 30, shade('#e4b48a'), 6),
);

const rises = clip('rises', 1.6, {
  heart: {
    y: { 0: 0, 1.6: [150, 'sineOut'] },
    scale: { 0: 0.2, 0.4: [1.2, 'backOut'], 0.8: 1, 1.2: 1.15, 1.6: 1 },
  },
});
/**
 * Inactive at first, so the heart stays unseen until it is switched on. The clip finds the picture
 * by its name, which must stay the same as the key in rises.
 */
const heartDragonBones = node(
  'love',
  { x: 12, y: 0, active: false, with: [use(Figure, { clips: [rises] })] },
  [picture('heart', heart, { width: 110 })],
);
const couple = node('couple', { y: -180 }, [
  picture('dog', dogFace, { x: -62, y: 40, width: 130, with: [use(FloatEffect)] }),
  picture('cat', catFace, { x: 86, y: 40, width: 126 }),
  picture('spanner', wrench, { x: 16, y: -10, width: 66 }),
]);

const curtaintNode = picture('door', doorPicture, { y: MIDDLE });
/**
 * The room's shift cancels the garage's, so its children are placed in the scene's coordinates
 * while the mask stays around the opening. The door has to be the last child to cover the others.
 */
const garage = node('garage', { y: MIDDLE, width: WIDTH, height: HEIGHT, with: [mask()] }, [
  node('room', { y: -MIDDLE }, [
    picture('inside', inside, { y: MIDDLE }),
    couple,
    picture('car', car(colours.mint), { x: 0, y: -270, width: 460 }),
    heartDragonBones,
    curtaintNode,
  ]),
]);

export default level({
  words,
  scene: [street({ horizon: -340, storeys: 2 }), garage, picture('frame', frame, { y: MIDDLE + 15 })],
  mark: { x: 0, y: -470 },
  rules: [Level_96, { curtaintNode, heartDragonBones }],
});
