import penguin from 'noto:penguin';
import snowmanWithoutSnow from 'noto:snowman-without-snow';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { paper, snow } from '../../look';
import words from './words';

export default jigsaw({
  words,
  ground: paper({ colour: '#dbe9f2', pattern: 'dots' }),
  scene: [
    snow({ horizon: 20 }),
    picture('penguin', penguin, { x: -90, y: -60, width: 150 }),
    picture('snowman-without-snow', snowmanWithoutSnow, { x: 80, y: -50, width: 190 }),
  ],
  cut: shards([50, 12], [16, 40], [84, 40], [50, 48], [18, 84], [52, 86], [86, 84]),
});
