/*
 * Lays out the room that faces and hands share: backdrop, customer, table, progress bar, tools and
 * guide finger. `parlour` returns the scene as an ordered list, and beside it the rules, which
 * point at nodes and components in that same list. `steps` builds the progress bar with one disc
 * for each step. Callers add their own tools and may insert nodes into the list, so its order and
 * node names matter to them.
 */
import pointing from 'noto:backhand-index-pointing-up';
import { clip, Figure, label, type NodeData, node, type Picture, picture, Sprite, use } from '../../engine';
import {
  barFilling,
  barGround,
  box,
  checkIcon,
  circle,
  colours,
  drawn,
  oval,
  panel,
  row,
  shade,
  tint,
} from '../../look';
import { StaysPut } from '../action-utils';
import { onlookers } from '../daub-game';
import { ListenRoleOperation, MakeUpProgress, ToolTouchMove } from './kit';

/** The face's middle in the scene. */
const FACE_Y = -95;

/**
 * The darker circle lies 3 lower than the bright one and shows as a rim beneath it.
 */
const disc = (name: string, colour: string) =>
  drawn(name, 52, 52, circle(26, 28, 24, shade(colour)), circle(26, 25, 24, colour));
/**
 * `waiting` is used only while the discs are built; the other two also go to `MakeUpProgress`, in
 * the order present, finished.
 */
const [waiting, present, finished] = [
  disc('waiting', '#cbbfc9'),
  disc('present', colours.go),
  disc('done', colours.fresh),
];

/** The bar of the present step, and a disc for each step. */
export function steps(count: number) {
  // A filled sprite shows only the share in `fillRange`, so the bar starts empty.
  const filling = picture('filling', barFilling(300, 30, colours.pink), {
    sprite: { kind: 'filled', fillRange: 0 },
  });
  // Centres the row for any count: four discs stand at x -102, -34, 34 and 102. Only the first
  // starts as the present step, and the ticks are hidden.
  const list = node(
    'steps',
    { y: -52 },
    Array.from({ length: count }, (_, index) =>
      picture(`step${index}`, index ? waiting : present, { x: (index - (count - 1) / 2) * 68 }, [
        label('number', String(index + 1), { y: 1, size: 30, color: '#ffffff', style: { plain: true } }),
        picture('tick', checkIcon, { width: 34, active: false }),
      ]),
    ),
  );
  return node(
    'progress',
    {
      y: 300,
      with: [
        use(MakeUpProgress, {
          progressSprite: filling.get(Sprite),
          stepRootNode: list,
          bgSpriteFrame: [present, finished],
        }),
      ],
    },
    [
      // On paper, so that the empty bar can be told from the wallpaper.
      picture('paper', panel(324, 50)),
      picture('bar', barGround(300, 30), {}, [filling]),
      list,
    ],
  );
}

/** A mirror with lamps all around, and the table before it. */
const mirror = (frame: string) =>
  drawn(
    'mirror',
    700,
    660,
    box(20, 14, 660, 640, shade(frame), 120),
    box(20, 6, 660, 636, frame, 120),
    box(66, 50, 568, 550, '#d9eef5', 84),
    oval(150, 150, 40, 70, '#eef9fc'),
    row(6, (i) => circle(43, 130 + i * 78, 17, '#ffe9a3') + circle(657, 130 + i * 78, 17, '#ffe9a3')),
    row(6, (i) => circle(43, 130 + i * 78, 9, '#ffffff') + circle(657, 130 + i * 78, 9, '#ffffff')),
  );
const table = (colour: string) =>
  drawn(
    'table',
    760,
    420,
    box(0, 0, 760, 420, shade(colour)),
    box(0, 0, 760, 40, tint(colour, 0.35)),
    box(0, 40, 760, 360, colour),
  );

/**
 * The twelve buttons fill three rows of four: the remainder of `i / 4` gives the column, the whole
 * part the row. The last one is at 590, 490.
 */
const cushion = (colour: string) =>
  drawn(
    'cushion',
    700,
    660,
    box(30, 24, 640, 620, shade(colour), 130),
    box(30, 12, 640, 620, colour, 130),
    box(64, 44, 572, 556, tint(colour, 0.3), 104),
    row(12, (i) => circle(110 + (i % 4) * 160, 110 + Math.floor(i / 4) * 190, 9, colour)),
  );

/** Tools wait on it. */
const cloth = (colour: string) =>
  drawn(
    'cloth',
    400,
    200,
    oval(200, 106, 196, 92, 'rgba(90,40,30,.16)'),
    oval(200, 98, 196, 92, colour),
    oval(200, 98, 172, 76, shade(colour)),
    oval(200, 98, 166, 71, tint(colour, 0.3)),
  );

/** What every customer finds here. `who` lies around the middle of her face, or hand. */
export function parlour(options: {
  ground: NodeData;
  /**
   * Colours the mirror or cushion and also the cloth under the tools.
   */
  frame: string;
  table: string;
  /**
   * Drawn before the table, so whatever reaches down far enough disappears behind it.
   */
  who: readonly NodeData[];
  /** A hand lies on a cushion, a face sits before a mirror. */
  isHand?: boolean;
  /**
   * Come after the things on the table and before the finger, so the guide is drawn over them.
   */
  tools: readonly NodeData[];
  /** What stands on the table, left and right. */
  things: readonly [Picture, Picture];
  steps: number;
}) {
  const progress = steps(options.steps);
  // The finger rises 170 in the first second, then fades out between 1.1 and 1.5, so its jump back
  // to the start is not seen. The key `finger` must match the name of the picture below.
  const beckons = clip(
    'beckon',
    1.6,
    {
      finger: { y: { 0: 0, 1: [170, 'sineInOut'], 1.6: 170 }, opacity: { 0: 255, 1.1: 255, 1.5: 0 } },
    },
    0,
  );
  const finger = node('guide', { x: 60, y: -560, with: [use(Figure, { clips: [beckons] })] }, [
    picture('finger', pointing, { width: 92 }),
  ]);
  const stars = onlookers([], 0, [
    { x: -255, y: 120 },
    { x: 255, y: 60 },
    { x: -245, y: -250 },
    { x: 250, y: -280 },
  ]);
  const edge = (name: string, x: number, y: number) => node(name, { x, y });
  // The four empty nodes mark a box 680 wide and 820 high, a little smaller than the touch area of
  // 750 by 900 around it.
  const area = node(
    'toolTouchNode',
    { y: -150, width: 750, height: 900, passThrough: true, with: [use(ToolTouchMove)] },
    [edge('left', -340, 0), edge('right', 340, 0), edge('top', 0, 400), edge('bottom', 0, -420)],
  );
  // `nailBar` looks up `customer` and `table` by name and slices the list there. Renaming either
  // gives an index of -1, and putting the table first would upset the slices too.
  return {
    scene: [
      options.ground,
      picture('mirror', (options.isHand ? cushion : mirror)(options.frame), { y: -80 }),
      node('customer', { y: FACE_Y }, options.who),
      picture('table', table(options.table), { y: -600 }),
      picture('cloth', cloth(options.frame), { y: -478 }),
      progress,
      area,
      // Who pulls at them moves no tool.
      ...options.things.map((thing, index) =>
        picture(`thing${index}`, thing, {
          x: index ? 285 : -285,
          y: -425,
          width: 130,
          with: [use(StaysPut)],
        }),
      ),
      ...options.tools,
      finger,
      stars,
      node('listener', { with: [use(ListenRoleOperation)] }),
    ],
    rules: { makeUpProgress: progress.get(MakeUpProgress), fingerRootNode: finger, starNode: stars },
  };
}
