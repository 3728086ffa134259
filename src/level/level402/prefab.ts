/*
 * Lays out nine turnable pipes between a tap and a wilted flower and hands them to Level402. The
 * rules rely on how the tiles are built here: on their order, on their names, and on the pipe
 * being the first child of each.
 */
import rose from 'noto:rose';
import wilted from 'noto:wilted-flower';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { Layout, node, picture, Sprite, use } from '../../engine';
import { box, colours, drawn, line, meadow, panel, pipe, placed, shade, shape, slot, tap } from '../../look';
import { Level402 } from './level';
import words from './words';

const TILE = 168;

/** Unturned, a straight pipe stands upright and a bend leads from the right down. */
const turned = (kind: 'straight' | 'corner', isWet: boolean) =>
  drawn(
    `pipe-${kind}`,
    TILE,
    TILE,
    placed(pipe(kind, isWet, TILE), TILE / 2, TILE / 2, TILE, kind === 'straight' ? 90 : -90),
  );

/**
 * Dry first, wet second: the rules take index 1 for a pipe that the water has reached.
 */
const bends = [turned('corner', false), turned('corner', true)];
const straights = [turned('straight', false), turned('straight', true)];

/** How the pipes lie at first: kind, and clockwise turn. */
const START = [
  ['bend', 90],
  ['straight', 0],
  ['bend', 270],
  ['bend', 180],
  ['straight', 0],
  ['bend', 0],
  ['bend', 90],
  ['straight', 90],
  ['straight', 0],
] as const;

/**
 * START counts clockwise, while angle counts the other way, hence the minus. The first bend lies
 * at 90 and belongs at 270, so it takes two touches. The eighth tile already lies right at 90, yet
 * starts dry like the others, because the water has not come that far.
 */
const tiles = START.map(([kind, turn]) =>
  picture(kind, slot(TILE, TILE, '#d7ecf7', 18), {}, [
    picture('pipe', (kind === 'bend' ? bends : straights)[0], { angle: -turn }),
  ]),
);
/**
 * Three tiles and the two gaps between them: 504 + 12 = 516. The 6 has to match the spacing of the
 * grid.
 */
const side = 3 * TILE + 2 * 6;
const grid = node(
  'grid',
  { width: side, height: side, with: [use(Layout, { kind: 'grid', spacingX: 6, spacingY: 6 })] },
  tiles,
);

/** Where the water has to come out, and whom it is for. */
const BOARD = { x: -70, y: -150 };
/**
 * Its place follows from the board: 174 is one tile and one gap, which leads from the middle row
 * to the last, where the water leaves on the right.
 */
const spout = drawn(
  'spout',
  96,
  110,
  box(0, 18, 40, 40, shade(colours.cool)) + line('M24 38H52Q74 38 74 60V76', shade(colours.cool), 40),
  box(0, 18, 40, 32, colours.cool) + line('M24 34H52Q74 34 74 56V72', colours.cool, 32),
  box(50, 72, 46, 20, shade(colours.cool), 7),
);
/**
 * Anchored at its foot, so it stands on the soil and rocks about its stem's lower end.
 */
const flower = picture('flower', wilted, { x: 296, y: -520, anchorY: 0, width: 150 });
const soil = drawn('soil', 150, 44, shape('M0 40Q18 4 75 4T150 40Q75 48 0 40Z', colours.brown));

/**
 * The soil comes after the flower to cover the end of the stem.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: -250 }),
    picture('ground', panel(side + 40, side + 40, colours.white, 30), BOARD),
    picture('tap', tap(colours.cool), { x: -292, y: 205, with: [use(StaysPut)] }),
    picture('spout', spout, { x: BOARD.x + side / 2 + 66, y: BOARD.y - 174 - 16 }),
    node('board', BOARD, [grid]),
    flower,
    picture('soil', soil, { x: 296, y: -518 }),
  ],
  mark: { x: -55, y: -515 },
  rules: [
    Level402,
    {
      layouNode: grid,
      bendSpriteFrame: bends,
      straightSpriteFrame: straights,
      flower: flower.get(Sprite),
      freshFlower: rose,
    },
  ],
});
