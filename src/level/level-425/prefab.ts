/*
 * Puts the door into the tree and gives the rules what they need to count knocks: the touch area,
 * the leaf with its two frames and the mark of a knock. The hall and the owl lie behind the door
 * from the start, and the clip `opened` uncovers them at the win.
 */
import hammer from 'noto:hammer';
import honey from 'noto:honey-pot';
import key from 'noto:old-key';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { doorOpen, drum } from '../../sound';
import { Level_425 } from './level';
import { door, emptyWindow, hall, host, knock, oldTree, window } from './pictures';
import words from './words';

/** The middle of the doorstep. */
const STEP = { x: -30, y: -356 };

/**
 * Anchored at its left edge, 110 left of the middle of the door, so narrowing it swings it on its
 * hinges: at 0.16 it is still about 35 wide.
 */
const door0Node = picture('leaf', door[0], { x: -110, anchorX: 0, anchorY: 0 });
/**
 * Has a size but no picture, so the area that takes the knocks doesn't change with the leaf.
 */
const doorNode = node('door', { ...STEP, width: 220, height: 320, anchorY: 0 }, [door0Node]);

const goodsNode = node('goods', {}, [
  picture('0', key, { x: -240, y: -500, width: 140 }),
  picture('1', hammer, { x: 0, y: -500, width: 140 }),
  picture('2', honey, { x: 240, y: -500, width: 140 }),
]);

/**
 * The dot means the node that plays the clip. It fades out at 0.3 seconds, just when the rules put
 * the door back to rest.
 */
const struck = clip('struck', 0.3, {
  '.': { scale: { 0: 0.5, 0.2: [1.1, 'quadOut'] }, opacity: { 0: 255, 0.15: 255, 0.3: 0 } },
});
const knockNode = picture('knock', knock, {
  width: 120,
  active: false,
  with: [use(ClipPlayer, { clips: [struck] })],
});

/**
 * The owl waits inactive until 0.25 seconds, when the leaf starts to narrow, and slides 26 to the
 * middle of the step.
 */
const opened = clip('opened', 1, {
  'door/leaf': { scaleX: { 0.25: 1, 0.7: [0.16, 'quadInOut'] } },
  host: {
    active: { 0: false, 0.25: true },
    x: { 0.25: STEP.x - 26, 0.9: [STEP.x, 'quadOut'] },
    angle: { 0.7: 0, 0.8: 8, 0.9: -6, 1: 0 },
  },
  window: { frame: { 0: window, 0.25: emptyWindow } },
});

const background = oldTree();

export default level({
  words,
  scene: [
    background,
    picture('window', window, { x: 96, y: 116 }),
    picture('hall', hall, { ...STEP, anchorY: 0 }),
    picture('host', host, { ...STEP, width: 206, anchorY: 0, active: false }),
    doorNode,
    goodsNode,
    knockNode,
  ],
  mark: { x: 240, y: -150 },
  rules: [
    Level_425,
    {
      goodsNode,
      doorNode,
      door0Node,
      knockNode,
      bgNode: [background],
      doorSpriteFrame: door,
      openSound: doorOpen,
    },
  ],
  base: { clickSound: drum },
  atTheWin: opened,
});
