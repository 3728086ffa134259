/*
 * Tempts the player to wipe a hair off the glass, though it is only a curved line drawn as a
 * picture.
 */
import { handsOff, onGlass } from '../../component/sky-ladder';
import { picture } from '../../engine';
import words from './words';

export default handsOff({
  words,
  sky: '#f7f0dc',
  disappear: false,
  temptation: [
    picture(
      'hair',
      onGlass('hair', 'M60 80C220 20 420 160 330 320S120 420 200 560T420 660', '#5a4232', 5),
      {},
    ),
  ],
});
