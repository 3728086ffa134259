/*
 * Describes a painting of four regions, with eyes and a mouth as line work on top, and exports
 * what dropPainting makes of it.
 */
import { curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * Regions are measured from the middle with y upwards, details from the top left with y downwards,
 * so region point x, y is detail point 310 + x, 280 - y. The eye at 226, 238 is thus -84, 42,
 * inside the big ellipse of 206 by 186.
 */
export default dropPainting({
  words,
  fill: [2, 3, 1, 0],
  colours: ['#8EC3CF', '#6C3431', '#E6B286', '#CD7A32'],
  regions: [
    {
      outlines: [curve('-170 -150 0 -196 170 -150 190 -220 0 -262 -190 -220', 8)],
      at: { x: 120, y: -204 },
      layer: 4,
    },
    {
      outlines: [ellipse(0, 10, 42, 28), ellipse(-142, 158, 34), ellipse(142, 158, 34)],
      at: { x: 0, y: 14 },
      layer: 3,
    },
    { outlines: [ellipse(0, -36, 108, 84)], at: { x: 0, y: -80 }, layer: 2 },
    {
      outlines: [ellipse(0, 0, 206, 186), ellipse(-146, 156, 66), ellipse(146, 156, 66)],
      at: { x: -150, y: 20 },
      layer: 1,
    },
  ],
  details: [
    circle(226, 238, 14, INK),
    circle(394, 238, 14, INK),
    line('M310 300V330M310 330Q286 356 262 338M310 330Q334 356 358 338', INK, 7),
  ],
  ground: '#dfe6ce',
});
