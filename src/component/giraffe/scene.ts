/*
 * Draws the giraffe and its spare parts, arranges them in a scene, and hands the nodes to the
 * rules in `GiraffeNeck`. The rules clone the three prefabs while they run, stretch the neck, set
 * the head on top of it and move the giraffe sideways. Colliders carry the news between them: tags
 * 1, 2 and 3 have to match the head, the belly and the ground in giraffe.ts. Ground, sky and level
 * id come from the caller, so several levels can share this scene.
 */
import pointer from 'noto:backhand-index-pointing-up';
import {
  BoxCollider,
  ClipPlayer,
  clip,
  Label,
  label,
  type NodeData,
  node,
  type Picture,
  picture,
  prefab,
  type Sprite,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import {
  box,
  circle,
  cloud,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  panel,
  row,
  scattered,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';
import { level } from '../level';
import { GiraffeNeck, Neck, NeckRoot, PIECE, SwallowItem } from './giraffe';

const [COAT, PATCH] = ['#f6c65b', '#c9803a'];
const WIDTH = 70;

const patches = (count: number): string =>
  row(count, (i) => shape(`M${10 + (i % 2) * 26} ${8 + i * PIECE}l22 -2l6 16l-14 12l-16 -8z`, PATCH));
/**
 * Two units taller than the 45 by which pieces in a column stand apart, so neighbours overlap and
 * no gap shows.
 */
const piece = drawn(
  'neckPiece',
  WIDTH,
  PIECE + 2,
  box(0, 0, WIDTH, PIECE + 2, shade(COAT), 8),
  box(4, 0, WIDTH - 12, PIECE + 2, COAT, 8),
  patches(1),
);
const ear = oval(26, 66, 26, 14, COAT) + oval(28, 67, 15, 7, colours.pink);
const horn = line('M74 40L68 8', PATCH, 11) + circle(67, 9, 10, shade(PATCH));
const headPicture = drawn(
  'head',
  200,
  180,
  ear,
  mirrored(100, ear),
  horn,
  mirrored(100, horn),
  oval(100, 92, 58, 64, COAT),
  oval(100, 132, 50, 36, tint(COAT, 0.5)),
  circle(78, 82, 11, colours.ink),
  circle(122, 82, 11, colours.ink),
  circle(82, 78, 4, colours.white),
  circle(126, 78, 4, colours.white),
  circle(86, 122, 5, PATCH),
  circle(114, 122, 5, PATCH),
  line('M82 142Q100 156 118 142', PATCH, 6),
);
/**
 * Legs stand at 44, 98, 162 and 216: the extra 10 from the third on parts the front pair from the
 * hind pair. The trunk comes after them and covers their upper ends.
 */
const bodyPicture = drawn(
  'body',
  290,
  230,
  shadow(145, 218, 120),
  row(4, (i) => box(44 + i * 54 + (i > 1 ? 10 : 0), 110, 28, 108, i % 2 ? shade(COAT) : COAT, 10)),
  row(4, (i) => box(44 + i * 54 + (i > 1 ? 10 : 0), 200, 28, 18, PATCH, 6)),
  line('M262 70Q286 90 276 128', PATCH, 9),
  box(28, 30, 240, 110, shade(COAT), 54),
  box(28, 24, 240, 108, COAT, 54),
  ...[
    [70, 54],
    [120, 86],
    [160, 48],
    [206, 84],
    [230, 50],
  ].map(([x, y]) => shape(`M${x - 16} ${y}l14 -14l20 4l4 18l-18 12z`, PATCH)),
);
/** Keeps the metres readable in front of sun and moon. */
const plate = panel(156, 76, colours.paper, 26);
/**
 * Wider than the neck, 92 against 70, so a swallowed piece bulges out by 11 on each side.
 */
const lump = drawn('lump', 96, 40, oval(48, 20, 46, 18, tint(COAT, 0.25)));

/**
 * The collider is 29 high in a spacing of 45, which leaves 16 between neighbours: each piece of a
 * column is caught by itself.
 */
const neckPrefab = prefab(
  picture('neckPiece', piece, {
    with: [use(BoxCollider, { size: { width: WIDTH - 10, height: PIECE - 16 } }), use(Neck)],
  }),
);
const neckPrefabRoot = prefab(node('neckRoot', { with: [use(NeckRoot)] }));
/**
 * Without its collider a lump would never meet the belly, and would slide on instead of returning
 * to its pool.
 */
const swallowPrefab = prefab(
  picture('swallowItem', lump, {
    with: [use(BoxCollider, { size: { width: 90, height: 30 } }), use(SwallowItem)],
  }),
);
const gulp = clip('gulp', 0.18, {
  '.': { scaleX: { 0: 1, 0.06: 1.16, 0.18: 1 }, scaleY: { 0: 1, 0.06: 0.86, 0.18: 1 } },
});

/** From the top of a backdrop to where the tallest giraffe looks, and from one cloud to the next. */
const [TOP, HEIGHT, STEP] = [1000, 3200, 260];

/** The sky above a backdrop, with clouds or stars at which one sees how fast it goes up. */
const heights = (colour: string, passing: Picture): NodeData =>
  node('heights', {}, [
    picture('sky', panel(750, 10, colour, 0), { y: TOP - 1, height: HEIGHT, anchorY: 0 }),
    ...Array.from({ length: Math.floor(HEIGHT / STEP) }, (_, index) =>
      picture(`passing${index}`, passing, {
        x: (scattered(index) - 0.5) * 620,
        y: TOP + (index + 0.5) * STEP,
        scale: 0.7 + 0.5 * scattered(index, 2),
      }),
    ),
  ]);

interface Savannah {
  words: LevelWords;
  /**
   * Needs a list in `dropLists`, which the rules read as soon as they load.
   */
  levelID: number;
  ground: NodeData<Sprite>;
  /** The colour of the ground's sky at its top, and what floats there. */
  sky?: string;
  passing?: Picture;
}

/** A giraffe with a very short neck, under a sky full of spare parts. */
export function giraffeLevel({ words, levelID, ground, sky = colours.sky, passing = cloud() }: Savannah) {
  // Holds twelve passing pictures, 3200 / 260 rounded down, from 1130 up to 3990. It sinks
  // together with the ground.
  const above = heights(sky, passing);
  const swallowRoot = node('swallowRoot', { y: -30, zIndex: -1 });
  // The origin lies 0.28 * 180 = 50 above the chin, so the head overlaps the neck's top by that
  // much. The mouth is 104 wide and a piece's collider 60: a piece is caught while their middles
  // are less than 82 apart.
  const head = picture('head', headPicture, { anchorY: 0.28, with: [use(ClipPlayer, { clips: [gulp] })] }, [
    node('mouth', { y: 70, with: [use(BoxCollider, { tag: 1, size: { width: 104, height: 40 } })] }),
    swallowRoot,
  ]);
  // Anchored at its foot, so it grows upwards, and tiled, so the pattern repeats instead of
  // stretching. The rules set its height to 100 + 45 for each piece: 235 after three, with the
  // head at 60 + 235 = 295.
  const neck = picture('neck', piece, {
    y: 60,
    width: WIDTH,
    height: 100,
    anchorY: 0,
    sprite: { kind: 'tiled' },
  });
  const belly = node('belly', {
    y: 40,
    with: [use(BoxCollider, { tag: 2, size: { width: 90, height: 60 } })],
  });
  // The rules flip this node when the giraffe turns. The picture then swings from 62 to -62, while
  // the belly at x = 0 stays under the neck.
  const body = node('body', {}, [picture('look', bodyPicture, { x: 62 }), belly]);
  const giraffe = node('giraffe', { y: -450 }, [body, neck, head]);
  // Column 5 falls in the middle: 5 * 45 - 225 = 0.
  const dropNeckRoot = node('drops', { x: -225, y: -60 });
  // Stands outside the giraffe, so it stays put when that sinks. A caught piece is gone before it
  // gets here; one that arrives is lost.
  const lost = node('lost', {
    y: -470,
    with: [use(BoxCollider, { tag: 3, size: { width: 900, height: 40 } })],
  });
  // Covers the screen, because the giraffe follows how far a finger moves and not where it is.
  const touch = node('touch', { width: 750, height: 1500 });
  const finger = picture('finger', pointer, { y: -535, width: 110, zIndex: 5 });
  const score = label('score', '', { width: 140, height: 70, size: 44, color: colours.ink });
  return level({
    words,
    scene: [
      ground,
      above,
      dropNeckRoot,
      giraffe,
      lost,
      touch,
      finger,
      picture('plate', plate, { x: 285, y: 285 }, [score]),
    ],
    // Below the head, wherever the giraffe has got to: its face has to be seen.
    mark: { x: 200, y: -300 },
    rules: [
      GiraffeNeck,
      {
        touch,
        giraffe,
        body,
        neck,
        head,
        landscape: [ground, above],
        dropNeckRoot,
        neckPrefabRoot,
        neckPrefab,
        swallowRoot,
        swallowPrefab,
        swallowSpine: head.get(ClipPlayer),
        finger,
        score: score.get(Label),
        levelID,
      },
    ],
  });
}
