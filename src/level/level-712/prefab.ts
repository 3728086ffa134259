/*
 * Lays out sixty animals in six columns and ten rows, over a grid of cells that Level_712 marks
 * when tapped. Marks and animals are separate layers that share only their measures.
 */
import { level } from '../../component/level';
import { clip, Layout, node, picture, use } from '../../engine';
import { box, colours, drawn, paper } from '../../look';
import { animals } from './animals';
import { Level_712 } from './level';
import words from './words';

const COLUMNS = 6;
const [ACROSS, UP] = [120, 89];
/** The middle of the first cell. */
const FIRST = { x: -((COLUMNS - 1) / 2) * ACROSS, y: 262 };

const mark = drawn(
  'mark',
  ACROSS,
  UP,
  box(6, 1, ACROSS - 12, UP - 2, colours.go, 22),
  box(13, 8, ACROSS - 26, UP - 16, '#fff3c4', 16),
);
const itemNode = picture('cell', mark, { active: false });
/**
 * Its middle is that of the ten rows: 262 - 4.5 * 89 = -138.5.
 */
const itemLayout = node('cells', {
  y: FIRST.y - 4.5 * UP,
  width: COLUMNS * ACROSS,
  height: 10 * UP,
  with: [use(Layout, { kind: 'grid' })],
});
/**
 * Index 29 gives column 5, row 4: x 300, y -94.
 */
const herd = animals.map((animal, index) =>
  picture(`animal${index}`, animal, {
    x: FIRST.x + (index % COLUMNS) * ACROSS,
    y: FIRST.y - Math.floor(index / COLUMNS) * UP,
    width: 74,
  }),
);

const hop = { scale: { 0: 1, 0.2: [1.3, 'quadOut'], 0.4: 1 } } as const;
/**
 * The paths name the twins by index, so they must agree with TWINS and the order of the animals.
 */
const found = clip('found', 0.5, { 'herd/animal1': hop, 'herd/animal29': hop });

export default level({
  words,
  scene: [paper({ colour: '#cbe8a8' }), itemNode, itemLayout, node('herd', {}, herd)],
  mark: { x: 60, y: -250 },
  rules: [Level_712, { itemLayout, itemNode }],
  atTheWin: found,
});
