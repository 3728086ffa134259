/*
 * Lays out a jigsaw of a mouse among cheese, with a cat looking on. The portrait is flattened into
 * one picture first, so that it can be cut into squares of one side length. The cutting then
 * supplies the board with its holes, the homes of the missing cells and the nodes of the loose
 * pieces. Level_11 receives those nodes together with the cat's Figure and the picture for the
 * end.
 */
import catPicture from 'noto:cat';
import cheese from 'noto:cheese-wedge';
import mouse from 'noto:mouse-face';
import { level } from '../../component/level';
import { JigsawPicture, Level_11 } from '../../component/peephole';
import { clip, Figure, node, picture, playing, use } from '../../engine';
import { box, card, circle, colours, drawn, flattened, oval, room, row } from '../../look';
import words from './words';

const SIDE = 124;
/**
 * Five columns by four rows, 620 by 496. The cells in MISSING count from 0, so columns run to 4
 * and rows to 3.
 */
const [WIDTH, HEIGHT] = [5 * SIDE, 4 * SIDE];
const MIDDLE = { x: 0, y: 62 };

/**
 * Eight dots to a row, with every second row shifted by half a step: dot 9 is the second of the
 * second row and lands at x 40 + 78 + 39 = 157, y 34 + 84 = 118. The table is painted last and
 * covers the lower half of the bottom row.
 */
const wallpaper = drawn(
  'wallpaper',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#8ad2cf'),
  row(40, (i) =>
    circle(40 + (i % 8) * 78 + (i % 16 > 7 ? 39 : 0), 34 + Math.floor(i / 8) * 84, 12, '#a3dedb'),
  ),
  box(0, 372, WIDTH, 130, '#e9c48f') +
    oval(310, 420, 250, 46, '#fff6e4') +
    oval(310, 414, 196, 30, '#f3e2c2'),
);
/** A still life with a mouse. */
const portrait = flattened(
  'portrait',
  WIDTH,
  HEIGHT,
  picture('wallpaper', wallpaper),
  picture('mouse', mouse, { y: 88, width: 340 }),
  picture('cheese0', cheese, { x: -176, y: -140, width: 170 }),
  picture('cheese1', cheese, { x: 170, y: -146, width: 170, scaleX: -1 }),
);

/** What the cat would like to know first: the nose, an ear, the cheese. */
const MISSING = [
  { column: 2, row: 1 },
  { column: 3, row: 0 },
  { column: 1, row: 3 },
];
const HOLE = '#5d4a63';
const jigsaw = new JigsawPicture(portrait, SIDE);
const start = { x: 70, y: -440 };
/**
 * All three pieces are given the same starting place, so their shape has to tell them apart and
 * not where they lie.
 */
const { homes, ...windows } = jigsaw.windows(MISSING, MIDDLE, [start, start, start]);

/** It shimmers until the first piece lies. */
const shimmers = clip('shimmers', 1.2, { '.': { opacity: { 0: 0, 0.6: 150, 1.2: 0 } } }, 0);
/**
 * The first hole gets a picture of its own in a brighter colour, laid over the dark one that the
 * board already has there.
 */
const headBg = picture('headBg', jigsaw.hole(MISSING[0], '#ffd25e'), {
  ...homes[0],
  with: [playing(shimmers)],
});

const CAT = { x: -226, y: -440 };
const waits = clip(
  'waits',
  1.6,
  { '.': { angle: { 0: 0, 0.8: [3, 'sineInOut'], 1.6: [0, 'sineInOut'] } } },
  0,
);
/**
 * The clip must be called cheer, whatever the constant is called, as the name is what a Figure's
 * clips are told apart by. The cat rises from y -440 to -20 and fades only in the second half of
 * the 0.4 seconds.
 */
const leaps = clip('cheer', 0.4, {
  '.': { y: { 0: CAT.y, 0.4: [CAT.y + 420, 'quadOut'] }, opacity: { 0: 255, 0.2: 255, 0.4: 0 } },
});
const cat = picture('cat', catPicture, {
  ...CAT,
  width: 220,
  scaleX: -1,
  with: [use(Figure, { clips: [waits, leaps] })],
});
/**
 * The same cat, larger and up on the jigsaw. It starts unseen, since the other one has to leap
 * away first.
 */
const endNode = picture('landed', catPicture, { x: -196, y: 96, width: 330, scaleX: -1, opacity: 0 });

/**
 * The nodes hole0 to hole2 have no picture; they give each home a name and the size of a cell, and
 * the answer aims at them.
 */
export default level({
  words,
  scene: [
    room({
      horizon: 250,
      wall: '#f3b8a6',
      floor: '#a9665c',
      pattern: 'panels',
      window: 'none',
      rug: colours.plum,
    }),
    node('jigsaw', {}, [
      picture('tray', card(666, 542, '#f6e3c5', 26), { ...MIDDLE, y: MIDDLE.y - 4 }),
      picture('board', jigsaw.board(MISSING, HOLE), MIDDLE),
      endNode,
      ...windows.thingReplaceNode,
    ]),
    ...homes.map((home, index) => node(`hole${index}`, { ...home, width: SIDE, height: SIDE })),
    node('game', {}, [headBg]),
    cat,
    ...windows.maskNode,
  ],
  mark: { x: 210, y: -420 },
  rules: [Level_11, { levelID: -472, endNode, onlooker: cat.get(Figure), ...windows }],
});
