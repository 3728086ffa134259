/*
 * Lays the coat over a cat that is already shorn, so wiping the one uncovers the other. The face
 * is a separate picture above both and stays. Level_24 gets the wipeable layer, the tool and the
 * sound for rubbing, and the clip for the win brings in the mouse and an offended look.
 */
import mousePicture from 'noto:mouse-face';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import { bathroom, cushion } from '../../look';
import { shaver } from '../../sound';
import { COAT, clipper, coat, faces, shorn } from './cat';
import { Level_24 } from './level';
import words from './words';

/**
 * Shared by body, coat and face; moving just one of them would pull the cat apart.
 */
const CAT = { x: 0, y: -110, scale: 1.25 };

const fur = wiped('fur', coat, {}, ovalOutline(COAT.x, COAT.y, COAT.radiusX, COAT.radiusY));
/**
 * At the end Level_24 hides the parent of the fur. This node is that parent and holds nothing
 * else, so the rest of the scene stays visible.
 */
const coatNode = node('coat', CAT, [fur]);
/**
 * The anchor lies at 94 percent of the height, at the blade, not in the middle of the handle.
 */
const tool = picture('clipper', clipper, { x: 305, y: -365, width: 105, anchorY: 0.94 });

// The neighbour has waited years for this.
const gloat = clip('gloat', 1.4, {
  face: { frame: { 0: faces.offended } },
  mouse: {
    x: { 0: -460, 0.4: [-285, 'backOut'] },
    angle: { 0.4: 0, 0.6: 10, 0.8: -10, 1: 10, 1.2: -10, 1.4: 0 },
  },
});

export default level({
  words,
  scene: [
    bathroom({ tiles: '#ffd9c7', floor: '#f7ece4', window: false, horizon: -220 }),
    picture('cushion', cushion('#58b7b0', 480), { y: -425 }),
    picture('cat', shorn, CAT),
    coatNode,
    picture('face', faces.content, { y: CAT.y + 150 * CAT.scale, width: 420 * CAT.scale }),
    picture('mouse', mousePicture, { x: -460, y: -430, width: 150 }),
    tool,
  ],
  rules: [Level_24, { daubCom: fur.get(Daub), clipperNode: tool, rubSound: shaver }],
  atTheWin: gloat,
  mark: { x: 235, y: 200 },
});
