/*
 * Builds one calf level from its id, joining the words, place and scene for it.
 */
import { calfLevel } from '../../component/calf';
import { places } from './places';
import { scenes } from './scenes';
import wordsOf from './words';

export default (id: string) => {
  const index = -id - 346;
  const { place, ...scene } = scenes[index];
  return calfLevel(wordsOf(id), places[place](), scene);
};
