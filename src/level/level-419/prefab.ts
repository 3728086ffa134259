/*
 * Sets up a level in which daubs are rubbed off a framed portrait. The count module supplies the
 * undamaged picture, the daub nodes, the scene nodes and the finalNode; here they get a frame, a
 * postcard for comparison, a hall and three visitors. DaubGame receives the Daub component of each
 * daub node, while the rules receive the nodes they act on.
 */
import moved from 'noto:face-holding-back-tears';
import admiring from 'noto:smiling-face-with-heart-eyes';
import thoughtful from 'noto:thinking-face';
import { Daub } from '../../component/daub';
import { BELOW, DaubGame, onlookers, Sparing } from '../../component/daub-game';
import { level } from '../../component/level';
import { node, picture, use } from '../../engine';
import { box, colours, drawn, framedPicture, girl, grandpa, hall, placed, shade, woman } from '../../look';
import { sparkle } from '../../sound';
import { count } from './count';
import words from './words';

const { clean, daubs, scene, finalNode } = count;

/**
 * Spreading clean keeps the portrait's size, and the empty svg keeps its drawing out, so the frame
 * surrounds nothing by itself; the scene nodes after it in the painting supply the portrait.
 */
const frame = framedPicture({ ...clean, svg: '<svg xmlns="http://www.w3.org/2000/svg"/>' }, colours.warm, 18);
const painting = node('painting', { y: -20 }, [
  picture('frame', frame, { width: frame.width * 1.75 }),
  ...scene,
]);

/**
 * Drawn from the same clean picture as the portrait, so the postcard cannot disagree with what
 * rubbing should reveal. At 154 wide it leaves 26 of the card's 180 units as white border.
 */
const card = drawn(
  'card',
  180,
  210,
  box(0, 6, 180, 204, shade(colours.paper), 6),
  box(0, 0, 180, 204, '#fffdf6', 6),
  placed(clean, 90, 102, 154),
);
const postcard = picture('postcard', card, { x: -255, y: -480, angle: 9 });

// The museum has filled again.
const visitors = [
  girl('girl', { face: admiring }, { x: -225, y: BELOW, scale: 1.25 }),
  grandpa('grandpa', { face: thoughtful }, { x: -5, y: BELOW, scale: 1.25 }),
  woman('woman', { face: moved }, { x: 220, y: BELOW, scale: 1.25 }),
];
/**
 * The visitors get into the level only through the node returned here; the scene lists stars and
 * not the visitors themselves.
 */
const stars = onlookers(visitors, -520, [
  { x: -225, y: 130 },
  { x: 230, y: -90 },
]);

const ground = hall({ wall: '#d8b8b0', floor: '#8f6a5c', light: false, horizon: -430 });

/**
 * The ground, painting, postcard and stars are named in the scene and again in the rules. Both
 * places must hold the same node objects, or the rules would act on something that is not on the
 * screen.
 */
export default level({
  words,
  scene: [ground, painting, postcard, stars],
  base: { needClickAudioNode: [painting] },
  rules: [
    Sparing,
    {
      bgNode: [ground],
      roleNode: painting,
      tipNode: postcard,
      starNode: stars,
      starSound: sparkle,
      finalNode,
    },
  ],
  with: [use(DaubGame, { daubs: daubs.map((each) => each.get(Daub)) })],
  mark: { x: 215, y: 215 },
});
