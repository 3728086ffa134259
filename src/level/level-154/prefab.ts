/*
 * Builds the kitchen with four things below and four containers above, and hands the nodes to
 * Level_154. The names decide the solution: a good called 'r' fits the container whose second
 * letter is 'r'. A container carries its filled look as an invisible first child, which the rules
 * fade in after the good has faded out there.
 */
import cat from 'noto:cat';
import cookie from 'noto:cookie';
import tired from 'noto:expressionless-face';
import heart from 'noto:red-heart';
import rose from 'noto:rose';
import touched from 'noto:smiling-face-with-hearts';
import hearts from 'noto:two-hearts';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { box, colours, drawn, kitchen, says, shade, woman } from '../../look';
import { Level_154 } from './level';
import { containers, pot } from './things';
import words from './words';

/**
 * In the scene y grows upwards, so the goods at -420 lie below the containers at -110.
 */
const [SHELF, BELOW] = [-110, -420];
const COLUMNS = [-267, -89, 89, 267];

const container = (name: keyof typeof containers, column: number) => {
  // The full look has the width of the empty one and covers it exactly. The rules fetch it as
  // child(0), so nothing may come before it.
  const [empty, full] = containers[name];
  return picture(name, empty, { x: COLUMNS[column], y: SHELF, width: 150 }, [
    picture('full', full, { width: 150, opacity: 0 }),
  ]);
};
const good = (name: string, look: Picture, column: number, width: number) =>
  picture(name, look, { x: COLUMNS[column], y: BELOW, width });

const tabletop = drawn(
  'tabletop',
  750,
  700,
  box(0, 0, 750, 700, colours.wood),
  box(0, 0, 750, 16, '#d9a877'),
  box(0, 250, 750, 12, shade(colours.wood)),
);

/**
 * Shared by both looks of her, so that she doesn't jump when celebrate() swaps them.
 */
const MUM = { x: -40, y: 60, scale: 1.3 };
const startImgNode = woman('tired', { face: tired }, MUM);
const rightImgNode = woman('touched', { face: touched, arms: 'heart' }, { ...MUM, active: false });
const heartNode = picture('love', hearts, { x: 130, y: 220, width: 130, active: false });
const thanks = says(
  'thanks',
  words.thanks.zh,
  { x: 205, y: 245, active: false },
  { width: 310, height: 130, size: 36 },
);
/** She comes first. */
const bg = node('bg', {}, [
  node('mum', { x: MUM.x, y: 130, width: 190, height: 260 }),
  picture('cat', cat, { x: 250, y: 50, width: 150 }),
]);
/**
 * Neither this root nor that of the goods has an offset. That is why place() can send a good
 * straight to container.position.
 */
const containerRootNode = node('containers', {}, [
  container('vr', 0),
  container('eh', 1),
  container('pc', 2),
  container('mt', 3),
]);
/**
 * No good starts under its own container: the rose, say, lies in column 2 and its vase stands in
 * column 0.
 */
const goodsRootNode = node('goods', {}, [
  good('t', pot, 0, 150),
  good('c', cookie, 1, 110),
  good('r', rose, 2, 130),
  good('h', heart, 3, 110),
]);

export default level({
  words,
  scene: [
    kitchen({ horizon: -200 }),
    startImgNode,
    rightImgNode,
    bg,
    picture('tabletop', tabletop, { y: SHELF - 40, anchorY: 1 }),
    containerRootNode,
    goodsRootNode,
    heartNode,
    thanks,
  ],
  mark: { x: 0, y: -330 },
  rules: [Level_154, { containerRootNode, goodsRootNode, startImgNode, rightImgNode, heartNode, bg, thanks }],
});
