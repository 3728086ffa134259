/*
 * Lays out a room with a locked safe, a code panel and a photo that shows the code the wrong way
 * up. The panel brings its own nodes, parts and click handlers, which are spread into the level,
 * while the rule also gets the closed safe, the open picture, the note and the complaint.
 */
import { codePanel, Level_175, photo } from '../../component/code-safe';
import { level } from '../../component/level';
import { Label, label, NodeData, picture } from '../../engine';
import { at, clock, colours, drawn, note, placed, room, safe, says } from '../../look';
import { unlock } from '../../sound';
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
/**
 * At 177 degrees the 953 reads as 356, the tempting wrong answer. Photo and clock are children of
 * the wall, so they turn or move along with it.
 */
const bgNode = new NodeData(wall.name, wall.values, wall.components, [
  photo('photo', '953', { x: -205, y: 152, angle: 177 }),
  picture('clock', clock(1, 25, colours.orange), { x: 165, y: 225, width: 140 }),
]);

const boxNode = picture('safe', safe(), SAFE);
/**
 * Lies on the sheet of the open safe: its centre is 14 right and 68 below the middle of a picture
 * 420 wide, which at width 380 makes about 12 and 62. The tilt is 4 here and -4 there because y
 * points down in the drawing.
 */
const text = label('note', 'txp=398', {
  x: SAFE.x + 12,
  y: SAFE.y - 62,
  angle: 4,
  size: 40,
  active: false,
  style: { plain: true },
});

const complaint = says(
  'complaint',
  words.complaint.zh,
  { x: 105, y: 252, active: false },
  { width: 330, height: 130, tail: 'left', size: 40 },
);
const device = codePanel(-434);

export default level({
  words,
  // The open safe is there at once: it stands behind the closed one.
  scene: [bgNode, picture('opened', opened, SAFE), boxNode, text, complaint, ...device.scene],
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
    },
  ],
  clicks: device.clicks,
});
