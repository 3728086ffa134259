/*
 * Paints a red button on a grey plate and gives it to handsOff as the temptation.
 */
import { handsOff } from '../../component/sky-ladder';
import { picture } from '../../engine';
import { box, drawn, oval } from '../../look';
import words from './words';

/**
 * Later shapes cover earlier ones: the darker copies of plate and button lie 14 and 26 units lower
 * and show as rims.
 */
export default handsOff({
  words,
  sky: '#d3e4f2',
  isStop: true,
  temptation: [
    picture(
      'button',
      drawn(
        'redButton',
        420,
        330,
        box(0, 130, 420, 200, '#8d99a3', 50),
        box(0, 116, 420, 200, '#aeb8c1', 50),
        oval(210, 130, 150, 90, '#9c2a22'),
        oval(210, 104, 150, 90, '#e1483c'),
        oval(160, 72, 46, 20, '#f28a80'),
      ),
      {},
    ),
  ],
});
