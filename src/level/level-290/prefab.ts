/*
 * Sets up one make-up customer: salon builds the scene and rule values from her looks, and `level`
 * combines them with Level_290 and the texts.
 */
import lotion from 'noto:lotion-bottle';
import tulip from 'noto:tulip';
import { salon } from '../../component/beauty-parlour';
import { level } from '../../component/level';
import { colours, room } from '../../look';
import { Level_290 } from './level';
import words from './words';

/**
 * `order` has to agree with the thresholds in Level_290, which go by position: 0.9 for powder, 1
 * for blush.
 */
const { scene, rules, paleLips } = salon({
  look: {
    skin: '#ffd3ad',
    hair: '#8c4a32',
    iris: '#4f9a6b',
    robe: '#f58fb0',
    lids: '#a583e0',
    cheeks: '#ff8a84',
    lips: '#e0405a',
  },
  ground: room({ wall: '#d5f0e6', window: 'none', floor: colours.wood }),
  frame: '#fff6ea',
  table: '#f3b58a',
  things: [lotion, tulip],
  order: ['powder', 'shadow', 'blush', 'lipstick'],
  steps: 4,
});

/**
 * The lipstick is at index 3 in `order`, hence the pale lips go to daub 3.
 */
export default level({
  words,
  scene,
  mark: { x: 250, y: 130 },
  rules: [Level_290, { ...rules, daub3_tempNode: paleLips }],
});
