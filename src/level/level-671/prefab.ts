import sun from 'noto:sun-with-face';
import toothbrush from 'noto:toothbrush';
import { level } from '../../component/level';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { BoxCollider, node, picture, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { box, circle, drawn, meadow, oval, placed, row } from '../../look';
import { Level_671 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [330, 190];
const cloudPicture = drawn(
  'cloud',
  WIDTH,
  HEIGHT,
  row(3, (i) => circle(80 + i * 85, 96 - (i % 2) * 30, 66, '#dfeaf2')) + box(14, 92, 302, 92, '#dfeaf2', 46),
  row(3, (i) => circle(80 + i * 85, 93 - (i % 2) * 30, 62, '#ffffff')) + box(16, 90, 298, 82, '#ffffff', 41),
);
const SKY = 90;
const cloud = (name: string, x: number) =>
  picture(name, cloudPicture, {
    x,
    y: SKY,
    with: [
      use(RigidBody, { type: 'dynamic', fixedRotation: true }),
      // Heavy: it takes a real tilt to move it.
      use(BoxCollider, { size: { width: 250, height: 150 }, density: 24, friction: 0.3 }),
    ],
  });
const left = cloud('left', -130);
const right = cloud('right', 130);
/** What they lie on: a layer of air. */
const air = node('air', {
  y: SKY - 75 - 15,
  with: [
    use(RigidBody, { type: 'static' }),
    use(BoxCollider, { size: { width: 2400, height: 30 }, friction: 0.3 }),
  ],
});

const role = picture('sun', sun, { y: SKY + 10, width: 330 });
const shy = drawn(
  'shy',
  128,
  128,
  placed(sun, 64, 64, 128),
  oval(42, 76, 9, 6, '#f0606a') + oval(86, 76, 9, 6, '#f0606a'),
  placed(toothbrush, 82, 92, 54, -30),
  circle(60, 86, 5, '#ffffff') + circle(68, 90, 6, '#ffffff') + circle(54, 91, 4, '#ffffff'),
);
const haze = drawn(
  'haze',
  380,
  320,
  '<radialGradient id="haze"><stop offset=".4" stop-color="#fff" stop-opacity=".6"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>',
  oval(190, 160, 190, 160, 'url(#haze)'),
);
const mask = picture('haze', haze, { y: SKY });

export default level({
  words,
  scene: [meadow({ horizon: -160, sun: 'none' }), role, mask, air, left, right],
  mark: { x: 0, y: -330 },
  with: [use(Tessivo3_LevelCommon)],
  severalFingers: true,
  rules: [
    Level_671,
    {
      role: role.get(Sprite),
      shy_frame: shy,
      mask: mask.get(Sprite),
      itemL: left.get(Sprite),
      itemR: right.get(Sprite),
    },
  ],
});
