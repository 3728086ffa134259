import surprised from 'noto:face-with-open-mouth';
import guitar from 'noto:guitar';
import heart from 'noto:red-heart';
import question from 'noto:red-question-mark';
import { lineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { heartBall } from '../../component/pouring';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { boy, colours, drawn, oval, placed, row, shade, shape, street } from '../../look';
import { Level_26 } from './level';
import words from './words';

const CAP = { x: -150, y: -400 };
const outline = 'M14 20H246Q250 150 130 158Q10 150 14 20Z';
const capPicture = drawn(
  'cap',
  330,
  170,
  shape('M230 22Q330 20 322 52Q300 74 226 66Z', shade(colours.red)),
  shape(outline, colours.red),
  oval(130, 22, 118, 16, shade(colours.red)),
);
const fullCap = drawn(
  'full-cap',
  330,
  240,
  `<g transform="translate(0 70)">${shape('M230 22Q330 20 322 52Q300 74 226 66Z', shade(colours.red))}</g>`,
  row(9, (i) => placed(heart, 54 + (i % 5) * 38, 74 - Math.floor(i / 5) * 34, 58, (i % 3) * 14 - 14)),
  `<g transform="translate(0 70)">${shape(outline, colours.red)}</g>`,
);
const wall = (name: string, x: number, angle: number) =>
  solid(name, { x, y: 0, angle, width: 18, height: 150 }, { friction: 0.1 });
const cap = node('cap', CAP, [
  picture('look', capPicture, { x: 35 }),
  wall('left', -122, 6),
  wall('right', 122, -6),
  solid('bottom', { y: -68, width: 240, height: 18 }),
]);
const cap1 = picture('full', fullCap, { x: CAP.x + 35, y: CAP.y + 35, active: false });
const area = solid('capful', { x: CAP.x, y: CAP.y + 12, width: 220, height: 150 }, { sensor: true });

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
});
