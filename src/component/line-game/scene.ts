import hand from 'noto:backhand-index-pointing-up';
import {
  type Clip,
  clip,
  Drawing,
  type Filled,
  Label,
  label,
  type NodeData,
  node,
  type Picture,
  PolygonCollider,
  type Properties,
  picture,
  playing,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  faded,
  line,
  placed,
  row,
  shade,
  shape,
  tint,
  wrongMark as wrongPicture,
} from '../../look';
import { hit } from '../../sound';
import { type LevelScene, level } from '../level';
import { DrawLineBody } from '../line-body';
import { Barrier } from './barrier';
import { bombEffect } from './burst';
import { DrawLine, type DrawLineRules } from './draw-line';
import type { LineGame } from './line-game';

interface Shared {
  words: LevelWords;
  /** The backdrop, and all that stands behind the lines. */
  scene: readonly NodeData[];
  /** What stands in front of them. */
  front?: readonly NodeData[];
  /** The colour of the pen. */
  ink?: string;
  /** Where the stopwatch hangs, and the pencil under it. */
  watch?: { x: number; y: number };
  /** Without a limit there is only the pencil. */
  isTimed?: boolean;
  /** Where the right mark stands when the middle has to be seen. */
  mark?: { x: number; y: number };
  /** The level's own moment, as in every level. */
  atTheWin?: Clip;
}

const stopwatch = drawn(
  'stopwatch',
  112,
  128,
  box(46, 2, 20, 22, colours.steel, 5),
  box(38, 0, 36, 12, colours.steel, 6),
  circle(56, 72, 54, shade(colours.go)),
  circle(56, 70, 54, colours.go),
  circle(56, 70, 43, colours.paper),
  row(4, (i) => line(`M${[56, 94, 56, 18][i]} ${[32, 70, 108, 70][i]}h.1`, '#d8c39a', 8)),
);

/** A pencil with its first stroke: here one draws. */
const pencilSign = (ink: string) =>
  drawn(
    `pencil${ink}`,
    150,
    110,
    line('M10 88Q24 60 38 84T66 86T92 84', ink, 11),
    at(
      94,
      80,
      shape('M0 0L4 -24L22 -12Z', '#f7d9a8') +
        shape('M0 0L1.5 -9L9 -5Z', ink) +
        shape('M4 -24L22 -12L52 -58L34 -70Z', colours.warm) +
        shape('M4 -24L12 -18L42 -64L34 -70Z', tint(colours.warm, 0.4)) +
        shape('M34 -70L52 -58L57 -65Q58 -74 48 -78Q40 -80 34 -70Z', colours.pink),
    ),
  );

const beat = clip(
  'beat',
  1,
  { '.': { scale: { 0: 1, 0.12: [1.18, 'quadOut'], 0.3: [1, 'quadIn'], 1: 1 } } },
  0,
);

/** What every such scene has: the layer of the lines, the pen and the stopwatch. */
function sceneOf({
  scene: [ground, ...things],
  front = [],
  ink = '#4a3b6b',
  watch = { x: 300, y: 262 },
  isTimed = true,
}: Shared) {
  const pen = node('drawPen', { with: [use(Drawing, { strokeColor: ink })] });
  const lineLayer = node('lineLayer');
  const time = label('lblTime', '5', {
    y: -6,
    size: 56,
    style: { plain: true },
    with: [playing(beat)],
  });
  const game = node('game', {}, [node('element', {}, things)]);
  return {
    scene: [
      ground,
      game,
      lineLayer,
      ...front,
      pen,
      ...(isTimed ? [picture('watch', stopwatch, { ...watch, width: 92 }, [time])] : []),
      picture('pencil', pencilSign(ink), { x: watch.x, y: watch.y - 92, width: 108 }),
    ],
    pencil: { drawPen: pen.get(Drawing), lineBodyLayer: lineLayer },
    lblTime: isTimed ? time.get(Label) : null,
  };
}

/** The scene of a game of drawn lines. Lines fall unless the rules say otherwise. */
export function lineLevel<C extends LineGame>(
  options: Shared & { rules: Filled<C, 'drawPen' | 'lineBodyLayer'> },
): LevelScene {
  const { words, mark, rules, atTheWin } = options;
  const { scene, pencil, lblTime } = sceneOf(options);
  const usual = {
    ...pencil,
    lblTime,
    bodyType: 'dynamic',
    bombEff: bombEffect,
    bombSound: hit,
  };
  return level({
    words,
    mark,
    scene,
    atTheWin,
    rules: [rules[0], { ...usual, ...rules[1] }] as unknown as Filled<C>,
  });
}

/** The same for rules that lie beside a level base and a `DrawLine`. */
export function drawLineLevel<C extends DrawLineRules>(
  options: Shared & {
    rules: Filled<C>;
    game?: Properties<DrawLine>;
    lines?: Omit<Properties<DrawLineBody>, 'drawPen' | 'lineBodyLayer'>;
    base?: Parameters<typeof level>[0]['base'];
  },
): LevelScene {
  const { words, mark, rules, game, lines, base, atTheWin } = options;
  const { scene, pencil, lblTime } = sceneOf(options);
  return level({
    words,
    mark,
    scene,
    rules,
    base,
    atTheWin,
    with: [
      use(DrawLineBody, { ...pencil, bodyType: 'dynamic', ...lines }),
      use(DrawLine, { lblTime, bombEff: bombEffect, bombSound: hit, ...game }),
    ],
  });
}

/** A barrier on which nothing can be drawn. */
export function noDrawing(name: string, place: { x: number; y: number; width: number; height: number }) {
  const { width, height } = place;
  const [x, y] = [width / 2, height / 2];
  const stripes = row(Math.ceil((width + height) / 44), (i) =>
    line(`M${i * 44} -10L${i * 44 - height - 20} ${height + 10}`, '#e8635c', 12),
  );
  const look = drawn(
    `no-drawing-${width}-${height}`,
    width,
    height,
    faded(
      width * height > 60_000 ? 0.14 : 0.28,
      `<svg width="${width}" height="${height}">${box(0, 0, width, height, '#ffffff', 18)}${stripes}</svg>`,
    ),
    `<rect x="4" y="4" width="${width - 8}" height="${height - 8}" rx="16" fill="none" stroke="#e8635c" stroke-width="6" stroke-dasharray="20 14"/>`,
  );
  const corners = [
    { x: -x, y: -y },
    { x, y: -y },
    { x, y },
    { x: -x, y },
  ];
  return picture(name, look, { ...place, with: [use(PolygonCollider, { points: corners }), use(Barrier)] });
}

/** A wrong mark that shows who had to suffer. */
export const wrongFor = (victim: Picture): Picture =>
  drawn(`wrong-${victim.name}`, 200, 200, placed(wrongPicture, 100, 100), placed(victim, 146, 146, 104));

/** A hand that draws a line over and over again. */
export function guideHand(...corners: readonly (readonly [x: number, y: number])[]): NodeData {
  const seconds = 1.4;
  const at = (axis: 0 | 1) =>
    Object.fromEntries(
      corners.map((corner, i) => [0.2 + (i * seconds) / (corners.length - 1), corner[axis]]),
    );
  const draw = clip(
    'draw',
    seconds + 0.6,
    {
      hand: {
        x: at(0),
        y: at(1),
        opacity: { 0: 0, 0.2: 255, [seconds + 0.3]: 255, [seconds + 0.5]: 0 },
      },
    },
    0,
  );
  return node('guide', { with: [playing(draw)] }, [
    picture('hand', hand, { width: 96, anchorX: 0.4, anchorY: 0.92 }),
  ]);
}
