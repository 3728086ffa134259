/*
 * Sets up a frisking level in a bedroom without a window: the suspect is a teddy bear, and the
 * things are a feather, an alarm clock and a plunger.
 */
import alarmClock from 'noto:alarm-clock';
import feather from 'noto:feather';
import plunger from 'noto:plunger';
import teddyBear from 'noto:teddy-bear';
import { frisking } from '../../component/frisking';
import { bedroom } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: bedroom({ window: false }),
  suspect: { frame: teddyBear, width: 470, y: -110 },
  things: [
    { frame: feather, x: -44, y: 36 },
    { frame: alarmClock, x: 2, y: -150 },
    { frame: plunger, x: 120, y: -222 },
  ],
});
