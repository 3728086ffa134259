/*
 * Builds the scene of an unfinished painting beside a window and hands its nodes to `Level_16`.
 * One table of six pieces is mapped twice: to the pictures that lie about, and to nodes without a
 * picture that mark where each belongs on the canvas. The two lists run in the same order, so a
 * piece and its outline share an index, and the numbered names carry that pairing into the rules.
 */
import glad from 'noto:star-struck';
import pensive from 'noto:thinking-face';
import { cheering } from '../../component/cheer';
import { level } from '../../component/level';
import { clip, Figure, label, type NodeData, node, picture, use } from '../../engine';
import { colours, girl, room } from '../../look';
import { pour } from '../../sound';
import { Level_16 } from './level';
import { canvas, day, easel, juice, night, type PieceName, PLACES, pieces, windowFrame } from './pictures';
import words from './words';

/**
 * The middle of the canvas, with y up; `onCanvas` steps back by half the canvas from here to reach
 * its corner.
 */
const CANVAS = { x: -116, y: 78 };
const WINDOW = { x: 253, y: 196 };
const PANE = 182;

/** From the canvas's upper left corner into the scene. */
const onCanvas = ({ x, y }: { x: number; y: number }) => ({
  x: CANVAS.x - canvas.width / 2 + x,
  y: CANVAS.y + canvas.height / 2 - y,
});

// ---- Six pieces, and where each lies when play begins ----------------------------------------------------

const LYING: readonly (readonly [name: PieceName, x: number, y: number])[] = [
  ['crate', -256, -440],
  ['tap', 152, -500],
  ['straw', -112, -470],
  ['glass', 12, -424],
  ['cookie', 286, -424],
  ['orange', WINDOW.x, WINDOW.y + 16],
];

/** A drop may be off by this much in each direction, or by half a small piece. */
const PLAY = 60;

/**
 * A piece already lies there at the width it has in `PLACES`, so its size need not change on the
 * canvas.
 */
const nodes = LYING.map(([name, x, y]) => picture(name, pieces[name], { x, y, width: PLACES[name].width }));
const outlines = LYING.map(([name], index) => {
  const { width = 0, height = 0 } = nodes[index].values;
  const place = onCanvas(PLACES[name]);
  // The orange only has to touch its outline.
  const rest = (side: number) => (name === 'orange' ? side : Math.max(0, side - 2 * PLAY));
  // A side of 200 shrinks to 80, which leaves 60 to spare at either end. A side of 100 would come
  // out at -20 and is held at 0, which leaves 50.
  return node(`${name}Outline`, { ...place, width: rest(width), height: rest(height) });
});
/**
 * The numbers follow the rows of `LYING`: 1 is the crate, 6 the orange. Reordering the table would
 * change what the scene and the rules get under these names.
 */
const [node1, node2, node3, node4, node5, node6] = nodes;
const [node1Action, node2Action, node3Action, node4Action, node5Action, node6Action] = outlines;

// ---- The studio ------------------------------------------------------------------------------------------

const sunset = clip('dusk', 0.8, { night: { opacity: { 0: 0, 0.8: 255 } } });
/**
 * Night lies over day, fully transparent. The `dusk` clip reaches it by the name `night` and
 * raises it to 255 in 0.8, so the child and the clip's key must keep the same name.
 */
const outside = picture(
  'outside',
  day,
  { ...WINDOW, width: PANE, with: [use(Figure, { clips: [clip('day', 1), sunset] })] },
  [picture('night', night, { width: PANE, opacity: 0 })],
);

const painter = girl(
  'painter',
  { face: pensive, hat: 'beret', hatColour: colours.purple, shirt: colours.mint, arms: 'hips' },
  { x: 256, y: -134, scale: 0.84, with: [cheering(-134, glad)] },
);

/**
 * With `anchorY` 1 it hangs from its upper edge, so that edge is what stays at this point of the
 * canvas.
 */
const water = picture('juice', juice, { ...onCanvas({ x: 278, y: 254 }), anchorY: 1, active: false });
const titleLabel = label('title', words.title.zh, {
  ...onCanvas({ x: 392, y: 108 }),
  width: 176,
  height: 150,
  size: 42,
  color: '#d9691e',
  opacity: 0,
});

/**
 * Later entries are drawn over earlier ones. The orange comes after the view but before the window
 * frame, so it seems to be outside; the juice comes after the straw and before the glass, so it is
 * seen inside the glass.
 */
const scene: NodeData[] = [
  room({ wall: '#d9d3ee', pattern: 'plain', floor: '#8d7ba8', window: 'none', horizon: -214 }),
  outside,
  painter,
  picture('easel', easel, { x: CANVAS.x, y: -22 }),
  picture('canvas', canvas, CANVAS),
  titleLabel,
  ...outlines,
  node1,
  node6,
  picture('frame', windowFrame, { x: WINDOW.x, y: WINDOW.y - 15, width: PANE * 1.2 }),
  node2,
  node5,
  node3,
  water,
  node4,
];

/**
 * `sky` and `painter` are the `Figure` components of their nodes, while the pieces and outlines
 * are passed as nodes.
 */
export default level({
  words,
  scene,
  mark: { x: 30, y: -420 },
  rules: [
    Level_16,
    {
      node1,
      node2,
      node3,
      node4,
      node5,
      node6,
      node1Action,
      node2Action,
      node3Action,
      node4Action,
      node5Action,
      node6Action,
      water,
      titleLabel,
      daoshuiSound: pour,
      sky: outside.get(Figure),
      painter: painter.get(Figure),
    },
  ],
});
