/*
 * Lists five searches for the maze levels, each with its place, maze style, figures, things to
 * find and sounds. The pictures that several entries or poses need are put together first, then
 * the list combines them. The prefab picks one entry for three levels in a row and places its
 * nodes in the maze by the signs of the plan. Sizes here are those of the single drawings, since
 * the prefab scales what lies in the maze to fit the ways.
 */
import broccoli from 'noto:broccoli';
import cat from 'noto:cat';
import catFace from 'noto:cat-face';
import confounded from 'noto:confounded-face';
import disappointed from 'noto:disappointed-face';
import doughnut from 'noto:doughnut';
import yum from 'noto:face-savoring-food';
import monocle from 'noto:face-with-monocle';
import fish from 'noto:fish';
import pleading from 'noto:pleading-face';
import relieved from 'noto:relieved-face';
import roll from 'noto:roll-of-paper';
import sunglasses from 'noto:smiling-face-with-sunglasses';
import smirking from 'noto:smirking-face';
import starStruck from 'noto:star-struck';
import worried from 'noto:worried-face';
import yarn from 'noto:yarn';
import type { NodeData, Picture, Sound } from '../../engine';
import { node, picture } from '../../engine';
import {
  at,
  bathroom,
  beach,
  box,
  boy,
  circle,
  colours,
  drawn,
  flattened,
  girl,
  hall,
  line,
  man,
  meadow,
  night,
  officer,
  oval,
  partNode,
  phone,
  placed,
  shape,
  thief,
  toilet,
} from '../../look';
import { eat, flush, meow, ring, whistle } from '../../sound';
import { type DrawMaze, house, jetty, park, shop, town } from './grounds';

/** Who looks for what, and where. */
interface Search {
  /**
   * The scenery behind the maze, first in the scene.
   */
  place: NodeData;
  /**
   * Called by the prefab with the plan and the tile size it has worked out.
   */
  drawMaze: DrawMaze;
  /** In the maze: the face is 132 units wide. */
  searching: NodeData;
  /**
   * Hidden until the win, and moved if the find is near an edge: a find at x 300 shifts it by -35
   * so that it stands at 265, and one at y 400 lowers it by 70 to 330. It is never raised.
   */
  found: NodeData;
  /**
   * Lies on the `*` of the plan, its longer side scaled to 0.98 of the width of a way; the decoy
   * on `?` gets 0.84.
   */
  sought: Picture;
  /** Lies on a wrong way, and is picked up. */
  decoy: Picture;
  /**
   * Played on the win, together with the figure popping up.
   */
  foundSound: Sound;
  /** The colour of the drawn way. */
  line: string;
}

/** A person's head alone, the face in the middle. */
function headOf(person: NodeData): NodeData {
  // Whatever is neither body nor held item stays, so a cap comes along with the face.
  const parts = person.children.filter(({ name }) => name !== 'body' && name !== 'item');
  // Moves the parts by the height of the face, so a face at y 120 ends up at 0. The height must be
  // set, or the result is NaN. The children go on to the new node, so each call here gets a person
  // made just for it.
  return node('head', { y: -partNode(person).values.y! }, parts);
}

/** White china shows on a blue mat. */
const loo = drawn('loo', 240, 340, oval(120, 306, 118, 32, colours.blue), placed(toilet(), 120, 164));

/** A bag of hot sticks. */
const snack = drawn(
  'snack',
  110,
  120,
  line('M40 46L30 10M56 44V4M70 46L84 12', '#c9411f', 13),
  line('M40 46L30 10M56 44V4M70 46L84 12', '#ee6a35', 7),
  shape('M14 36L24 44L36 34L48 44L60 34L72 44L84 34L96 40L90 114Q55 122 20 114Z', colours.red),
  shape('M16 52H94L93 66H17Z', colours.yellow),
  at(
    55,
    92,
    shape('M-20 -10Q-6 16 24 8Q0 -2 -6 -14Z', '#fff1b8') + line('M-12 -12Q-18 -18 -24 -18', colours.green, 6),
  ),
);

/**
 * Both the thing that lies in the maze and the one she holds after the find, so the two look the
 * same.
 */
const calling = phone('#8fd3ff', colours.pink);
/** A toy for babies, which looks much the same from afar. */
const toyPhone = drawn(
  'toy-phone',
  100,
  120,
  box(12, 8, 76, 108, '#e9a43c', 20),
  box(12, 2, 76, 108, colours.yellow, 20),
  box(26, 14, 48, 34, '#8fdcc0', 8),
  ...[0, 1, 2, 3, 4, 5].map((i) =>
    circle(
      32 + (i % 3) * 18,
      66 + Math.floor(i / 3) * 22,
      7,
      [colours.red, colours.blue, colours.green][i % 3],
    ),
  ),
);

/**
 * The toilet comes first so that the man is drawn in front of it.
 */
const seated = node('seated', {}, [
  picture('toilet', toilet(), { y: -40, width: 160 }),
  man('man', { face: relieved, legs: 'sit', arms: 'hold' }, { y: -8, scale: 0.66 }),
]);

/**
 * The order is fixed: entry (-id - 1164) / 3, rounded down, belongs to a level, so -1164 to -1166
 * share the first and -1176 gets the fifth. The texts in `words.ts` are picked by the same sum, so
 * a new or moved entry has to be matched there, and three more mazes are needed for each one
 * added.
 */
export const searches: readonly Search[] = [
  {
    place: bathroom({ horizon: -640, tiles: '#bfe6ee', window: false, border: false }),
    drawMaze: house,
    searching: headOf(man('man', { face: confounded })),
    found: seated,
    sought: loo,
    decoy: roll,
    foundSound: flush,
    line: '#4a90d9',
  },
  {
    place: hall({}),
    drawMaze: shop,
    searching: headOf(boy('boy', { face: pleading })),
    found: boy('boy', { face: yum, holds: snack, holdsWidth: 90, arms: ['hang', 'carry'] }, { scale: 0.75 }),
    sought: snack,
    decoy: broccoli,
    foundSound: eat,
    line: '#ff7a45',
  },
  {
    place: meadow({ horizon: 190, trees: 'none' }),
    drawMaze: park,
    searching: headOf(girl('girl', { face: worried })),
    found: girl(
      'girl',
      { face: starStruck, holds: calling, holdsWidth: 50, arms: ['hips', 'wave'] },
      { scale: 0.75 },
    ),
    sought: calling,
    decoy: toyPhone,
    foundSound: ring,
    line: '#f0799f',
  },
  {
    place: beach({ horizon: 330, palm: false }),
    drawMaze: jetty,
    searching: picture('cat', catFace, { width: 138 }),
    found: node('feast', {}, [
      picture('cat', cat, { width: 170 }),
      picture('fish', fish, { x: -62, y: -30, width: 90, angle: 20 }),
    ]),
    sought: fish,
    decoy: yarn,
    foundSound: meow,
    line: '#fff1b8',
  },
  {
    place: night({ horizon: 230, moon: false, ground: '#3c4675' }),
    drawMaze: town,
    searching: headOf(officer('officer', { face: monocle })),
    found: node('arrest', {}, [
      thief('thief', { face: disappointed, arms: 'back' }, { x: 58, scale: 0.62 }),
      officer('officer', { face: sunglasses, arms: ['hips', 'out'] }, { x: -48, scale: 0.68 }),
    ]),
    // His cap needs room above.
    sought: flattened(
      'thief',
      170,
      190,
      node('low', { y: -22 }, [headOf(thief('thief', { face: smirking }))]),
    ),
    decoy: doughnut,
    foundSound: whistle,
    line: '#ffe18a',
  },
];
