import pigFace from 'noto:pig-face';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '家',
  parts: [
    ['宀', 0, 33, 100, 34],
    ['豕', 0, -16, 100, 68],
  ],
  clue: pigFace,
  ground: '#f8d3cf',
  errorV1: 36,
});
