/*
 * Builds three small throwing scenes, each with a ball, a cup and whatever boards stand in the
 * way, and hands them to Level_979. Each entry of the scene table is turned into nodes once, and
 * the results are then split into lists: the scene nodes go under one parent, while balls and cups
 * reach the rules as two arrays. Both arrays come from the same table, so equal indexes belong to
 * the same scene. One firework node serves all three.
 */
import { level } from '../../component/level';
import { ball, solid } from '../../component/line-game';
import { toyBoxWalls } from '../../component/toy-box';
import { BoxCollider, node, Particles, type Point, picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { box, circle, colours, drawn, line, oval, room, shade, shape, star, tint } from '../../look';
import { bounce, firework } from '../../sound';
import { Level_979 } from './level';
import words from './words';

/**
 * The diameter of the ball, which must stay below the inner width of a cup: 190 - 2 * 18 = 154, so
 * 35 are left on either side of a centred ball.
 */
const BALL = 84;
/**
 * The colliders are upright although the painted cup tapers. With these numbers the walls are
 * centred at x = -86 and 86, and the bottom at y = -91, filling the 154 between them.
 */
const CUP = { width: 190, height: 200, wall: 18 };

const pingPong = drawn(
  'pingPong',
  BALL,
  BALL,
  circle(42, 42, 41, '#e0d5c4'),
  circle(42, 39, 39, '#fffaf0'),
  oval(30, 24, 11, 7, '#ffffff'),
  line('M14 52Q42 64 70 50', '#eadfcd', 4),
);

/**
 * The colour is part of the picture's name, so that cups of different colours don't share one.
 */
const cupPicture = (colour: string) =>
  drawn(
    `cup${colour}`,
    CUP.width,
    CUP.height,
    shape(`M0 4H190L168 200H22Z`, shade(colour)),
    shape(`M6 4H160L146 194H26Z`, colour),
    box(0, 0, 190, 18, tint(colour, 0.5), 9),
    shape('M14 84H176L171 128H19Z', tint(colour, 0.65)),
  );

/** Two walls and a bottom; whoever touches the bottom is in. */
const cup = (place: Point, colour: string) =>
  node(
    'cup',
    {
      ...place,
      with: [
        use(RigidBody, { type: 'static' }),
        ...[-1, 1].map((side) =>
          use(BoxCollider, {
            offset: { x: (side * (CUP.width - CUP.wall)) / 2, y: 0 },
            size: { width: CUP.wall, height: CUP.height },
            friction: 0,
          }),
        ),
        use(BoxCollider, {
          tag: 9,
          offset: { x: 0, y: (CUP.wall - CUP.height) / 2 },
          size: { width: CUP.width - 2 * CUP.wall, height: CUP.wall },
        }),
      ],
    },
    [picture('look', cupPicture(colour))],
  );

/**
 * The picture is 10 higher than the body; the extra strip is the darker edge of the wood.
 */
const board = (name: string, place: Point, width: number) =>
  solid(name, { ...place, width, height: 26 }, { friction: 0.4 }, [
    picture(
      'look',
      drawn(
        'board',
        width,
        36,
        box(0, 0, width, 36, shade(colours.wood), 13),
        box(0, 0, width, 26, colours.wood, 13),
      ),
    ),
  ]);

/** Each cup is a little harder to hit. No ball gets stuck beside it: it fits through, or there is no gap. */
const scenes = [
  { from: { x: -200, y: -370 }, cup: { x: 180, y: -325 }, colour: colours.red, boards: [] },
  {
    from: { x: 230, y: -370 },
    cup: { x: -280, y: -75 },
    colour: colours.cool,
    boards: [board('shelf', { x: -265, y: -188 }, 220)],
  },
  {
    from: { x: 0, y: -370 },
    cup: { x: 280, y: 75 },
    colour: colours.purple,
    boards: [board('shelf', { x: 265, y: -38 }, 220), board('hurdle', { x: -40, y: -90 }, 220)],
  },
].map(({ from, cup: place, colour, boards }, index) => {
  // It starts just above the floor: its lower edge is at -370 - 42 = -412, and the horizon at
  // -425.
  const thrown = ball(
    `ball${index}`,
    { ...from, width: BALL },
    {
      type: 'dynamic',
      gravityScale: 6,
      restitution: 0.55,
      density: 0.4,
      linearDamping: 0.2,
      angularDamping: 4,
    },
    [picture('look', pingPong)],
  );
  // The cups stand exactly on what is below them. The second has its bottom at -75 - 100 = -175,
  // and its shelf has its top at -188 + 13 = -175; move one and the other must follow.
  const target = cup(place, colour);
  // Marks the middle of the rim, half a cup above the cup's centre: y = -225 for the first one.
  const above = node('particle', { x: place.x, y: place.y + CUP.height / 2 });
  return { thrown, target, scene: node(`scene${index}`, {}, [...boards, thrown, target, above]) };
});

/**
 * Inactive at first, so nothing bursts when the level opens.
 */
const particleNode = node('firework', {
  active: false,
  with: [
    use(Particles, { frame: star, count: 26, size: [26, 52], speed: [220, 620], direction: 90, spread: 150 }),
  ],
});
const partNode = node(
  'scenes',
  {},
  scenes.map(({ scene }) => scene),
);

export default level({
  words,
  scene: [room({ wall: '#f9d9b8', window: 'none', horizon: -425 }), ...toyBoxWalls(), partNode, particleNode],
  severalFingers: true,
  rules: [
    Level_979,
    {
      partNode,
      balls: scenes.map(({ thrown }) => thrown),
      rightNodes: scenes.map(({ target }) => target),
      particleNode,
      pingpangSound: bounce,
      fireworkSound: firework,
    },
  ],
});
