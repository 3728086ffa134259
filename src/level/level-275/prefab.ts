/*
 * Feeds dropPainting four regions and, as details, a door with crossed bars and a pale roof edge.
 */
import { corners, curve, dropPainting, rectangle } from '../../component/drop-paint';
import { line, shape } from '../../look';
import words from './words';

/**
 * The last line follows the upper edge of the second region and must move with it: 130, 240 in the
 * details is -180, 40 there, and 310, 70 is 0, 210. The crossed bars join the corners of the pale
 * door, so they have to come after it to be seen.
 */
export default dropPainting({
  words,
  fill: [3, 2, 0, 1],
  colours: ['#64D2FA', '#8C281E', '#AAFFFF', '#32965A'],
  regions: [
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -240, y: 200 } },
    {
      outlines: [corners('-180 -160 180 -160 180 40 110 160 0 210 -110 160 -180 40')],
      at: { x: -140, y: -40 },
      layer: 1,
    },
    {
      outlines: [rectangle(0, 100, 76, 64), rectangle(-110, 0, 56, 60), rectangle(110, 0, 56, 60)],
      at: { x: 0, y: 100 },
      layer: 2,
    },
    {
      outlines: [curve('-330 -140 -100 -120 120 -150 330 -130 330 -300 0 -320 -330 -300')],
      at: { x: 0, y: -230 },
      layer: 3,
    },
  ],
  details: [
    shape('M250 440V330H370V440Z', '#f4ead8'),
    line('M250 330L370 440M370 330L250 440', '#b04a3c', 9),
    line('M130 240L200 120L310 70L420 120L490 240', '#f4ead8', 14),
  ],
  ground: '#efdcc0',
});
