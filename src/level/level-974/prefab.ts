/*
 * Describes a beach jigsaw with three figures, cut by the shared tangram pattern.
 */
import beachWithUmbrella from 'noto:beach-with-umbrella';
import crab from 'noto:crab';
import sailboat from 'noto:sailboat';
import { jigsaw, tangram } from '../../component/jigsaw';
import { picture } from '../../engine';
import { beach, paper } from '../../look';
import words from './words';

/**
 * The umbrella picture reaches x 75, while crab and sailboat both begin at 70, so they overlap its
 * width by only 5 units.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#cdeae4', pattern: 'waves' }),
  scene: [
    beach({ horizon: 40 }),
    picture('beach-with-umbrella', beachWithUmbrella, { x: -40, y: -60, width: 230 }),
    picture('crab', crab, { x: 120, y: -140, width: 100 }),
    picture('sailboat', sailboat, { x: 120, y: 70, width: 100 }),
  ],
  cut: tangram,
});
