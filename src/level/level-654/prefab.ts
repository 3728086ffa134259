/*
 * Sets a giraffe level in the snow, under a light blue sky.
 */
import { giraffeLevel } from '../../component/giraffe';
import { snow } from '../../look';
import words from './words';

export default giraffeLevel({ words, levelID: -654, ground: snow({ horizon: -330 }), sky: '#bfe3f5' });
