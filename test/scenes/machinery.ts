/*
 * Builds one prefab from constants that lean on those above them: pictures first, then the nodes
 * that show them, then joints that take the body of a node already made. The order of the
 * declarations therefore matters. `Falling`, on the canvas, sets the physics going when it loads.
 */
import bear from 'noto:bear';
import flexedBiceps from 'noto:flexed-biceps';
import star from 'noto:star';
import waving from 'noto:waving-hand';
import {
  BoxCollider,
  CircleCollider,
  Component,
  clip,
  Figure,
  label,
  mapPicture,
  type NodeData,
  node,
  Particles,
  type Picture,
  PolygonCollider,
  picture,
  prefab,
  use,
} from '../../src/engine';
import { DistanceJoint, physics, RevoluteJoint, RigidBody } from '../../src/engine/physics';

// Clips, particles, a tiled map and the physics world, each in a corner of one screen.

const plain = (color: string, shape: string): Picture => ({
  name: color,
  width: 100,
  height: 100,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100" fill="${color}">${shape}</svg>`,
});
const square = '<rect width="100" height="100"/>';
const wood = plain('#c98a4b', '<rect width="100" height="100" rx="6"/>');
const stone = plain('#8f8a9c', square);
/**
 * The white bar reaches from the rim to the middle, so one sees the ball roll.
 */
const ball = plain(
  '#e0533d',
  '<circle cx="50" cy="50" r="50"/><rect x="46" width="8" height="50" fill="#fff"/>',
);

/**
 * First and last keys are equal, so the clip ends in the pose in which it began. `hand` is the
 * name of the child in `figure`.
 */
const wave = clip(
  'wave',
  1.2,
  {
    hand: { angle: { 0: -15, 0.6: [35, 'sineInOut'], 1.2: [-15, 'sineInOut'] } },
    '.': { scaleY: { 0: 1, 0.6: [1.06, 'sineInOut'], 1.2: [1, 'sineInOut'] } },
  },
  0,
);

const figure = picture(
  'figure',
  bear,
  { x: -240, y: 400, width: 160, with: [use(Figure, { clips: [wave] })] },
  [picture('hand', waving, { x: 95, y: 20, width: 80 })],
);

const bursts = node('bursts', { x: 80, y: 420 }, [
  node('confetti', {
    with: [
      use(Particles, {
        count: 60,
        duration: Number.POSITIVE_INFINITY,
        startColor: '#ffd23f',
        endColor: '#e0533d',
      }),
    ],
  }),
  node('stars', {
    x: 190,
    with: [
      use(Particles, {
        frame: star,
        count: 12,
        duration: Number.POSITIVE_INFINITY,
        gravity: { x: 0, y: 0 },
        speed: [60, 120],
        size: [30, 60],
      }),
    ],
  }),
]);

const rows = ['##########', '#   #    #', '# # # ## #', '# #   #  #', '##########'];
/**
 * Ten signs in a width of 360 make each tile 36 wide. The space has no picture in the map, and all
 * rows are equally long.
 */
const maze = picture('maze', mapPicture('maze', rows, { '#': stone }), { x: 150, y: 170, width: 360 });

class Falling extends Component {
  override onLoad(): void {
    physics.runFor(this);
  }
}

/**
 * Without a height the thing is square. `extra` goes to the body alone, as with the static floor.
 */
const solid = (
  name: string,
  look: Picture,
  x: number,
  y: number,
  width: number,
  height = width,
  extra = {},
) => picture(name, look, { x, y, width, height, with: [use(BoxCollider), use(RigidBody, extra)] });

const floor = solid('floor', stone, 0, -560, 700, 40, { type: 'static' });
/**
 * Two columns and three rows, 70 apart like the blocks' own size, so they touch without
 * overlapping. The lowest reach down to -505 - 35 = -540, which is the top of the floor: -560 +
 * 20. Block 3 stands at -180, -435.
 */
const blocks = [0, 1, 2, 3, 4, 5].map((index) =>
  solid(`block${index}`, wood, -250 + (index % 2) * 70, -505 + Math.floor(index / 2) * 70, 70),
);
/**
 * Four in a row, 40 apart but 44 wide, so neighbours overlap by 4 at the start. Ball 5 begins at
 * 100, -140.
 */
const balls: NodeData[] = Array.from({ length: 12 }, (_, index) =>
  picture(`ball${index}`, ball, {
    x: 60 + (index % 4) * 40,
    y: -200 + Math.floor(index / 4) * 60,
    width: 44,
    with: [use(CircleCollider), use(RigidBody, { linearDamping: 0.1 })],
  }),
);
const pin = solid('pin', stone, -60, 40, 20, 20, { type: 'static' });
/**
 * The anchor lies on the pin: -160 + 100 = -60, at the same height of 40. Whoever moves one of the
 * two has to change the anchor as well.
 */
const swing = picture('swing', flexedBiceps, {
  x: -160,
  y: 40,
  width: 70,
  with: [
    use(CircleCollider),
    use(RigidBody),
    use(RevoluteJoint, { connected: pin.get(RigidBody), anchor: { x: 100, y: 0 } }),
  ],
});
/**
 * Hangs on the swing, not on the pin, so it follows a body that moves itself.
 */
const pendulum = picture('pendulum', ball, {
  x: -280,
  y: -60,
  width: 50,
  with: [use(CircleCollider), use(RigidBody), use(DistanceJoint, { connected: swing.get(RigidBody) })],
});
/**
 * The collider repeats the drawn triangle by hand. SVG counts y downwards and the points count it
 * upwards from the middle, so the corner 0, 100 becomes -70, -70 at a width of 140.
 */
const wedge = picture('wedge', plain('#6fbf4a', '<path d="M0 100 100 100 100 0Z"/>'), {
  x: 285,
  y: -470,
  width: 140,
  with: [
    use(PolygonCollider, {
      points: [
        { x: -70, y: -70 },
        { x: 70, y: -70 },
        { x: 70, y: 70 },
      ],
    }),
    use(RigidBody, { type: 'static' }),
  ],
});

/**
 * The pin and the swing have to stay in this list, as the joints refer to their bodies.
 */
export const scene = prefab(
  node('scene', {}, [
    node('Canvas', { with: [use(Falling)] }, [
      label('title', 'Clips, particles, maps, physics', { y: 580, size: 34, style: { plain: true } }),
      figure,
      bursts,
      maze,
      floor,
      ...blocks,
      ...balls,
      pin,
      swing,
      pendulum,
      wedge,
    ]),
  ]),
);
