/*
 * Places the orange behind four covers and hands those to the rule as m2 to m5. The orange comes
 * before them in the scene, which keeps it underneath until it is clicked.
 */
import { level } from '../../component/level';
import { clip, picture } from '../../engine';
import { Level_1093 } from './level';
import { ball, curled, fishbowl, orange as orangePicture, pumpkin, shelfRoom } from './pictures';
import words from './words';

const ORANGE = { x: 10, y: -272 };

/** Much here is orange, and the picture even round. */
const background = picture('background', shelfRoom);
const m2 = picture('ball', ball, { x: 96, y: -158 });
const m3 = picture('fish', fishbowl, { x: -112, y: -150, width: 280 });
/**
 * At 300 wide it reaches from x -46 to 254, just past the orange's left edge at -45, so moving it
 * right would bare the orange.
 */
const m4 = picture('pumpkin', pumpkin, { x: 104, y: -300, width: 300 });
const m5 = picture('cat', curled, { x: -96, y: -330, width: 310 });

const shines = clip('shines', 0.9, {
  orange: {
    scale: { 0: 1, 0.25: [1.7, 'backOut'], 0.9: 1.5 },
    angle: { 0: 0, 0.3: -14, 0.6: [14, 'sineInOut'], 0.9: [0, 'sineInOut'] },
  },
});
const orange = picture('orange', orangePicture, { ...ORANGE, width: 110 });

export default level({
  words,
  scene: [background, orange, m3, m2, m4, m5],
  mark: { x: 0, y: -30 },
  rules: [Level_1093, { m2, m3, m4, m5 }],
  clicks: { onBtn: orange },
  atTheWin: shines,
});
