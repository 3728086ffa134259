import { codePanel, Level_175, photo } from '../../component/code-safe';
import { level } from '../../component/level';
import { Label, label, NodeData, picture } from '../../engine';
import { box, circle, colours, drawn, floorLamp, note, placed, room, row, safe, says } from '../../look';
import { unlock } from '../../sound';
import words from './words';

const METAL = '#7d7fa3';
const SAFE = { x: 168, y: -112, width: 280 };

/** It stands on wheels, and can be rolled aside. */
const onWheels = (name: string, ...shapes: string[]) =>
  drawn(
    name,
    420,
    430,
    row(2, (i) => circle(76 + i * 268, 396, 32, colours.ink) + circle(76 + i * 268, 396, 13, colours.grey)),
    ...shapes,
  );
const shut = onWheels('shut', placed(safe(false, METAL), 210, 200));
/** Open, with the next safe inside. */
const opened = onWheels(
  'opened',
  placed(safe(true, METAL), 210, 200),
  placed(safe(false, colours.warm), 222, 264, 112),
);

const wall = room({ wall: '#e3d3ea', pattern: 'panels', floor: '#b98b7a', window: 'none', horizon: -150 });
const bgNode = new NodeData(wall.name, wall.values, wall.components, [
  photo('photo', '953', { x: -215, y: 168, angle: 3 }),
  picture('lamp', floorLamp(colours.pink), { x: -290, y: -90, height: 300 }),
]);

// It is stuck to the wall, and the safe stands before the end of the line.
const text = label('key', 'key=486', { size: 60, style: { plain: true } });
const tape = drawn('tape', 90, 34, box(0, 0, 90, 34, 'rgba(255,255,255,.75)', 4));
const paper = picture('paper', note(290, 130, colours.yellow, false), { x: 22, y: -40, angle: 2 }, [
  text,
  picture('tape', tape, { x: -120, y: 60, angle: 36 }),
]);
const boxNode = picture('safe', shut, SAFE);
const complaint = says(
  'complaint',
  words.complaint.zh,
  { x: 120, y: 216, active: false },
  { width: 370, height: 124, tail: 'left', size: 40 },
);
const device = codePanel(-434);

export default level({
  words,
  scene: [bgNode, paper, boxNode, complaint, ...device.scene],
  rules: [
    Level_175,
    {
      ...device.parts,
      boxNode,
      openedSpriteFrame: opened,
      openSound: unlock,
      bgNode,
      textLabel: text.get(Label),
      complaint,
      levelID: -488,
    },
  ],
  clicks: device.clicks,
  // In the upper compartment: the safe within the safe stays in sight.
  mark: { x: 126, y: 34 },
});
