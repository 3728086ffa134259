/*
 * Sets a giraffe level on a meadow with the sun at the left and no cloud.
 */
import { giraffeLevel } from '../../component/giraffe';
import { meadow } from '../../look';
import words from './words';

export default giraffeLevel({
  words,
  levelID: -652,
  ground: meadow({ horizon: -330, sun: 'left', cloud: false }),
});
