import houseWithGarden from 'noto:house-with-garden';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '安',
  parts: [
    ['宀', 0, 32, 100, 36],
    ['女', 0, -17, 100, 66],
  ],
  clue: houseWithGarden,
  ground: '#cfe6df',
});
