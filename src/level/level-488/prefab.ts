import { codePanel, Level_175, photo } from '../../component/code-safe';
import { level } from '../../component/level';
import { Label, label, NodeData, picture } from '../../engine';
import { colours, drawn, floorLamp, note, placed, room, safe } from '../../look';
import { unlock } from '../../sound';
import words from './words';

const METAL = '#7d7fa3';
const SAFE = { x: 130, y: -64, width: 400 };

/** Open, with the next safe inside. */
const opened = drawn(
  'opened',
  420,
  400,
  placed(safe(true, METAL), 210, 200),
  placed(safe(false, colours.warm), 222, 264, 112),
);

const wall = room({ wall: '#e3d3ea', pattern: 'panels', floor: '#b98b7a', window: 'none', horizon: -150 });
const bgNode = new NodeData(wall.name, wall.values, wall.components, [
  photo('photo', '953', { x: -215, y: 168, angle: 3 }),
  picture('lamp', floorLamp(colours.pink), { x: -290, y: -90, height: 300 }),
]);

// It hangs behind the safe, and a corner shows.
const text = label('key', 'key=486', { y: -34, angle: 2, size: 56, style: { plain: true } });
const paper = picture('paper', note(270, 220, colours.yellow, false), { x: 178, y: 72, angle: -7 }, [text]);
const boxNode = picture('safe', safe(false, METAL), SAFE);
const device = codePanel(-434);

export default level({
  words,
  scene: [bgNode, paper, boxNode, ...device.scene],
  rules: [
    Level_175,
    {
      ...device.parts,
      boxNode,
      openedSpriteFrame: opened,
      openSound: unlock,
      bgNode,
      textLabel: text.get(Label),
      levelID: -488,
    },
  ],
  clicks: device.clicks,
  // In the upper compartment: the safe within the safe stays in sight.
  mark: { x: 126, y: 34 },
});
