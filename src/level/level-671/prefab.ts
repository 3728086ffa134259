/*
 * Builds a sun hidden by haze and two clouds that rest on an unseen layer of air. The clouds are
 * dynamic bodies, so tilting and dragging can both move them off. Level_671 gets the sprites and
 * watches the left cloud; once it is far enough away, the haze goes and the sun's picture is
 * changed for the shy one.
 */
import sun from 'noto:sun-with-face';
import { level } from '../../component/level';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { BoxCollider, node, picture, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { at, box, circle, colours, drawn, line, meadow, oval, placed, row } from '../../look';
import { Level_671 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [330, 190];
/**
 * The grey shape lies beneath a slightly smaller white one set higher, which leaves a shaded lower
 * rim. The middle puff stands 30 higher than its neighbours.
 */
const cloudPicture = drawn(
  'cloud',
  WIDTH,
  HEIGHT,
  row(3, (i) => circle(80 + i * 85, 96 - (i % 2) * 30, 66, '#dfeaf2')) + box(14, 92, 302, 92, '#dfeaf2', 46),
  row(3, (i) => circle(80 + i * 85, 93 - (i % 2) * 30, 62, '#ffffff')) + box(16, 90, 298, 82, '#ffffff', 41),
);
/**
 * The air hangs on this height: less 75, half a cloud's collider, and 15, half its own, its middle
 * is at 0. Its top at 15 then just meets the clouds' undersides, so they neither drop nor overlap
 * it at the start.
 */
const SKY = 90;
/**
 * The collider is smaller than the picture, so the clouds may overlap to the eye without pushing
 * each other. With middles 260 apart and colliders 250 wide, a gap of 10 remains.
 */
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
/**
 * This one decides the level: the win depends on its distance from here.
 */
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

/** His secret is all behind the left cloud. */
const secret = [
  placed(sun, 64, 64, 128),
  at(
    58,
    88,
    line('M-44 0H-18', colours.blue, 7) +
      line('M-20 0H8', colours.blue, 4) +
      row(4, (i) => box(-9 + i * 4.5, -9, 3.6, 8, colours.white, 1)),
    1,
    -5,
  ),
  circle(66, 84, 4, '#ffffff') + circle(71, 88, 5, '#ffffff') + circle(65, 92, 3, '#ffffff'),
];
const role = picture('sun', drawn('brushing', 128, 128, ...secret), { y: SKY + 10, width: 330 });
/**
 * Same size and same secret as the first picture, so changing frames adds a blush and moves
 * nothing.
 */
const shy = drawn('shy', 128, 128, ...secret, oval(42, 76, 9, 6, '#f0606a') + oval(86, 76, 9, 6, '#f0606a'));
/**
 * The white stays even up to 40 percent of the radius and then fades to nothing at the rim. The
 * fill finds the gradient by its id, so both names must agree.
 */
const haze = drawn(
  'haze',
  380,
  320,
  '<radialGradient id="haze"><stop offset=".4" stop-color="#fff" stop-opacity=".6"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>',
  oval(190, 160, 190, 160, 'url(#haze)'),
);
const mask = picture('haze', haze, { y: SKY });

/**
 * The order hides the sun: haze over it, clouds over both. Level_671 looks up Tessivo3_LevelCommon
 * on its own node, so it has to be added here.
 */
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
