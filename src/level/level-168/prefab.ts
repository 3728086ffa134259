/*
 * Builds the phone screen: two large apps that hold the woman and the man, small apps that tempt,
 * and two balloons that start hidden. The nodes are made once as constants, because the scene, the
 * rules and the clicks all refer to the same ones. Level_168 gets them under the names of its
 * fields, and clicks ties its methods to the nodes that call them.
 */
import broom from 'noto:broom';
import camera from 'noto:camera';
import dog from 'noto:dog-face';
import scared from 'noto:fearful-face';
import ghost from 'noto:ghost';
import happy from 'noto:grinning-face-with-smiling-eyes';
import music from 'noto:musical-note';
import police from 'noto:police-car';
import crying from 'noto:sad-but-relieved-face';
import smirking from 'noto:smirking-face';
import sun from 'noto:sun-with-face';
import phone from 'noto:telephone-receiver';
import { level } from '../../component/level';
import { button, label, type NodeData, node, type Picture, picture } from '../../engine';
import type { Text } from '../../language/text';
import { colours, partOf, says, thief, woman } from '../../look';
import { magic } from '../../sound';
import { Level_168 } from './level';
import { badge, dock, signals, square, wallpaper } from './screen';
import words from './words';

// ---- The two who matter --------------------------------------------------------------------------------

const FRAME = { width: 300, height: 350 };

/** A person as a large app: only head and shoulders would fit a small one. */
const app = (name: string, x: number, colour: string, who: NodeData, called: Text, more: NodeData[] = []) =>
  node(name, { x, y: 60, ...FRAME }, [
    picture('square', square(FRAME.width, colour, FRAME.height)),
    who,
    label('name', called.zh, { y: -210, width: 300, height: 50, size: 42 }),
    ...more,
  ]);

/**
 * Kept apart from the app around her, since the level needs her face: faces and faceFrameArr share
 * one order, hers at 0 and his at 1.
 */
const victim = woman('victim', { face: crying, arms: 'heart' }, { y: -4 });
const villain = thief('villain', { face: smirking, arms: ['reach', 'hips'] }, { y: -4 });
/**
 * A child of his app, so it trembles with him. It sits 12 inside the left edge of the frame (150 -
 * 138) and, being 92 wide, sticks out over the corner.
 */
const btnDelete = picture('delete', badge, { x: -138, y: 166 });

const weman = app('weman', -178, '#bfe6fb', victim, words.her);
/**
 * The 300 by 350 that app gives him is also what the level measures a sliding finger against: 150
 * to either side, 175 up or down.
 */
const man = app('man', 178, '#ffd98f', villain, words.him, [btnDelete]);

/**
 * Both balloons share one place and start inactive; the level hides one before it shows the other.
 */
const hisWords = (name: string, text: Text) =>
  says(name, text.zh, { x: 160, y: 298, active: false }, { width: 400, height: 88, tail: 'right', size: 42 });
const plea = hisWords('plea', words.plea);
const scorn = hisWords('scorn', words.scorn);

// ---- What tempts ---------------------------------------------------------------------------------------

const small = (name: string, frame: Picture, colour: string, x: number, y: number, called?: Text) =>
  picture(name, square(124, colour), { x, y, with: [button({ pressScale: 0.92 })] }, [
    picture('icon', frame, { y: 4, width: 88 }),
    ...(called ? [label('name', called.zh, { y: -90, width: 170, height: 44, size: 36 })] : []),
  ]);

/**
 * The columns are 176 apart, which leaves 52 between tiles of 124 and just enough room for
 * captions of 170.
 */
const COLUMNS = [-264, -88, 88, 264];
/**
 * Spread into the scene and into onOtherApp alike, so a tile added here is both drawn and
 * answered.
 */
const decoys = [
  small('police', police, colours.white, COLUMNS[0], -265, words.police),
  small('dog', dog, colours.mint, COLUMNS[1], -265, words.dog),
  small('broom', broom, colours.paper, COLUMNS[2], -265, words.broom),
  small('ghost', ghost, colours.plum, COLUMNS[3], -265, words.ghost),
];
/**
 * These stand on the dock, at its height of -500, and have no captions.
 */
const others = [
  small('phone', phone, colours.fresh, COLUMNS[0], -500),
  small('camera', camera, colours.white, COLUMNS[1], -500),
  small('music', music, colours.pink, COLUMNS[2], -500),
  small('weather', sun, colours.cool, COLUMNS[3], -500),
];

export default level({
  words,
  scene: [
    wallpaper(),
    label('time', '9:41', { x: -290, y: 292, size: 36, style: { plain: true } }),
    picture('signals', signals, { x: 270, y: 292 }),
    picture('dock', dock, { y: -500 }),
    ...decoys,
    ...others,
    weman,
    man,
    plea,
    scorn,
  ],
  rules: [
    Level_168,
    {
      man,
      weman,
      btnDelete,
      faces: [partOf(victim), partOf(villain)],
      faceFrameArr: [happy, scared],
      deleteSound: magic,
      plea,
      scorn,
    },
  ],
  clicks: { onBtnDeleteClick: btnDelete, onOtherApp: [...decoys, ...others] },
});
