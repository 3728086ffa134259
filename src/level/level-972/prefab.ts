/*
 * Describes a forest jigsaw with three figures, cut by the shared tangram pattern.
 */
import fox from 'noto:fox';
import mushroom from 'noto:mushroom';
import owl from 'noto:owl';
import { jigsaw, tangram } from '../../component/jigsaw';
import { picture } from '../../engine';
import { forest, paper } from '../../look';
import words from './words';

/**
 * The fox ends at x 15 and the owl begins at 45, so their order in the list hardly matters.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#e9dfc2', pattern: 'waves' }),
  scene: [
    forest(),
    picture('fox', fox, { x: -70, y: -100, width: 170 }),
    picture('owl', owl, { x: 110, y: 60, width: 130 }),
    picture('mushroom', mushroom, { x: 120, y: -140, width: 90 }),
  ],
  cut: tangram,
});
