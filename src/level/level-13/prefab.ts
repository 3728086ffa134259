import elephantPicture from 'noto:elephant';
import { level } from '../../component/level';
import { BoxCollider, CircleCollider, node, picture, prefab, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { bathroom, box, circle, colours, drawn, line, oval, shade, shape, tap, tint } from '../../look';
import { pop } from '../../sound';
import { Ball } from './ball';
import { Level_13 } from './level';
import { Bed, BedComponent } from './trampoline';
import words from './words';

/** The middle of both strips, and what they are long. */
const [MIDDLE, LENGTH] = [-170, 440];
const COLUMN = 275;

const drop = drawn(
  'drop',
  36,
  46,
  shape('M18 2Q34 24 34 30A16 16 0 0 1 2 30Q2 24 18 2Z', '#58b9ee') + oval(12, 30, 4, 6, '#ffffff'),
);
const ballPrefab = prefab(
  picture('drop', drop, {
    // Heavy enough to be thrown just across the tub.
    with: [
      use(Ball),
      use(RigidBody, { fixedRotation: true }),
      use(CircleCollider, { radius: 14, density: 38 }),
    ],
  }),
);

const cloth = drawn(
  'trampoline',
  150,
  50,
  line('M14 16V46M136 16V46', colours.steel, 9),
  box(0, 4, 150, 20, shade(colours.orange), 10),
  box(0, 0, 150, 18, colours.orange, 9),
  box(18, 3, 114, 8, tint(colours.orange, 0.4), 4),
);
const rail = drawn(
  'rail',
  24,
  LENGTH,
  box(6, 0, 12, LENGTH, '#b9c7cf', 6) + box(6, 0, 4, LENGTH, '#e6eef2', 2),
);

/** A trampoline on its strip. It is pushed wherever one takes the strip. */
function trampoline(name: string, x: number, y: number, angle: number) {
  const look = picture('cloth', cloth);
  const bed = node(
    name,
    {
      y,
      angle,
      with: [
        use(Bed, { sprite: look.get(Sprite) }),
        use(RigidBody, { type: 'static' }),
        use(BoxCollider, { size: { width: 150, height: 24 }, offset: { x: 0, y: 12 } }),
      ],
    },
    [look],
  );
  return node(`${name}Place`, { x, y: MIDDLE }, [
    picture('rail', rail),
    bed,
    node(`${name}Slide`, { width: 200, height: LENGTH, with: [use(BedComponent, { bedNode: bed })] }),
  ]);
}

const puff = drawn(
  'foam',
  92,
  74,
  circle(26, 44, 24, '#dfeef7') + circle(64, 46, 24, '#dfeef7'),
  circle(24, 40, 22, '#ffffff') + circle(46, 28, 25, '#ffffff') + circle(68, 42, 22, '#ffffff'),
  circle(40, 24, 7, '#d3ecfa') + circle(66, 40, 6, '#d3ecfa') + circle(26, 44, 5, '#d3ecfa'),
);
const foam = (name: string, x: number, y: number) =>
  picture(name, puff, {
    x,
    y,
    width: 84,
    with: [
      use(RigidBody, { type: 'static' }),
      use(BoxCollider, { size: { width: 70, height: 56 }, sensor: true, tag: 1 }),
    ],
  });
const washBody = node('foam', { y: -60 }, [
  foam('ear', -30, 130),
  foam('back', 60, 90),
  foam('side', 10, 30),
  foam('belly', 70, -30),
  foam('knee', -20, -80),
]);

const puddle = drawn(
  'puddle',
  420,
  90,
  oval(210, 45, 205, 42, '#8fd3ee') + oval(210, 40, 190, 34, '#b5e5f6') + oval(140, 30, 46, 6, '#e4f7fc'),
);

const ballStartNode = node('mouth', { x: -COLUMN, y: 230 });
const ballLayer = node('drops');

export default level({
  words,
  scene: [
    bathroom({ horizon: -100, window: false }),
    picture('puddle', puddle, { x: 20, y: -176 }),
    picture('elephant', elephantPicture, { x: 20, y: -40, width: 330 }),
    washBody,
    trampoline('left', -COLUMN, 0, -45),
    trampoline('right', COLUMN, -60, 45),
    ballStartNode,
    ballLayer,
    picture('tap', tap(), { x: -COLUMN - 32, y: 270, width: 120 }),
  ],
  mark: { x: 0, y: -420 },
  rules: [Level_13, { ballLayer, ballPrefab, ballStartNode, washBody, xiu: pop }],
});
