/*
 * Tempts the player with a cat to stroke instead of a dialog to close.
 */
import pawPrints from 'noto:paw-prints';
import smilingCatWithHeartEyes from 'noto:smiling-cat-with-heart-eyes';
import { handsOff } from '../../component/sky-ladder';
import { picture } from '../../engine';
import words from './words';

/**
 * The cat spans x 330 to 630, far to the right of the paws at -230.
 */
export default handsOff({
  words,
  sky: '#c9ecff',
  disappear: false,
  temptation: [
    picture('paws', pawPrints, { x: -230, y: 120, width: 110 }),
    picture('cat', smilingCatWithHeartEyes, { x: 480, width: 300 }),
  ],
});
