/*
 * Builds a level in which five wavy panes have to cover a grey sea picture. painting turns the
 * panes into scene nodes and a kind, and both go into the level: the nodes into its scene, the
 * kind into its with list. The finished node holds the coloured sea and an amazed visitor,
 * transparent at first.
 */
import bored from 'noto:neutral-face';
import amazed from 'noto:star-struck';
import { type Pane, painting, wavy } from '../../component/coloring';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { colours, framedPicture, girl, hall } from '../../look';
import { bubble } from '../../sound';
import { Level_50 } from './level';
import { alive, still } from './sea';
import words from './words';

const MIDDLE = { x: 0, y: 92 };

/** A pane like a piece of water. */
const wave = (x: number, y: number, width: number, height: number, colour: string): Pane => ({
  x,
  y,
  width,
  height,
  colour,
  outline: wavy(width, height, 66, 9),
});

/**
 * Used for both faces at the same spot. Inside finished, the node now takes MIDDLE off again, 92
 * up and 92 down, so the amazed girl stands exactly over the bored one.
 */
const visitor = (face: Picture) =>
  girl('visitor', { face, arms: 'hold', shirt: colours.orange, skirt: colours.orange }, { x: 16, y: -412 });
/** Now she sees them, too. */
const finished = node('finished', { ...MIDDLE, opacity: 0 }, [
  picture('alive', alive),
  node('now', { x: -MIDDLE.x, y: -MIDDLE.y }, [visitor(amazed)]),
]);
/**
 * answer.ts calls the panes board0 to board4 in this order, so the small one is board4.
 */
const { scene, kind } = painting({
  ...MIDDLE,
  coloured: alive,
  faded: still,
  finished,
  isCentred: true,
  panes: [
    wave(-160, -214, 400, 150, colours.yellow),
    wave(-150, -520, 420, 150, colours.pink),
    wave(240, -250, 240, 290, colours.mint),
    wave(180, -420, 220, 290, colours.orange),
    wave(-230, -370, 200, 160, colours.purple),
  ],
});

/**
 * Level_50 takes the world position of endWordNode as the centre of the area to colour, so
 * finished has to stay on the picture's middle.
 */
export default level({
  words,
  scene: [
    hall({ horizon: -190, wall: '#2f6f93', floor: '#27506e', light: false }),
    picture('frame', framedPicture(still, '#e8f4f8'), { x: MIDDLE.x, y: MIDDLE.y - 4 }),
    visitor(bored),
    ...scene,
  ],
  prompt: { color: colours.white },
  mark: { x: 200, y: -360 },
  rules: [Level_50, { endWordNode: finished, doneSound: bubble, appears: 0.3, shown: 3, opensBoards: true }],
  with: [kind],
});
