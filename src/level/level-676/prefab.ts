/*
 * Sets up the quarrel for Level_676: one cloud for the fight, and two nodes that take the touches
 * and carry the hidden cat and dog. The level shows the cloud until both nodes are held, and the
 * two animals instead of it while they are. Fish and yarn can be dragged too, but count as wrong.
 */
import cat from 'noto:cat';
import dog from 'noto:dog';
import dogFace from 'noto:dog-face';
import fish from 'noto:fish';
import hissing from 'noto:pouting-cat';
import yarn from 'noto:yarn';
import { level } from '../../component/level';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { clip, node, picture, playing, Sprite, use } from '../../engine';
import { circle, colours, drawn, line, placed, room, row } from '../../look';
import { Level_676 } from './level';
import words from './words';

const dust = (x: number, y: number, size: number) => circle(x, y, size, '#e4dccb');
/**
 * Ten puffs, 0.63 apart in angle, go just about once round the oval, as a full turn is 6.28.
 */
const fight = drawn(
  'fight',
  440,
  340,
  row(10, (i) => dust(220 + 140 * Math.cos(i * 0.63), 180 + 92 * Math.sin(i * 0.63), 62)),
  dust(220, 180, 130),
  placed(hissing, 130, 150, 130, -24),
  placed(dogFace, 312, 160, 136, 20),
  line('M196 70l14 34l30 -26M230 262l-16 30l36 4M60 210l-32 14M392 234l32 12', colours.red, 9),
  line('M180 220q20 -22 40 0t40 0', '#c9bfa9', 9),
);

const HEIGHT = -150;
/**
 * Only the picture inside starts hidden. The outer node stays active with its own size, so it can
 * be touched while the cloud is shown. At x -105 and 105, with a width of 210, the two areas meet
 * in the middle.
 */
const half = (name: string, x: number, look: typeof cat) => {
  const body = picture(name === 'left' ? 'cat' : 'dog', look, {
    width: 220,
    scaleX: name === 'left' ? 1 : -1,
    active: false,
  });
  return { body, node: node(name, { x, y: HEIGHT, width: 210, height: 320 }, [body]) };
};
const one = half('left', -105, cat);
const other = half('right', 105, dog);

/**
 * It shakes the picture inside bodys, not bodys itself, whose position the level changes and puts
 * back.
 */
const rage = clip(
  'rage',
  0.3,
  { fight: { angle: { 0: -4, 0.15: 4, 0.3: -4 }, y: { 0: 0, 0.15: 12, 0.3: 0 } } },
  0,
);
const bodys = node('bodys', { y: HEIGHT, with: [playing(rage)] }, [picture('fight', fight)]);
const item1 = picture('fish', fish, { x: -170, y: -430, width: 130 });
const item2 = picture('yarn', yarn, { x: 170, y: -430, width: 130 });

/**
 * Both must be held at once, hence severalFingers. They start 210 apart and have to get beyond
 * 350.
 */
export default level({
  words,
  severalFingers: true,
  scene: [
    room({ wall: '#f2dfc2', floor: '#a8744f', window: 'right', horizon: -215, rug: '#5fa3a0' }),
    bodys,
    one.node,
    other.node,
    item1,
    item2,
  ],
  mark: { x: 0, y: 190 },
  with: [use(Tessivo3_LevelCommon)],
  rules: [
    Level_676,
    {
      role1: one.node,
      role2: other.node,
      role1Sprite: one.body.get(Sprite),
      role2Sprite: other.body.get(Sprite),
      bodys,
      item1: item1.get(Sprite),
      item2: item2.get(Sprite),
    },
  ],
});
