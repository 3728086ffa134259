import { handsOff } from '../../component/sky-ladder';
import { label, node, picture } from '../../engine';
import { box, card, colours, disc, drawn } from '../../look';
import words from './words';

export default handsOff({
  words,
  sky: '#dce4cf',
  isStop: true,
  temptation: [
    node('off', {}, [
      picture('dark', drawn('dark', 750, 2000, box(0, 0, 750, 2000, 'rgba(12,14,20,.82)'))),
      picture('track', card(560, 120, '#4a5266', 60), { y: 120 }, [
        picture('knob', disc(108, colours.white), { x: -218, y: 4 }, [
          label('sign', '⏻', { size: 54, color: colours.red, style: { plain: true } }),
        ]),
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
