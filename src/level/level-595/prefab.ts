/*
 * Tempts with a one-button dialog and passes handsOff an extra figure, an ogre with raised arms.
 */
import ogre from 'noto:ogre';
import { dialog, handsOff } from '../../component/sky-ladder';
import { colours, person } from '../../look';
import words from './words';

/**
 * The figure starts with opacity 0, so it is in the scene without being seen.
 */
export default handsOff({
  words,
  sky: '#d8d3ec',
  isStop: true,
  extra: person(
    'devil',
    { face: ogre, shirt: colours.plum, trousers: colours.ink, arms: 'up' },
    { x: 262, y: -330, scale: 0.95, opacity: 0 },
  ),
  temptation: [dialog({ title: words.help.zh, buttons: [words.away.zh] })],
});
