/*
 * Describes a street jigsaw with a bus and a dog, cut by shards.
 */
import bus from 'noto:bus';
import dog from 'noto:dog';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { paper, street } from '../../look';
import words from './words';

/**
 * The bus reaches x 105 and the dog begins at 85; listed later, the dog stands in front.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#f2e2bc', pattern: 'dots' }),
  scene: [
    street({ horizon: 20 }),
    picture('bus', bus, { x: -20, y: -70, width: 250 }),
    picture('dog', dog, { x: 130, y: -150, width: 90 }),
  ],
  cut: shards([20, 14], [62, 16], [90, 46], [44, 44], [12, 62], [40, 86], [80, 84]),
});
