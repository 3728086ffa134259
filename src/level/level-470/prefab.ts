/*
 * Builds the scene of a jigsaw whose pieces a cat pushes out. Two pictures are cut with the same
 * side length: one gives the board and its holes, the other the picture for the end. The windows
 * call makes the nodes for the loose pieces, and these go both into the scene and into Level_11,
 * which runs the play.
 */
import catPicture from 'noto:cat';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { JigsawPicture, Level_11 } from '../../component/peephole';
import { clip, Figure, node, picture, use } from '../../engine';
import { card, paper } from '../../look';
import { afternoon, caught, SIDE } from './office';
import words from './words';

const MIDDLE = { x: 0, y: 62 };
/** His head, his tie and his computer, in the order in which the cat takes them. */
const MISSING = [
  { column: 1, row: 1 },
  { column: 1, row: 2 },
  { column: 3, row: 2 },
];
const jigsaw = new JigsawPicture(afternoon, SIDE);
const after = new JigsawPicture(caught, SIDE);

/**
 * Cells and starting places go by index: the second cell, column 1 and row 2, gets x -90, y -440.
 * The homes are split off for the grounds, so that spreading windows into the rules passes on just
 * the rest.
 */
const { homes, ...windows } = jigsaw.windows(MISSING, MIDDLE, [
  { x: -30, y: -420 },
  { x: -90, y: -440 },
  { x: -10, y: -450 },
]);
/**
 * Name, cell and home share an index, so the three lists have to stay equally long and in the same
 * order. At first only the hole at index 0 is active, which matches the board, made with
 * MISSING[0] alone.
 */
const grounds = ['headBg', 'bodyBg', 'computeBg'].map((name, index) =>
  picture(name, jigsaw.hole(MISSING[index]), { ...homes[index], active: index === 0 }),
);
/**
 * It lies exactly where the board lies and has the same cell left out, so one can stand in for the
 * other without a jump.
 */
const endNode = picture('caught', after.board([MISSING[0]]), { ...MIDDLE, opacity: 0 });

/**
 * Both the cat's resting height and its hops use this value; moving the cat in one place only
 * would make it jump at the cheer.
 */
const CAT = -430;
/** Innocent, from its ears to the tip of its tail. */
const waits = clip(
  'waits',
  3,
  { '.': { scaleY: { 0: 1, 1.5: [1.02, 'sineInOut'], 3: [1, 'sineInOut'] } } },
  0,
);
const cat = picture('cat', catPicture, {
  x: 216,
  y: CAT,
  width: 240,
  with: [use(Figure, { clips: [waits, clip('cheer', 0.6, { '.': { y: hops(CAT, 20) } })] })],
});

export default level({
  words,
  scene: [
    paper({ colour: '#9cc9a4', pattern: 'squares' }),
    node('jigsaw', {}, [
      picture('tray', card(666, 542, '#c58a55', 26), { ...MIDDLE, y: MIDDLE.y - 4 }),
      picture('board', jigsaw.board([MISSING[0]]), MIDDLE),
      endNode,
      ...windows.thingReplaceNode,
    ]),
    ...grounds,
    cat,
    ...windows.maskNode,
  ],
  mark: { x: -210, y: -400 },
  rules: [Level_11, { levelID: -470, endNode, onlooker: cat.get(Figure), ...windows }],
});
