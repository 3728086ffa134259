import ogre from 'noto:ogre';
import { dialog, handsOff } from '../../component/sky-ladder';
import { picture } from '../../engine';
import words from './words';

export default handsOff({
  words,
  sky: '#d8d3ec',
  isStop: true,
  extra: picture('devil', ogre, { x: 262, y: -232, width: 150, opacity: 0 }),
  temptation: [dialog({ title: words.help.zh, buttons: [words.away.zh] })],
});
