/*
 * Composes a figure for dropPainting out of five regions, nearly all of them rectangles, and adds
 * the face as details.
 */
import { dropPainting, ellipse, rectangle } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * Rectangles are given by their middle and size. The first covers y 25 to 195 and the third -190
 * to 10, so they do not overlap and can share layer 2. The parts in the last region reach under
 * both, up to -185 and down to 193, which leaves no gap at the joints.
 */
export default dropPainting({
  words,
  fill: [3, 2, 0, 4, 1],
  colours: ['#DC3C73', '#551919', '#0541CD', '#2DF5F5', '#3C3737'],
  regions: [
    { outlines: [rectangle(0, 110, 230, 170)], at: { x: -90, y: 50 }, layer: 2 },
    {
      outlines: [rectangle(-170, -80, 60, 190), rectangle(170, -80, 60, 190)],
      at: { x: -170, y: -80 },
      layer: 1,
    },
    { outlines: [rectangle(0, -90, 250, 200)], at: { x: -90, y: -150 }, layer: 2 },
    { outlines: [rectangle(0, 124, 176, 84), ellipse(0, -80, 44)], at: { x: 0, y: 150 }, layer: 3 },
    {
      outlines: [
        rectangle(-66, -220, 70, 70),
        rectangle(66, -220, 70, 70),
        rectangle(0, 218, 16, 50),
        ellipse(0, 250, 22),
      ],
      at: { x: -66, y: -230 },
      layer: 1,
    },
  ],
  details: [
    circle(266, 150, 15, INK),
    circle(354, 150, 15, INK),
    line('M276 190H344', INK, 8),
    line('M310 334V360L330 372', '#ffffff', 8),
  ],
  ground: '#d9e3e0',
});
