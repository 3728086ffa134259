/*
 * Sets up an unfinished chalk drawing and three windows, each of which shows its missing part only
 * when held over the right spot. Names, places, windows, parts and chalk squares are lists in the
 * same order, so one index stands for one step. The windows appear one after the other at the same
 * point, and a finished picture waits unseen over the board.
 */
import amazed from 'noto:astonished-face';
import puzzled from 'noto:face-with-raised-eyebrow';
import { cheering } from '../../component/cheer';
import { level } from '../../component/level';
import { Figure, mask, picture } from '../../engine';
import { boy, card, colours, room } from '../../look';
import { Level_9 } from './level';
import {
  chalkSquare,
  ending,
  found,
  frame,
  PARTS,
  type PartName,
  pane,
  SHEET,
  seen,
  sketch,
} from './pictures';
import words from './words';

/**
 * The middle of the board, shared by the sketch and the ending.
 */
const BOARD = { x: 0, y: 66 };
/** Where each window appears. */
const START = { x: 110, y: -440 };

/**
 * The order of the keys in PARTS is the order of play: kite, dog, wind.
 */
const names = Object.keys(PARTS) as PartName[];

/** From the drawing's upper left corner into the scene. */
const places = names.map((name) => ({
  x: BOARD.x - SHEET.width / 2 + PARTS[name].x,
  y: BOARD.y + SHEET.height / 2 - PARTS[name].y,
}));

/**
 * Inside the window, but placed as seen from the window's start, so the part lies at its true spot
 * on the board. The kite belongs at (-212, 208), so it gets (-322, 648).
 */
const thingNode = names.map((name, index) =>
  picture('part', seen(name), { x: places[index].x - START.x, y: places[index].y - START.y }),
);
/**
 * The mask cuts the part off outside the window, so it shows only where the window covers its
 * place. Only the first window is there at the start.
 */
const maskNode = names.map((_, index) =>
  picture(`window${index}`, pane, { ...START, active: index === 0, with: [mask()] }, [
    thingNode[index],
    picture('frame', frame),
  ]),
);
/**
 * The part without its own background. It stays hidden at the start.
 */
const thingReplaceNode = names.map((name, index) =>
  picture('found', found(name), { ...places[index], active: false }),
);
/**
 * Named after the parts, so that a drag can aim at "kite" or "dog".
 */
const marks = names.map((name, index) =>
  picture(name, chalkSquare, { ...places[index], active: index === 0 }),
);
/**
 * As large as the sketch and in the same place, to cover it wholly once it is opaque.
 */
const endNode = picture('ending', ending, { ...BOARD, opacity: 0 });

const pupil = boy(
  'pupil',
  { face: puzzled, shirt: colours.green, arms: 'chin' },
  { x: -216, y: -376, with: [cheering(-376, amazed)] },
);

/**
 * The ending comes after the squares and the found parts and so hides them too. The windows come
 * last, above everything.
 */
export default level({
  words,
  scene: [
    room({ wall: '#fbe3b4', pattern: 'dots', floor: '#b98a63', window: 'none', horizon: -260 }),
    picture('board', card(SHEET.width + 36, SHEET.height + 36, colours.wood, 18), BOARD),
    picture('sketch', sketch, BOARD),
    ...marks,
    ...thingReplaceNode,
    endNode,
    pupil,
    ...maskNode,
  ],
  mark: { x: 110, y: -440 },
  rules: [Level_9, { maskNode, thingNode, thingReplaceNode, endNode, marks, onlooker: pupil.get(Figure) }],
});
