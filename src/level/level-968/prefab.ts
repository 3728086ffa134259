/*
 * Describes a jigsaw of sea animals, cut by shards from seven pairs of its own instead of the
 * shared tangram pattern.
 */
import crab from 'noto:crab';
import octopus from 'noto:octopus';
import tropicalFish from 'noto:tropical-fish';
import whale from 'noto:whale';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { paper, sea } from '../../look';
import words from './words';

/**
 * The scene is listed back to front. The whale spans x -145 to 85 and the fish 55 to 165, so the
 * later fish lies on top where they meet.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#cfe7f2', pattern: 'waves' }),
  scene: [
    sea({ horizon: -130 }),
    picture('whale', whale, { x: -30, y: 90, width: 230 }),
    picture('tropical-fish', tropicalFish, { x: 110, y: -40, width: 110 }),
    picture('octopus', octopus, { x: -110, y: -100, width: 120 }),
    picture('crab', crab, { x: 90, y: -150, width: 80 }),
  ],
  cut: shards([20, 20], [70, 14], [46, 46], [84, 52], [16, 66], [50, 84], [88, 88]),
});
