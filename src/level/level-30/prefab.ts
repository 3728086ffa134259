/*
 * Paints a tea party, cuts four square pieces out of it and lays out the board on which they
 * belong. Garden and guests are flattened into one picture first, and JigsawPicture makes the
 * board, the holes and the movable windows from it. The whole picture also lies over the board,
 * unseen, for the ending. A hedgehog waits below as the onlooker, with a clip for its cheer.
 */
import bear from 'noto:bear';
import cake from 'noto:birthday-cake';
import fox from 'noto:fox';
import hedgehog from 'noto:hedgehog';
import owl from 'noto:owl';
import teapot from 'noto:teapot';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { JigsawPicture } from '../../component/peephole';
import { clip, Figure, node, picture, use } from '../../engine';
import { box, card, circle, colours, drawn, flattened, line, paper, row, shade, tint } from '../../look';
import { Level_30 } from './level';
import words from './words';

const SIDE = 124;
/**
 * Five by four squares of 124 make 620 by 496, so the picture divides into whole pieces.
 */
const [WIDTH, HEIGHT] = [5 * SIDE, 4 * SIDE];
const MIDDLE = { x: 0, y: 62 };

const garden = drawn(
  'garden',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#a9e0ff'),
  box(0, 250, WIDTH, HEIGHT - 250, colours.grass),
  line(`M0 44Q155 100 310 44T${WIDTH} 44`, colours.white, 5),
  row(
    8,
    (i) =>
      `<path d="M${24 + i * 78} ${i % 4 < 2 ? 62 : 52}l22 44l22 -44z" fill="${[colours.red, colours.yellow, colours.fresh, colours.purple][i % 4]}"/>`,
  ),
  box(30, 346, WIDTH - 60, 170, colours.white, 20),
  box(30, 346, WIDTH - 60, 34, tint(colours.pink, 0.4), 14),
  row(12, (i) => circle(60 + i * 46, 430 + (i % 2) * 36, 9, tint(colours.pink, 0.5))),
);
/**
 * Placed from the middle of the picture, unlike the shapes in the garden, which count from its
 * upper left corner.
 */
const guests = [
  picture('bear', bear, { x: -190, y: -8, width: 190 }),
  picture('owl', owl, { x: 4, y: -2, width: 170 }),
  picture('fox', fox, { x: 196, y: -8, width: 180 }),
  picture('cake', cake, { x: -60, y: -106, width: 130 }),
  picture('teapot', teapot, { x: 110, y: -112, width: 120 }),
];
const party = flattened('party', WIDTH, HEIGHT, picture('garden', garden), ...guests);

/**
 * Columns and rows count from 0, so with five columns and four rows the highest are 4 and 3.
 */
const MISSING = [
  { column: 0, row: 1 },
  { column: 2, row: 1 },
  { column: 3, row: 2 },
  { column: 4, row: 1 },
];
const jigsaw = new JigsawPicture(party, SIDE);
const start = { x: 80, y: -440 };
/**
 * All pieces start from the same point. The homes are taken out here because they only serve to
 * place the hole nodes; the rest goes to the rule as it is.
 */
const { homes, ...windows } = jigsaw.windows(
  MISSING,
  MIDDLE,
  MISSING.map(() => start),
);
/**
 * Has the board's position, so that nothing seems to shift when it appears. It starts at opacity 0
 * and is handed to the rule.
 */
const endNode = picture('ending', party, { ...MIDDLE, opacity: 0 });

/**
 * Used for the hops and for the guest's own place, so that the cheer starts from where it sits.
 */
const WAITING = -440;
const cheers = clip('cheer', 0.6, { '.': { y: hops(WAITING, 30) } });
const guest = picture('guest', hedgehog, {
  x: -220,
  y: WAITING,
  width: 190,
  with: [use(Figure, { clips: [cheers] })],
});

/**
 * The tray is 666 by 542, which leaves a rim of 23 round the picture before it is moved by 4. The
 * answer finds the holes by the names given here.
 */
export default level({
  words,
  scene: [
    paper({ colour: '#f5c98f', pattern: 'squares' }),
    picture('tray', card(666, 542, shade(colours.wood), 26), { ...MIDDLE, y: MIDDLE.y - 4 }),
    picture('board', jigsaw.board(MISSING), MIDDLE),
    ...homes.map((home, index) => node(`hole${index}`, { ...home, width: SIDE, height: SIDE })),
    ...windows.thingReplaceNode,
    endNode,
    guest,
    ...windows.maskNode,
  ],
  mark: { x: 210, y: -430 },
  rules: [Level_30, { endNode, onlooker: guest.get(Figure), ...windows }],
});
