/*
 * Sets up a panda, a bowl below it, the food to pour and the sensor that tells Level_18 what has
 * landed. The drawn bowl holds nothing by itself: two upright walls and a bottom at the same place
 * do that. All of them are placed relative to BOWL, so the bowl moves as one.
 */
import cookie from 'noto:cookie';
import panda from 'noto:panda';
import { lineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { CircleCollider, node, picture, prefab, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { at, box, circle, colours, drawn, line, meadow, placed, shade, shape, tint } from '../../look';
import { Hanb } from './hanb';
import { Level_18 } from './level';
import words from './words';

const BOWL = { x: -190, y: -380, width: 300, height: 230 };
/**
 * Here x counts from the middle of the bowl: -150 and 150 put the walls at -340 and -40.
 */
const side = (name: string, x: number) =>
  solid(name, { x: BOWL.x + x, y: BOWL.y, width: 20, height: BOWL.height }, { friction: 0.1 });
const bowl = drawn(
  'bowl',
  360,
  250,
  shape('M6 14H354L330 226Q328 246 306 246H54Q32 246 30 226Z', shade(colours.cool)),
  shape('M6 8H354L330 218Q328 238 306 238H54Q32 238 30 218Z', colours.cool),
  box(4, 4, 352, 22, tint(colours.cool, 0.4), 11),
);
/** A full panda beams, and has a last one between its teeth. */
const beamingEye = (x: number) =>
  at(x, 64, circle(0, 0, 11, '#4d4d4d') + line('M-8 3Q0 -8 8 3', colours.white, 4));
/**
 * Handed to the rules as the glad face, beside the sprite of the panda in the scene.
 */
const fullPanda = drawn(
  'full-panda',
  128,
  128,
  placed(panda, 64, 64),
  beamingEye(43),
  beamingEye(91),
  placed(cookie, 64, 100, 24),
);
const eater = picture('panda', panda, { x: BOWL.x, y: -150, width: 250 });
/**
 * Reaches from x -325 to -55, which is 5 units short of the inner face of either wall, so food
 * that slides down the outside doesn't touch it.
 */
const area = solid(
  'bowlful',
  { x: BOWL.x, y: BOWL.y + 6, width: BOWL.width - 30, height: BOWL.height - 16 },
  { sensor: true },
);
/** Its smallest size, as seen. */
const crumb = picture('cookie', cookie, { width: 11 });
/**
 * The collider stays 28 across while Hanb shows the cookie 11 to 55 wide, so swelling doesn't push
 * the pile apart. Tag 1 is what Level_18 looks for when it counts; without it the bowl would never
 * fill.
 */
const ball = prefab(
  node(
    'food',
    {
      width: 30,
      height: 30,
      with: [
        use(Hanb, { sprite: crumb.get(Sprite) }),
        use(RigidBody),
        use(CircleCollider, { radius: 14, tag: 1, friction: 0.05 }),
      ],
    },
    [crumb],
  ),
);
// So low that nothing falls over the question.
const loveBallLayer = node('food', { y: -165 });

/**
 * The bottom is 320 wide, as far as the outer faces of the walls, and overlaps their lower ends,
 * which leaves no gap at the corners. The food layer comes last, so food shows in front of the
 * bowl.
 */
export default lineLevel({
  words,
  isTimed: false,
  watch: { x: 90, y: 330 },
  scene: [
    meadow({ horizon: -120 }),
    eater,
    picture('bowl', bowl, { x: BOWL.x, y: BOWL.y - 4 }),
    side('left', -150),
    side('right', 150),
    solid('bottom', { x: BOWL.x, y: BOWL.y - 112, width: 320, height: 24 }),
    area,
    loveBallLayer,
  ],
  rules: [
    Level_18,
    {
      loveBall: ball,
      loveBallLayer,
      area: area.get(PhysicsContact),
      bodyType: 'static',
      friction: 0.05,
      face: eater.get(Sprite),
      glad: fullPanda,
    },
  ],
  mark: { x: 200, y: -200 },
});
