import dropping from 'noto:pile-of-poo';
import { beating, frogAndFlies, pond, seat, swarm } from '../../component/frog';
import { level } from '../../component/level';
import { clip, picture } from '../../engine';
import { toot } from '../../sound';
import words from './words';

/** One sits behind the frog, and only comes out now and then. */
const SHY = { x: 10, y: -415 };
const hides = clip(
  'hides',
  8,
  {
    '.': {
      // Both ways lead round the tongue, which would catch it at rest.
      x: {
        0: SHY.x,
        2.6: SHY.x,
        3.2: [230, 'sineOut'],
        4: [20, 'sineInOut'],
        6.8: 20,
        7.4: [230, 'sineInOut'],
        8: [SHY.x, 'sineIn'],
      },
      y: {
        0: SHY.y,
        2.6: SHY.y,
        3.2: [-260, 'sineInOut'],
        4: [-10, 'sineOut'],
        6.8: -10,
        7.4: [-260, 'sineInOut'],
        8: [SHY.y, 'quadIn'],
      },
    },
    'buzz/wings': { scaleY: beating(8) },
  },
  0,
);

const flies = swarm([
  { x: -285, y: 30 },
  { x: -140, y: 125 },
  { ...SHY, way: hides },
  { x: 165, y: 110 },
  { x: 290, y: -20 },
]);
const { scene, rules } = frogAndFlies(flies, dropping, toot);

export default level({
  words,
  scene: [pond(), picture('seat', seat, { y: -440 }), ...scene],
  rules: [...rules],
});
