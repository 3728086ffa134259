import { Level_175 } from '../../component/code-safe';
import { level } from '../../component/level';
import { codeSlots, numberPad } from '../../component/number-pad';
import { button, Label, label, NodeData, picture } from '../../engine';
import { at, buttonOf, card, clock, colours, drawn, note, panel, pill, placed, room, safe } from '../../look';
import { unlock } from '../../sound';
import { photo } from './runner';
import words from './words';

const SAFE = { x: 165, y: -72, width: 380 };

/** Open, with a sheet of paper on the lower shelf. */
const opened = drawn(
  'opened',
  420,
  400,
  placed(safe(true), 210, 200),
  at(224, 268, placed(note(230, 96, '#fffdf4', false), 0, 0), 1, -4),
);

const wall = room({
  wall: '#cfe3d2',
  pattern: 'stripes',
  floor: '#c99a6b',
  window: 'none',
  horizon: -150,
  plant: true,
});
const bgNode = new NodeData(wall.name, wall.values, wall.components, [
  photo('photo', '953', { x: -205, y: 152, angle: 177 }),
  picture('clock', clock(1, 25, colours.orange), { x: 165, y: 225, width: 140 }),
]);

const boxNode = picture('safe', safe(), SAFE);
const text = label('note', 'txp=398', {
  x: SAFE.x + 12,
  y: SAFE.y - 62,
  angle: 4,
  size: 40,
  active: false,
  style: { plain: true },
});

const keys = numberPad(
  'keys',
  { x: -172, y: -430 },
  { size: 90, gap: 12, colour: '#eef1f4', ink: colours.steel },
);
const { digits, markers } = codeSlots(
  3,
  { x: 168, y: -332 },
  { size: 86, gap: 10, colour: '#20382f', ink: '#8df0a8' },
);
const push = { with: [button()] };
const reset = buttonOf(
  'reset',
  pill(286, 84, colours.warm),
  { text: words.reset.zh, size: 50 },
  { x: 168, y: -534, ...push },
);
const confirm = buttonOf(
  'confirm',
  pill(286, 84, colours.fresh),
  { text: words.confirm.zh, size: 50 },
  { x: 168, y: -436, ...push },
);

export default level({
  words,
  scene: [
    bgNode,
    boxNode,
    text,
    picture('device', card(690, 334, colours.steel), { y: -434 }),
    picture('display', panel(286, 98, '#20382f', 18), { x: 168, y: -332 }),
    keys,
    digits,
    markers,
    reset,
    confirm,
  ],
  rules: [
    Level_175,
    {
      openSound: unlock,
      goodsRootNode: keys,
      answerNode: digits,
      boxNode,
      openedSpriteFrame: opened,
      tipNode: markers,
      bgNode,
      textLabel: text.get(Label),
    },
  ],
  clicks: { resetHandle: reset, confirmHandle: confirm },
});
