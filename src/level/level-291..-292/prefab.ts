/*
 * Builds either of two make-up levels in which spots must go first. The id picks the customer, her
 * spot colour paints the drops, and a cotton bud with an AcneHandle is wired to them. All of this
 * goes into salon together with her looks, and Level_291 receives the bud and the handle so that
 * it can start the make-up afterwards.
 */
import croissant from 'noto:croissant';
import doughnut from 'noto:doughnut';
import jar from 'noto:honey-pot';
import coffee from 'noto:hot-beverage';
import { AcneHandle, salon } from '../../component/beauty-parlour';
import { type LevelScene, level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { at, box, circle, drawn, oval, room, tint } from '../../look';
import { Level_291 } from './level';
import wordsOf from './words';

/** Where the spots are, from the middle of her face. */
const SPOTS = [
  [-92, 92],
  [70, 104],
  [-112, -60],
  [104, -44],
  [8, -166],
] as const;

/**
 * `spot` and `things` stand beside the looks because the function below uses them itself; the
 * remaining fields go to salon unchanged.
 */
const customers = {
  '-291': {
    spot: '#d8344f',
    look: {
      skin: '#e2a873',
      hair: '#3b2a35',
      iris: '#8a5a33',
      robe: '#ffc94f',
      lids: '#37b3a6',
      cheeks: '#f0644f',
      lips: '#c22f55',
    },
    ground: room({ wall: '#cfe3fb', pattern: 'dots', window: 'none', floor: '#9a7bb0' }),
    frame: '#fff0c2',
    table: '#8fb7e8',
    things: [doughnut, coffee],
  },
  '-292': {
    spot: '#f2a51f',
    look: {
      skin: '#ffdcc0',
      hair: '#e0793a',
      iris: '#4a90d9',
      robe: '#7fcfae',
      lids: '#f28fb5',
      cheeks: '#ff8f7a',
      lips: '#ea5a4f',
    },
    ground: room({ wall: '#ffe0d0', window: 'none', floor: '#b98a5a' }),
    frame: '#e9fbf2',
    table: '#c9a0d8',
    things: [croissant, jar],
  },
} as const;

/** Until it is dabbed at. */
const stays = clip('whole', 1, { drop: { scale: { 0: 1 } } });
/**
 * The drop swells to 1.35 at 0.12 s, then shrinks to nothing at 0.35 s. Opacity holds at 255 until
 * 0.2 s, so the swelling is seen in full before the fade sets in.
 */
const pops = clip('animation', 0.35, {
  drop: { scale: { 0: 1, 0.12: 1.35, 0.35: [0, 'quadIn'] }, opacity: { 0: 255, 0.2: 255, 0.35: 0 } },
});

const bud = drawn(
  'bud',
  150,
  190,
  at(
    36,
    152,
    box(-6, 10, 12, 124, '#8fc7ee', 6) +
      oval(0, 6, 15, 24, '#ffffff') +
      oval(0, 134, 13, 22, '#ffffff') +
      oval(-4, 0, 5, 10, '#e4eef5'),
    1,
    -145,
  ),
);

export default (id: string): LevelScene => {
  // `id` must be a key of the table, as the cast hides any other value from the compiler and the
  // destructuring would then throw.
  const { spot, things, ...customer } = customers[id as keyof typeof customers];
  const drop = drawn(
    'drop',
    48,
    48,
    circle(24, 25, 20, spot),
    circle(37, 39, 7, spot),
    oval(17, 17, 6, 4, tint(spot, 0.6)),
  );
  // The names run from `spot0` to `spot4` in the order of SPOTS, and the scripted answers find
  // them by these names. Each spot has a `hit` node of 56 by 56, a little larger than its drop of
  // 48.
  const spots = node(
    'spots',
    {},
    SPOTS.map(([x, y], index) =>
      node(`spot${index}`, { x, y, with: [use(Figure, { clips: [stays, pops] })] }, [
        node('hit', { width: 56, height: 56 }),
        picture('drop', drop),
      ]),
    ),
  );
  // A small child of the bud that moves along with it; the handle is given this node for checking,
  // not the whole picture.
  const tip = node('tip', { width: 44, height: 44 });
  const needle = picture('cotton-bud', bud, { x: -30, y: -450, anchorX: 0.24, anchorY: 0.2 }, [tip]);
  // Comes after the bud, its tip and the spots, because the component takes all three as ready
  // nodes.
  const handle = node('breakfast', {
    with: [use(AcneHandle, { toolNode: needle, toolCheckNode: tip, acneRootNode: spots })],
  });
  // Five steps are the four in `order` plus the spots, which matches `stepsBefore` 1 in Level_291.
  // The spots go in with the face, the bud and the handle as extras.
  const { scene, rules, paleLips } = salon({
    ...customer,
    things: [things[0], things[1]],
    order: ['powder', 'shadow', 'blush', 'lipstick'],
    steps: 5,
    waits: true,
    onFace: [spots],
    extras: [needle, handle],
  });
  // Level_291 needs the component itself, not its node, because it switches `enabled` off once the
  // spots are gone.
  return level({
    words: wordsOf(id),
    scene,
    mark: { x: 0, y: -476 },
    rules: [
      Level_291,
      { ...rules, daub3_tempNode: paleLips, needleNode: needle, acneHandle: handle.get(AcneHandle) },
    ],
  });
};
