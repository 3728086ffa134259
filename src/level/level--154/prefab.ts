/*
 * Assembles a jar-filling level from drawings, solid bodies and two choices of ball. One set of
 * measures, counted from the jar's floor upwards, feeds both the drawn glass and the walls, so
 * that picture and collisions agree. The glass is split into a back and a front picture, with the
 * root node for the balls between them in the scene. LevelBottle receives the lid and the rim,
 * BottleBall the ball root, the options and the line at the top of the neck, and clicks on an
 * option are bound to a method by its name.
 */
import basketball from 'noto:basketball';
import { level } from '../../component/level';
import { solid } from '../../component/line-game';
import {
  CircleCollider,
  Clicks,
  label,
  node,
  type Picture,
  type Point,
  picture,
  prefab,
  resources,
  use,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import { box, circle, colours, drawn, line, panel, room, shade, shape, tint } from '../../look';
import { BALL_ITEM, BottleBall, BottleBallLine } from './bottle-ball';
import { LevelBottle } from './level';
import words from './words';

/** The inside of the jar, from its floor up: half its width, to a height. Two large balls fit side by side. */
const BODY = { half: 158, to: 170 };
const NECK = { half: 86, from: 230, to: 445 };
const FLOOR = -345;
const WALL = 16;
const GLASS = '#8fd0ee';

const tennisBall = drawn(
  'tennis-ball',
  60,
  60,
  circle(30, 30, 30, shade('#d7e84b')),
  circle(30, 28, 28, '#d7e84b'),
  line('M10 10Q26 28 8 46M50 10Q34 28 52 46', '#ffffff', 5),
);

const SHEET = { width: 2 * BODY.half + 60, height: NECK.to + 30 };
/**
 * The sheet counts downwards from its top, so a height in the jar lies at ground minus that
 * height: the neck's top at 453 - 445 = 8, the shoulder at 453 - 170 = 283.
 */
const [middle, ground] = [SHEET.width / 2, NECK.to + 8];
/** The jar's outline, so much outside its inner walls. */
const outline = (more: number): string => {
  // Drawn with 8 more and a stroke 16 wide, the glass has its inner edge exactly on 158 and 86,
  // where the solid walls have their inner faces too.
  const [body, neck] = [BODY.half + more, NECK.half + more];
  const [shoulder, throat] = [ground - BODY.to, ground - NECK.from];
  return (
    `M${middle - neck} 8V${throat}L${middle - body} ${shoulder}V${ground + more}` +
    `H${middle + body}V${shoulder}L${middle + neck} ${throat}V8`
  );
};
/**
 * The closing Z runs across the mouth so that the shape can be filled. The front strokes the same
 * path without it, which leaves the jar open at the top.
 */
const back = drawn('back', SHEET.width, SHEET.height, shape(`${outline(WALL / 2)}Z`, tint(GLASS, 0.65)));
const front = drawn(
  'front',
  SHEET.width,
  SHEET.height,
  line(outline(WALL / 2), shade(GLASS), WALL),
  line(`M${middle - NECK.half + 22} 40V${ground - NECK.from - 20}`, 'rgba(255,255,255,.55)', 14),
  line(`M${middle - BODY.half + 24} ${ground - 130}V${ground - 50}`, 'rgba(255,255,255,.55)', 14),
);

/**
 * 172 + 66 = 238 wide, against 204 for the neck with its glass on both sides: the lid overhangs by
 * 17 left and right.
 */
const LID = { width: 2 * NECK.half + 66, height: 66 };
const lidPicture = drawn(
  'lid',
  LID.width,
  LID.height,
  box(0, 22, LID.width, 42, shade(colours.warm), 16),
  box(0, 22, LID.width, 32, colours.warm, 15),
  box(LID.width / 2 - 44, 0, 88, 30, shade(colours.warm), 12),
  box(LID.width / 2 - 44, 0, 88, 24, colours.warm, 12),
);
const fullLine = drawn(
  'full',
  2 * NECK.half,
  10,
  Array.from({ length: 6 }, (_, index) => box(4 + index * 29, 1, 18, 8, colours.red, 4)).join(''),
);

const ballItem = prefab(
  picture('ball', tennisBall, {
    width: 34,
    with: [use(RigidBody), use(CircleCollider, { friction: 0.15, restitution: 0.1 })],
  }),
);
// A request for BALL_ITEM gets a function that returns the prefab built above; other paths get
// null.
resources.provide('prefab', (path) => (path === BALL_ITEM ? () => ballItem : null));

/** A wall from one place to another. */
const wall = (name: string, from: Point, to: Point) =>
  solid(
    name,
    {
      x: (from.x + to.x) / 2,
      y: FLOOR + (from.y + to.y) / 2,
      width: Math.hypot(to.x - from.x, to.y - from.y) + WALL,
      height: WALL,
      angle: (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI,
    },
    { friction: 0 },
  );
/** Above the neck they go on, unseen: what doesn't fit piles up. */
const walls = [-1, 1].flatMap((side) => {
  // A wall is placed by its middle line, hence half a thickness outside the inner measure: 158 + 8
  // = 166 and 86 + 8 = 94 on the right, the same negated on the left. As each wall is also one
  // thickness longer than its span, neighbours overlap at the corners and leave no gap.
  const [body, neck] = [BODY, NECK].map(({ half }) => side * (half + WALL / 2));
  return [
    wall('body', { x: body, y: 0 }, { x: body, y: BODY.to }),
    wall('shoulder', { x: body, y: BODY.to }, { x: neck, y: NECK.from }),
    wall('neck', { x: neck, y: NECK.from }, { x: neck, y: 1000 }),
  ];
});
/**
 * Lowered by half its height, so that its upper face and not its middle lies at FLOOR.
 */
const floor = solid('floor', { y: FLOOR - 10, width: SHEET.width, height: 20 }, { friction: 0.2 });
/**
 * A sensor across the inner width of the neck, at its top: -345 + 445 = 100.
 */
const bottleBallLine = solid(
  'line',
  { y: FLOOR + NECK.to, width: 2 * NECK.half, height: 6 },
  { sensor: true },
  [picture('full', fullLine)],
  BottleBallLine,
);

const option = (name: string, ball: Picture, width: number, count: number, x: number) =>
  picture(name, panel(280, 170), { x, y: -505 }, [
    picture('ball', ball, { x: -46, y: 4, width }),
    label('count', String(count), { x: 82, y: 4, size: 60, color: colours.ink }),
  ]);
/**
 * A large ball of 150 passes the neck's 172, and two of them take 300 of the body's 316. The small
 * width of 34 is also the width of the ball prefab; change them together.
 */
const options = [option('small', tennisBall, 34, 20, -150), option('large', basketball, 150, 3, 150)];
const optionNode = node('options', {}, options);
const ballRootNode = node('balls', { y: -270 });
const lid = picture('lid', lidPicture, { x: 270, y: -250, angle: 78 });
const rim = node('rim', { y: FLOOR + NECK.to + 16 });
/**
 * Puts the sheet's ground row on FLOOR: the middle lies at -345 + 453 - 237.5 = -129.5.
 */
const jar = { y: FLOOR + ground - SHEET.height / 2 };

/**
 * The three lists for Clicks run in step, one method name and one text per option, and the text is
 * the option's node name, small or large.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f3d9c9', floor: '#8fb5a0', window: 'none', horizon: -330 }),
    picture('back', back, jar),
    ballRootNode,
    picture('front', front, jar),
    ...walls,
    floor,
    bottleBallLine,
    rim,
    lid,
    optionNode,
  ],
  rules: [LevelBottle, { lid, rim }],
  with: [
    use(BottleBall, { ballRootNode, optionNode, bottleBallLine }),
    use(Clicks, {
      nodes: options,
      methods: options.map(() => 'createBallHandle'),
      texts: options.map(({ name }) => name),
    }),
  ],
  mark: { x: -250, y: 60 },
});
