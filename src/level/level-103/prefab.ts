/*
 * Builds a room twice as wide as the screen, with an elephant standing across the seam. The strip
 * carries walls, notes, elephant and seeker, while the furniture is a separate node in front that
 * the level keeps at the same x. Dragging a piece therefore uncovers the note behind it, and
 * pushing the strip brings the elephant into view.
 */
import elephant from 'noto:elephant';
import delighted from 'noto:grinning-face-with-big-eyes';
import peanuts from 'noto:peanuts';
import thinking from 'noto:thinking-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, type NodeData, node, type Picture, picture, use } from '../../engine';
import { boy, carton, colours, note, partOf, room, sofa, wardrobe } from '../../look';
import { Level_103 } from './level';
import { lampshade } from './pictures';
import words from './words';

/**
 * Both rooms are built from these values, so that wall, floor and horizon run on across the seam.
 */
const LOOK = { wall: '#dcd6f4', floor: '#c99a6b', horizon: -170 };
/** The next part of the room begins where the screen ends. */
const BEYOND = -750;

// ---- Who hides ------------------------------------------------------------------------------------------

const comesOut = clip('comesOut', 1, {
  '.': {
    x: { 0: -506, 0.2: -506, 0.8: [-470, 'sineInOut'] },
    y: {
      0.2: -150,
      0.35: [-116, 'quadOut'],
      0.5: [-150, 'quadIn'],
      0.65: [-116, 'quadOut'],
      0.8: [-150, 'quadIn'],
    },
  },
  shade: {
    angle: { 0: -6, 0.4: 10, 0.7: -16, 1: [-24, 'backOut'] },
    y: { 0.2: 148, 0.5: [176, 'quadOut'], 0.8: [148, 'quadIn'] },
  },
});
/**
 * Position and lampshade start with the values of the clip's first keys, so playing it causes no
 * jump. At x -506 and 350 wide, the elephant reaches to -331, which leaves 44 units showing inside
 * the screen's left edge at -375.
 */
const hider = node('hider', { x: -506, y: -150, with: [use(ClipPlayer, { clips: [comesOut] })] }, [
  picture('elephant', elephant, { width: 350, scaleX: -1 }),
  picture('shade', lampshade, { x: 74, y: 148, angle: -6 }),
]);

// ---- Where one would look -------------------------------------------------------------------------------

/** What is found behind a piece of furniture. */
const nobody = (text: string, x: number, y: number, angle: number): NodeData =>
  picture('note', note(170, 120, '#fff3a8', false), { x, y, angle }, [
    label('words', text, { width: 150, height: 100, size: 38, color: colours.ink }),
  ]);

/**
 * The index becomes the node's name, by which the answer and the tests find a piece, as in
 * 'goods/0'.
 */
const piece = (index: number, frame: Picture, x: number, y: number, width = frame.width): NodeData =>
  picture(String(index), frame, { x, y, width });
const goodsRootNode = node('goods', {}, [
  piece(0, wardrobe('#b07a4a'), -160, -42),
  piece(1, sofa('#f08a6c'), 190, -190, 350),
  piece(2, carton(), -235, -420, 230),
]);

const seeker = boy('seeker', { face: thinking, arms: 'hips' }, { x: -35, y: -420 });

/**
 * With the anchor at 0.75 the strip reaches from -1125 to 375, so its right half fills the screen
 * at x 0 and the left half waits outside.
 */
const strip = node('strip', { width: 1500, height: 2000, anchorX: 0.75 }, [
  room({ ...LOOK, window: 'right', curtains: '#5f9ea8' }),
  node('beyond', { x: BEYOND }, [room({ ...LOOK, curtains: '#5f9ea8' })]),
  nobody(words.nobody.zh, -160, 20, -5),
  nobody(words.neither.zh, 190, -180, 4),
  nobody(words.stillNot.zh, -190, -430, -3),
  hider,
  picture('peanuts0', peanuts, { x: -110, y: -540, width: 64, angle: 30 }),
  picture('peanuts1', peanuts, { x: -180, y: -566, width: 64, angle: -40 }),
  picture('peanuts2', peanuts, { x: -330, y: -530, width: 64, angle: 10 }),
  seeker,
]);

export default level({
  words,
  scene: [strip, goodsRootNode],
  rules: [
    Level_103,
    {
      goodsRootNode,
      bgRootNode: strip,
      hider: hider.get(ClipPlayer),
      seeker: partOf(seeker),
      delighted,
    },
  ],
  mark: { x: 40, y: 200 },
});
