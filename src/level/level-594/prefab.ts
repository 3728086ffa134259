/*
 * Draws a crack with onGlass and hands it to handsOff as the temptation.
 */
import { handsOff, onGlass } from '../../component/sky-ladder';
import { picture } from '../../engine';
import words from './words';

/**
 * The path holds six strokes that each start at 250, 340; moving the centre of the crack means
 * changing all six starts.
 */
export default handsOff({
  words,
  sky: '#cfe6df',
  disappear: false,
  temptation: [
    picture(
      'crack',
      onGlass(
        'crack',
        'M250 340L180 200L210 120L130 20M250 340L380 250L400 160L480 130M250 340L330 470L300 560L360 690M250 340L120 420L90 520L10 560M250 340L150 330L60 280M250 340L370 360L490 420',
        '#5b6b78',
        5,
      ),
      {},
    ),
  ],
});
