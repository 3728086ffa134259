import pointer from 'noto:backhand-index-pointing-up-light-skin-tone';
import {
  BoxCollider,
  clip,
  Figure,
  mask,
  type NodeData,
  node,
  Particles,
  type Picture,
  type Point,
  PolygonCollider,
  picture,
  prefab,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, circle, colours, drawn, paper, shade, shape, tint } from '../../look';
import { star } from '../../sound';
import { level } from '../level';
import { DropPaintGame } from './game';
import { DropPaintLevel, GuidedDropPaint } from './level';
import { DropPaintMask } from './mask';
import { DropPaintNeedle } from './needle';
import { border, type Outline } from './outlines';

const [WIDTH, HEIGHT] = [620, 560];
const MIDDLE = { x: 0, y: 8 };
/** The dropper waits below the painting, at a fixed place of the game's node. */
const GAME = { x: 0, y: -310 };
const LIFT = MIDDLE.y - GAME.y;
/** The taps that count: from the painting's top to the dropper's foot. */
const AREA = { width: 750, height: 910, anchorY: 280 / 910 };
/** A drop as large as this covers the painting from anywhere. */
const FLOOD = 1800;
const EMPTY = '#f3ece0';

/** One colour's place in the painting. What lies further to the front hides what is behind it. */
interface Region {
  outlines: readonly Outline[];
  /** A spot where it can be touched. */
  at: Point;
  layer?: number;
}

const drop = drawn('drop', 100, 100, circle(50, 50, 50, '#ffffff'));
/** Seconds for a colour to flow in or out: taps meanwhile are lost. */
const FLOW = 0.2;
const flow = [
  clip('a', FLOW, { '.': { scale: { 0: 0, [FLOW]: [1, 'quadIn'] } } }),
  clip('b', FLOW, { '.': { scale: { 0: 1, [FLOW]: [0, 'quadOut'] } } }),
];

const svgPath = (outline: Outline) =>
  `M${outline.map(({ x, y }) => `${x + WIDTH / 2} ${HEIGHT / 2 - y}`).join('L')}Z`;

const edge = (outlines: readonly Outline[]): Picture =>
  drawn(
    'edge',
    WIDTH,
    HEIGHT,
    `<path d="${border(outlines)}" transform="translate(${WIDTH / 2} ${HEIGHT / 2}) scale(1 -1)" fill="none" stroke="#3b2a20" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" opacity=".75"/>`,
  );

const canvas = drawn(
  'canvas',
  WIDTH + 60,
  HEIGHT + 60,
  box(0, 10, WIDTH + 60, HEIGHT + 50, shade(colours.wood), 18),
  box(0, 0, WIDTH + 60, HEIGHT + 50, colours.wood, 18),
  box(24, 24, WIDTH + 12, HEIGHT + 12, EMPTY, 6),
);

/** Its glass is as long as three colours. */
const tube = drawn(
  'tube',
  90,
  294,
  shape('M45 294L34 246H56Z', colours.grey),
  box(20, 104, 50, 146, 'rgba(255,255,255,.55)', 14),
  box(28, 112, 8, 124, 'rgba(255,255,255,.8)', 4),
  box(12, 90, 66, 22, shade(colours.red), 10),
  shape('M20 92Q2 40 45 6Q88 40 70 92Z', colours.red),
  shape('M30 80Q22 44 44 24Q36 56 40 80Z', tint(colours.red, 0.45)),
);
const block = picture('block', drawn('block', 40, 40, box(0, 0, 40, 40, '#ffffff', 9)), {
  y: 75,
  active: false,
});
const needleBar = picture('needleBar', tube, {
  anchorY: 0,
  with: [
    use(Figure, {
      clips: [
        clip('b', 0.2, { '.': { scaleY: { 0: 0.96, 0.2: 1 } } }),
        clip('a', 0.2, { '.': { scaleY: { 0: 1, 0.2: 0.96 } } }),
      ],
    }),
  ],
});
const needlePrefab = prefab(
  node(
    'needle',
    {
      zIndex: 50,
      with: [
        // Only the tip touches the painting.
        use(BoxCollider, { size: { width: 4, height: 4 } }),
        use(DropPaintNeedle, { block, needleDragon: needleBar.get(Figure) }),
      ],
    },
    // The colours lie over the glass, so that all look as they do in the painting.
    [needleBar, node('paints', {}, [block])],
  ),
);
const pFinishEff = prefab(
  node('sparkle', { zIndex: 60 }, [
    node('specks', {
      with: [
        use(Particles, {
          count: 3,
          size: [8, 18],
          speed: [40, 160],
          startColor: '#fff3a8',
          endColor: '#ffffff',
        }),
      ],
    }),
  ]),
);

interface Painting {
  words: LevelWords;
  fill: readonly number[];
  colours: readonly string[];
  regions: readonly Region[];
  /** What no drop changes: eyes, windows, stripes; drawn on the whole canvas. */
  details: readonly string[];
  ground?: string;
  isGuided?: boolean;
  rules?: typeof DropPaintLevel;
}

/** The regions from the front to the rear: the dropper's tip takes the first one that it touches. */
const frontFirst = (regions: readonly Region[]): number[] =>
  regions
    .map(({ layer = 0 }, index) => ({ layer, index }))
    .sort((a, b) => b.layer - a.layer || b.index - a.index)
    .map(({ index }) => index);

/** A region shows the colour that has flowed into it, and nothing beyond its outlines. */
const regionMask = ({ outlines }: Region, index: number, water: NodeData): NodeData =>
  node(
    `mask${index}`,
    {
      width: 0,
      height: 0,
      with: [
        mask({ kind: 'drawn' }),
        use(DropPaintMask),
        ...outlines.map((points) => use(PolygonCollider, { points, tag: index })),
      ],
    },
    [picture(`bg${index}`, drawn('empty', WIDTH, HEIGHT, box(0, 0, WIDTH, HEIGHT, EMPTY))), water],
  );

/** A small picture of how the painting has to look, pinned beside it. */
function modelOf({ regions, colours: paints, details }: Painting): NodeData {
  // Each outline by itself: where two of them overlap, one path would leave a hole.
  const areas = frontFirst(regions)
    .reverse()
    .flatMap((index) => regions[index].outlines.map((outline) => shape(svgPath(outline), paints[index])));
  const small = drawn('model', WIDTH, HEIGHT, box(0, 0, WIDTH, HEIGHT, '#ffffff'), ...areas, ...details);
  const slip = drawn('pin', 174, 160, box(0, 0, 174, 160, colours.white, 10));
  return picture('pin', slip, { x: 232, y: -456, angle: 4, scale: 1.25 }, [
    picture('model', small, { width: 150 }),
  ]);
}

/** A painting whose colours have to be brought home. */
export function dropPainting(painting: Painting) {
  const {
    words,
    fill,
    colours: paints,
    regions,
    details,
    ground,
    isGuided,
    rules = DropPaintLevel,
  } = painting;
  const waters = regions.map((_, index) =>
    picture(`water${index}`, drop, { width: FLOOD, with: [use(Figure, { clips: flow })] }),
  );
  const frames = regions.map(({ outlines }, index) => picture(`frame${index}`, edge(outlines)));
  const layers = frontFirst(regions).map((index, place) =>
    node(`region${index}`, { zIndex: -place }, [
      regionMask(regions[index], index, waters[index]),
      frames[index],
    ]),
  );
  const spots = regions.map(({ at }, index) => node(`spot${index}`, { x: at.x, y: at.y + LIFT }));
  const game = node(
    'game',
    {
      ...GAME,
      ...AREA,
      with: [
        use(DropPaintGame, {
          needlePrefab,
          pFinishEff,
          waters: waters.map((water) => water.get(Figure)),
          frames,
        }),
      ],
    },
    [
      node('painting', { y: LIFT, width: WIDTH, height: HEIGHT, with: [mask()] }, [
        ...layers,
        picture('details', drawn('details', WIDTH, HEIGHT, ...details), { zIndex: 1 }),
      ]),
      ...spots,
    ],
  );
  const hand = picture('hand', pointer, { width: 110, anchorY: 1, zIndex: 70, active: false });
  const shared = { fill, colours: paints, dropPaintGame: game.get(DropPaintGame), starSound: star };
  const scene = [
    paper({ colour: ground ?? '#e9dfc9', pattern: 'dots' }),
    picture('canvas', canvas, MIDDLE),
    modelOf(painting),
    game,
  ];
  if (!isGuided) return level({ words, scene, rules: [rules, shared], mark: { x: -40, y: -456 } });
  const guidepoints = regions.map(({ at }, index) =>
    node(`guide${index}`, { x: at.x + MIDDLE.x, y: at.y + MIDDLE.y }),
  );
  return level({
    words,
    scene: [...scene, ...guidepoints, hand],
    mark: { x: -40, y: -456 },
    rules: [GuidedDropPaint, { ...shared, hand, guidepoints }],
  });
}
