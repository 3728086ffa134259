/*
 * Dresses one manicure customer: nailBar turns her looks into a scene and rule values, and `level`
 * joins these with Level_280 and the texts.
 */
import ring from 'noto:ring';
import rose from 'noto:rose';
import { nailBar } from '../../component/beauty-parlour';
import { level } from '../../component/level';
import { room } from '../../look';
import { Level_280 } from './level';
import words from './words';

/**
 * Three steps make list entries 0 to 2, and 2 is the one Level_280 checks off last.
 */
const { scene, rules } = nailBar({
  skin: '#f9c9a0',
  sleeve: '#5fb7a8',
  old: '#c0504f',
  ground: room({ wall: '#fde3c8', window: 'none', floor: '#a8744f' }),
  frame: '#b9a2e6',
  table: '#7fc9b8',
  things: [ring, rose],
  steps: 3,
  form: 1,
});

export default level({ words, scene, mark: { x: 250, y: 130 }, rules: [Level_280, rules] });
