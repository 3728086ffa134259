/*
 * Builds a ship's deck with a pirate whose thought is a question mark made of his own hook and a
 * dot. The hook is a prop lying over the bubble, not a part of it, so it can be dragged to the
 * cuff. There the rules swap the bare cuff for the hooked one, and the clip turns the dot into an
 * exclamation mark.
 */
import banana from 'noto:banana';
import umbrella from 'noto:closed-umbrella';
import worried from 'noto:confused-face';
import happy from 'noto:grinning-face-with-big-eyes';
import parrot from 'noto:parrot';
import { hops } from '../../component/cheer';
import { DragItem } from '../../component/drag-item';
import { level } from '../../component/level';
import { clip, node, picture, use } from '../../engine';
import { bubble, partOf, pirate } from '../../look';
import { Level_229 } from './level';
import { bang, bareCuff, cane, deck, dot, helm, hook, hookedCuff } from './pictures';
import words from './words';

/**
 * All that hangs on him is measured in his own units and grows by 1.66.
 */
const HIM = { x: -84, y: -214, scale: 1.66 };
/** The end of his arm, from his middle, and the way it points. */
const ARM = { x: 124, y: 14, angle: -58, anchorY: 0.2 };
const THOUGHT = { x: 190, y: 196 };

/** Where the hook's middle goes on its way into the cuff. */
const HOOKED = { x: 152, y: 55 };
/**
 * The rules measure to this node's middle, on the deck about (168, -123), from -84 + 152 * 1.66
 * and -214 + 55 * 1.66. Taking HOOKED off again puts the picture back at ARM.
 */
const endPosNode = node('cuff', { ...HOOKED, width: 70, height: 70 }, [
  picture('end', bareCuff, { ...ARM, x: ARM.x - HOOKED.x, y: ARM.y - HOOKED.y, width: 84 }),
]);
/**
 * It has the same place, angle and width as the bare cuff, so nothing jumps at the swap. The rules
 * hide it at the start.
 */
const finishNode = picture('hooked', hookedCuff, { ...ARM, width: 84 });
const role = pirate('pirate', { face: worried, arms: ['hips', 'reach'] }, HIM, [
  picture('parrot', parrot, { x: -78, y: 62, width: 84, scaleX: -1 }),
  endPosNode,
  finishNode,
]);

/**
 * The order counts: the rules know the hook by its index 3.
 */
const props = [
  picture('umbrella', umbrella, { x: -230, y: -530, width: 156 }),
  picture('cane', cane, { x: 230, y: -530, width: 96 }),
  picture('banana', banana, { x: 10, y: -534, width: 140 }),
  picture('hook', hook, { x: THOUGHT.x, y: THOUGHT.y + 44, width: 126 }),
];
/**
 * The rules let the hook be taken by this dot too. It stays behind when the hook has gone.
 */
const dotNode = picture('dot', dot, { y: -50 });
const question = picture('bubble', bubble(210, 220, 'left'), THOUGHT, [
  dotNode,
  picture('bang', bang, { y: 40, active: false }),
]);
const dragged = node('props', { with: [use(DragItem, { items: props })] }, props);

/**
 * The clip sets his height outright, so the hops have to start from where he stands.
 */
const hop = hops(HIM.y, 44);
/**
 * The parrot starts and ends at 62, its height in the scene. The bang grows from nothing above the
 * dot.
 */
const found = clip('found', 0.7, {
  pirate: { y: hop },
  'pirate/parrot': {
    y: { 0: 62, 0.3: [110, 'quadOut'], 0.7: [62, 'quadIn'] },
    angle: { 0: 0, 0.3: 18, 0.7: 0 },
  },
  'bubble/bang': { active: { 0: true }, scale: { 0: 0, 0.3: [1, 'backOut'] } },
});

export default level({
  words,
  scene: [deck(), picture('helm', helm, { x: -290, y: -70, width: 160 }), question, role, dragged],
  mark: { x: 236, y: -350 },
  rules: [
    Level_229,
    {
      dragItem: dragged.get(DragItem),
      dot: dotNode,
      endPosNode,
      finishNode,
      role,
      roleFace: partOf(role),
      faceFrame: happy,
    },
  ],
  atTheWin: found,
});
