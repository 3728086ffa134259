/*
 * Describes a farm jigsaw: a meadow with three figures, cut by the shared tangram pattern.
 */
import cow from 'noto:cow';
import rooster from 'noto:rooster';
import tractor from 'noto:tractor';
import { jigsaw, tangram } from '../../component/jigsaw';
import { picture } from '../../engine';
import { meadow, paper } from '../../look';
import words from './words';

/**
 * The cow ends at x -60 + 95 = 35 and the tractor begins there too, at 110 - 75.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#d6ecc9', pattern: 'dots' }),
  scene: [
    meadow({ horizon: 20 }),
    picture('cow', cow, { x: -60, y: -90, width: 190 }),
    picture('rooster', rooster, { x: 130, y: -120, width: 100 }),
    picture('tractor', tractor, { x: 110, y: 60, width: 150 }),
  ],
  cut: tangram,
});
