import lotion from 'noto:lotion-bottle';
import tulip from 'noto:tulip';
import { brushOf, face, lipstickOf, outlines, parlour, puff, tool } from '../../component/beauty-parlour';
import { Daub } from '../../component/daub';
import { level } from '../../component/level';
import { colours, room } from '../../look';
import { sparkle } from '../../sound';
import { Level_290 } from './level';
import words from './words';

const look = {
  skin: '#ffd3ad',
  dull: '#efb792',
  hair: '#8c4a32',
  iris: '#4f9a6b',
  robe: '#f58fb0',
  lids: '#a583e0',
  cheeks: '#ff9a94',
  lips: '#e0405a',
};
const her = face(look);
const shadowRoot = outlines(true);
const items = [
  tool('puff', puff('#ffc2d1'), true),
  tool('shadow-brush', brushOf(look.lids, 17), false),
  tool('blush-brush', brushOf(look.cheeks, 32), false),
  tool('lipstick', lipstickOf(look.lips), false),
];
const { scene, rules } = parlour({
  ground: room({ wall: '#d5f0e6', window: 'none', floor: colours.wood }),
  frame: '#fff6ea',
  table: '#f3b58a',
  who: [
    her.behind,
    her.powder,
    her.features,
    her.closedEyes,
    her.shadow,
    her.openEyes,
    her.blush,
    her.paleLips,
    her.lipstick,
    her.band,
    shadowRoot,
  ],
  tools: items,
  things: [lotion, tulip],
  steps: 4,
});

export default level({
  words,
  scene,
  mark: { x: 235, y: 190 },
  rules: [
    Level_290,
    {
      ...rules,
      items,
      daubs: [her.powder, her.shadow, her.blush, her.lipstick].map((each) => each.get(Daub)),
      shadowRoot,
      daub1_bg: her.closedEyes,
      rightEye: her.openEyes,
      daub3_tempNode: her.paleLips,
      starSound: sparkle,
    },
  ],
});
