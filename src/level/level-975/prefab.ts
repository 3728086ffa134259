/*
 * Describes a fairy-tale jigsaw on a moonless night, cut by shards.
 */
import castle from 'noto:castle';
import dragon from 'noto:dragon';
import unicorn from 'noto:unicorn';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { night, paper } from '../../look';
import words from './words';

/**
 * The castle reaches x 100, the dragon begins at 63 and the unicorn at 60; both come later in the
 * list and so lie over the castle's edge.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#e2d4ee', pattern: 'dots' }),
  scene: [
    night({ moon: false }),
    picture('castle', castle, { x: -20, y: 10, width: 240 }),
    picture('dragon', dragon, { x: 128, y: 136, width: 130 }),
    picture('unicorn', unicorn, { x: 120, y: -166, width: 120 }),
  ],
  cut: shards([30, 12], [78, 20], [14, 44], [52, 46], [88, 60], [26, 84], [64, 88]),
});
