/*
 * Builds a bedroom where a sideboard hides a smiling socket from a lonely plug. Level_218 moves
 * the sideboard, then switches on the hearts and bubbles that wait here inactive; the winning clip
 * carries the plug over and lights the lamp. SOCKET, LAMP and PLUG are shared by scene and clip,
 * so what belongs together moves together when one is changed.
 */
import battery from 'noto:battery';
import lonely from 'noto:pensive-face';
import pig from 'noto:pig-face';
import glad from 'noto:smiling-face-with-heart-eyes';
import adoring from 'noto:smiling-face-with-hearts';
import sparks from 'noto:sparkles';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { button, clip, Figure, node, type Picture, picture, Sprite } from '../../engine';
import { bedroom, bubble, colours, floorLamp, type Tail } from '../../look';
import { Level_218 } from './level';
import { ball, glow, loose, pins, plug, sideboard, socket, taut } from './pictures';
import words from './words';

const SOCKET = { x: -36, y: -126 };
/**
 * Both cables hang from this point, each anchored where its line begins: 12 of 380 down gives
 * 0.968 for the loose one, 130 of 200 gives 0.35 for the taut one. So the lamp's end stays put
 * when they are swapped, and the taut one ends near (-31, -120), at the socket.
 */
const LAMP = { x: -282, y: -52 };
const PLUG = { x: -112, y: -424 };

// ---- The sideboard ---------------------------------------------------------------------------------------

/** All that is on it can be tapped, and none of it is the answer. */
const on = (name: string, frame: Picture, x: number, width = 116) =>
  picture(name, frame, { x, y: 160, anchorY: 0.5, width });
/**
 * The rule holds x at 0 or more, so the node itself must start at 0 and its anchor does the
 * shifting: 0.175 of 420 puts the left edge at -73.5, which fits the wood centred on 136. Pushed
 * to 138, that edge stands at 64, clear of the socket, which ends at 26.
 */
const touchNode = node('sideboard', { y: -144, width: 420, height: 440, anchorX: 0.175, anchorY: 0.26 }, [
  picture('wood', sideboard, { x: 136 }),
  on('pig', pig, 14, 122),
  on('ball', ball, 146, 112),
  on('battery', battery, 266, 118),
]);

// ---- The two -----------------------------------------------------------------------------------------------

const plugNode = node(
  'plug',
  { ...PLUG, scale: 1.2, width: 170, height: 200, with: [button({ pressScale: 1.06 })] },
  [picture('pins', pins, { y: 112 }), picture('body', plug), picture('face', lonely, { y: 17, width: 112 })],
);

/**
 * The face has to stay the first child, because the rule below fetches children[0] to let it grow
 * from nothing.
 */
const says = (name: string, face: Picture, x: number, y: number, tail: Tail) =>
  picture(name, bubble(120, 110, tail), { x, y, active: false }, [
    picture('face', face, { y: 16, width: 82 }),
  ]);
const emojiNodes = [
  says('his', glad, SOCKET.x - 118, SOCKET.y + 126, 'right'),
  says('hers', adoring, SOCKET.x + 84, SOCKET.y + 156, 'left'),
];
const loveDragon = [-70, 60].map((x, index) =>
  hearts(
    `love${index}`,
    { width: 130, rise: 260, size: 70 },
    { x: SOCKET.x + x, y: SOCKET.y + 70, active: false },
  ),
);

/** He jumps in, and there is light. */
const CONTACT = 0.4;
/**
 * The first keys repeat the scene's values, so nothing jumps at the start. The cables change
 * places at 0.15, while the plug is on its way; pins, face, sparks and lamp all switch at CONTACT,
 * the moment it arrives.
 */
const connected = clip('connected', 0.9, {
  plug: {
    x: { 0: PLUG.x, [CONTACT]: [SOCKET.x, 'quadOut'] },
    y: { 0: PLUG.y, [CONTACT]: [SOCKET.y + 4, 'backOut'] },
    scale: { 0: 1.2, [CONTACT]: [0.86, 'quadIn'], 0.5: 0.8, 0.65: 0.86 },
  },
  'plug/pins': { active: { 0: true, [CONTACT]: false } },
  'plug/face': { frame: { 0: lonely, [CONTACT]: glad } },
  loose: { active: { 0: true, 0.15: false } },
  taut: { active: { 0: false, 0.15: true } },
  sparks: {
    active: { 0: false, [CONTACT]: true, 0.8: false },
    scale: { [CONTACT]: 0.5, 0.7: [1.3, 'quadOut'] },
  },
  lamp: { frame: { 0: floorLamp(colours.warm, false), [CONTACT]: floorLamp(colours.yellow) } },
  glow: { opacity: { [CONTACT]: 0, 0.5: 200, 0.56: 60, 0.66: 255 } },
});

/**
 * The socket comes before the sideboard in the scene and is covered by it; the plug comes after,
 * so it can fly in front of both.
 */
export default level({
  words,
  scene: [
    bedroom({ night: true, horizon: -226, wall: '#74609f', floor: '#5f4a68' }),
    picture('socket', socket, SOCKET),
    picture('glow', glow, { x: LAMP.x, y: LAMP.y + 110, opacity: 0 }),
    picture('lamp', floorLamp(colours.warm, false), LAMP),
    touchNode,
    picture('loose', loose, { x: LAMP.x + 4, y: LAMP.y - 186, anchorX: 0.05, anchorY: 0.968 }),
    picture('taut', taut, { x: LAMP.x + 4, y: LAMP.y - 186, anchorX: 0.05, anchorY: 0.35, active: false }),
    plugNode,
    picture('sparks', sparks, { ...SOCKET, width: 230, active: false }),
    ...loveDragon,
    ...emojiNodes,
  ],
  mark: { x: 150, y: -440 },
  rules: [
    Level_218,
    {
      touchNode,
      plug: plugNode,
      emojiNodes,
      emojiSps: emojiNodes.map((bubble) => bubble.children[0].get(Sprite)),
      loveDragon: loveDragon.map((each) => each.get(Figure)),
    },
  ],
  clicks: { onClickSound: plugNode },
  atTheWin: connected,
});
