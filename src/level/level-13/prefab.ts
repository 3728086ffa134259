/*
 * Builds the bathroom in which drops fall from a tap onto two sliding trampolines and are thrown
 * at the foam on an elephant. `Level_13` makes the drops from `ballPrefab`, puts them into
 * `ballLayer` and ends the level once `washBody` has no children left. The beds throw the drops,
 * while the slides only move the carriages that bear the beds. Several values have to agree with
 * the rules, above all the foam's tag and the common origin of the mouth and the drop layer.
 */
import elephantPicture from 'noto:elephant';
import { level } from '../../component/level';
import { BoxCollider, CircleCollider, node, picture, prefab, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { bathroom, box, circle, colours, drawn, line, oval, shade, shape, tap, tint } from '../../look';
import { drip, pop } from '../../sound';
import { Ball } from './ball';
import { Level_13 } from './level';
import { Bed, BedComponent } from './trampoline';
import words from './words';

/** The middle of both strips, and what they are long. */
const [MIDDLE, LENGTH] = [-255, 440];
/** So far above its knob sits a trampoline. */
const ABOVE_KNOB = 85;
/**
 * Tap mouth and left trampoline share this column, so a drop falls straight onto the left bed.
 */
const COLUMN = 275;

const drop = drawn(
  'drop',
  36,
  46,
  shape('M18 2Q34 24 34 30A16 16 0 0 1 2 30Q2 24 18 2Z', '#58b9ee') + oval(12, 30, 4, 6, '#ffffff'),
);
/**
 * A bed gives a fixed impulse, so speed falls as mass grows. Mass goes with the radius squared: a
 * radius of 28 instead of 14 would leave a quarter of the speed.
 */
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

/** A coil, seen from the side. */
const spring = (x: number) =>
  line(
    `M${x - 15} 24L${x + 15} 33L${x - 15} 42L${x + 15} 51L${x - 15} 60L${x + 15} 69`,
    shade(colours.steel),
    8,
  ) + line(`M${x - 15} 24L${x + 15} 33M${x - 15} 42L${x + 15} 51M${x - 15} 60L${x + 15} 69`, '#c3d0d8', 7);
const cloth = drawn(
  'trampoline',
  170,
  88,
  spring(36) + spring(134),
  box(8, 70, 154, 18, shade(colours.cool), 9),
  box(0, 4, 170, 22, shade(colours.orange), 11),
  box(0, 0, 170, 20, colours.orange, 10),
  box(20, 5, 130, 7, tint(colours.orange, 0.45), 3),
);
const rail = drawn(
  'rail',
  24,
  LENGTH,
  box(6, 0, 12, LENGTH, '#b9c7cf', 6) + box(6, 0, 4, LENGTH, '#e6eef2', 2),
);
const knob = drawn(
  'knob',
  84,
  88,
  circle(42, 46, 42, shade(colours.cool)) + circle(42, 42, 42, colours.cool),
  line('M28 32L42 18L56 32M28 52L42 66L56 52M42 22V62', colours.white, 9),
);

/** A trampoline that is pushed up and down on a rail, wherever one takes that. */
function trampoline(name: string, x: number, y: number, angle: number) {
  // The rail runs between the trampoline and the wall.
  const behind = Math.sign(angle) * 48;
  // The cloth is 88 high, so at -20 its top edge is at -20 + 44 = 24, level with the top of the
  // collider (12 + 24 / 2). It is made before the bed because `Bed` needs its sprite.
  const look = picture('cloth', cloth, { y: -20 });
  const bed = node(
    'bed',
    {
      y: ABOVE_KNOB,
      angle,
      with: [
        use(Bed, { sprite: look.get(Sprite) }),
        use(RigidBody, { type: 'static' }),
        use(BoxCollider, { size: { width: 150, height: 24 }, offset: { x: 0, y: 12 } }),
      ],
    },
    [look],
  );
  // Knob and bed hang on the carriage and move together. The slide is its sibling and stays put,
  // with a travel of 440 / 2 - 20 = 200 either way; the left carriage starts at the upper end.
  const carriage = node(name, { y }, [picture('knob', knob, { x: behind }), bed]);
  return node(`${name}Place`, { x, y: MIDDLE }, [
    picture('rail', rail, { x: behind }),
    carriage,
    node(`${name}Slide`, { width: 200, height: LENGTH, with: [use(BedComponent, { bedNode: carriage })] }),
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
/**
 * The tag has to equal `FOAM` in the rules, or a hit only makes the click sound. As a sensor the
 * foam doesn't deflect the drop.
 */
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
/**
 * Only foam may go in here: any other child would keep the level from ending.
 */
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
/**
 * Stays at the origin beside the mouth, because the rules use the mouth's x and y unchanged as a
 * drop's place in this layer.
 */
const ballLayer = node('drops');

export default level({
  words,
  scene: [
    bathroom({ horizon: -100, window: false }),
    picture('puddle', puddle, { x: 20, y: -176 }),
    picture('elephant', elephantPicture, { x: 20, y: -40, width: 330 }),
    washBody,
    trampoline('left', -COLUMN, 200, -45),
    trampoline('right', COLUMN, -60, 45),
    ballStartNode,
    ballLayer,
    picture('tap', tap(), { x: -COLUMN - 32, y: 270, width: 120 }),
  ],
  mark: { x: 0, y: -420 },
  rules: [Level_13, { ballLayer, ballPrefab, ballStartNode, washBody, xiu: pop, clickSound: drip }],
});
