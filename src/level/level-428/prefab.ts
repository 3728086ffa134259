/*
 * Builds the scene for the junk food riddle and hands its nodes to Level_428. One boy is drawn
 * three times at the same place: mouth shut, mouth open and glad. The rules swap the first two,
 * and the winning clip brings in the third. Later entries of the scene lie over earlier ones, so
 * the goods come last and stay visible over table, bin and face.
 */
import fries from 'noto:french-fries';
import proud from 'noto:grinning-face-with-smiling-eyes';
import burger from 'noto:hamburger';
import lollipop from 'noto:lollipop';
import apple from 'noto:red-apple';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import { bin, boy, colours, room, table } from '../../look';
import { Level_428 } from './level';
import { agape, munching, poster, stick } from './pictures';
import words from './words';

const BOY = { x: 0, y: -10, scale: 1.55 };
/** His mouth, in the scene. The stick hangs out of it: down is the way to pull. */
const MOUTH = { x: 0, y: 46 };

const looks = { shirt: colours.purple, detail: 'plain' } as const;
/**
 * The stick is a child of this boy, so it vanishes together with the shut mouth.
 */
const face0 = boy('munchingBoy', { ...looks, face: munching }, BOY, [
  picture('stick', stick, { x: 7, y: 10, width: 86, angle: -54 }),
]);
const face1 = boy('boy', { ...looks, face: agape }, { ...BOY, active: false });
const gladBoy = boy('gladBoy', { ...looks, face: proud, arms: ['hang', 'reach'] }, { ...BOY, active: false });
const touchNode = node('face', { x: 0, y: 54, width: 220, height: 270 });

/**
 * The rules find the lollipop by its place, index 2, and not by its name: the names here run 1, 0,
 * 2. It stays inactive until the mouth opens.
 */
const goodsNode = node('goods', {}, [
  picture('1', fries, { x: -90, y: -286, width: 140 }),
  picture('0', burger, { x: -262, y: -292, width: 150 }),
  // A finger takes it by its stick, too.
  node('2', { x: MOUTH.x, y: MOUTH.y - 24, width: 110, height: 190, active: false }, [
    picture('lollipop', lollipop, { width: 104, angle: -45 }),
  ]),
]);
const trashNode = picture('bin', bin(colours.cool), { x: 236, y: -380, width: 190 });

/**
 * The keys are node names. By the time of the win the shut mouth is already off, because the
 * lollipop can't be thrown away before that, so only the open one has to go.
 */
const gladly = clip('gladly', 0.6, {
  boy: { active: { 0: false } },
  gladBoy: { active: { 0: true } },
  apple: { scale: { 0: 0, 0.1: 0, 0.4: [1, 'backOut'] } },
  bin: { angle: { 0: 0, 0.15: 6, 0.3: -5, 0.45: 3, 0.6: 0 } },
});

const scene = room({ horizon: -190, wall: '#f6dc8f', floor: '#b9825a', window: 'none', rug: '#5fa88c' });

export default level({
  words,
  scene: [
    scene,
    picture('poster', poster, { x: 252, y: 180 }),
    face0,
    face1,
    gladBoy,
    touchNode,
    picture('apple', apple, { x: 164, y: 4, width: 110, scale: 0 }),
    picture('table', table(400, 200, '#8d6bb8'), { x: -176, y: -450 }),
    trashNode,
    goodsNode,
  ],
  mark: { x: -210, y: 120 },
  rules: [Level_428, { goodsNode, trashNode, touchNode, face0, face1, bgNode: [scene] }],
  atTheWin: gladly,
});
