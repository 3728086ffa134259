/*
 * Imitates a phone's power-off screen as the temptation: a dark sheet with a slider track, a knob
 * and a text.
 */
import { handsOff } from '../../component/sky-ladder';
import { label, node, picture } from '../../engine';
import { box, card, colours, disc, drawn, line } from '../../look';
import words from './words';

/**
 * An open ring with a stroke in its gap, drawn once here and laid on the knob below.
 */
const power = drawn('power', 64, 64, line('M20 15A23 23 0 1 0 44 15M32 6V30', colours.red, 8));

/**
 * The knob is 108 wide at x -218, so it ends at -272, 8 short of the track's left end at -280. The
 * text begins at -140, clear of the knob's right edge at -164.
 */
export default handsOff({
  words,
  sky: '#dce4cf',
  isStop: true,
  temptation: [
    node('off', {}, [
      picture('dark', drawn('dark', 750, 2000, box(0, 0, 750, 2000, 'rgba(12,14,20,.82)'))),
      picture('track', card(560, 120, '#4a5266', 60), { y: 120 }, [
        picture('knob', disc(108, colours.white), { x: -218, y: 4 }, [picture('sign', power, { y: 2 })]),
        label('text', words.slide.zh, {
          x: 50,
          y: 4,
          width: 380,
          height: 70,
          size: 42,
          color: colours.white,
        }),
      ]),
    ]),
  ],
});
