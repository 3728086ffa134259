/*
 * Sets a giraffe level in the desert, under a pale yellow sky.
 */
import { giraffeLevel } from '../../component/giraffe';
import { desert } from '../../look';
import words from './words';

export default giraffeLevel({ words, levelID: -651, ground: desert({ horizon: -330 }), sky: '#ffe9bd' });
