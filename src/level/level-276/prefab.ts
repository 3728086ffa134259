/*
 * Sets out a painting of five regions for dropPainting, with a face, a jewel and a few white dots
 * as details.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The last region's `at`, -138, -60, sits beside the face, whose ellipse has the higher layer, 4
 * against 2, and ends at x -104. `fill` holds each index from 0 to 4 once, as many as there are
 * colours and regions, so the three lists have to grow together. The cheeks are 35 percent opaque
 * and let the paint beneath show through.
 */
export default dropPainting({
  words,
  fill: [1, 4, 3, 0, 2],
  colours: ['#EB3C64', '#FFCD5F', '#FFD7C3', '#7D96E3', '#FFF5A6'],
  regions: [
    {
      outlines: [curve('-170 -300 -110 -130 -40 -90 40 -90 110 -130 170 -300')],
      at: { x: 0, y: -200 },
      layer: 3,
    },
    {
      outlines: [corners('-90 150 -100 240 -50 200 0 256 50 200 100 240 90 150')],
      at: { x: 0, y: 190 },
      layer: 5,
    },
    { outlines: [ellipse(0, 40, 104, 118)], at: { x: 0, y: 0 }, layer: 4 },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -240, y: 200 } },
    {
      outlines: [curve('-120 130 0 180 120 130 170 -20 150 -190 0 -120 -150 -190 -170 -20')],
      at: { x: -138, y: -60 },
      layer: 2,
    },
  ],
  details: [
    circle(270, 228, 12, INK),
    circle(350, 228, 12, INK),
    line('M282 282Q310 306 338 282', INK, 8),
    circle(258, 266, 14, 'rgba(230,80,80,.35)'),
    circle(362, 266, 14, 'rgba(230,80,80,.35)'),
    circle(310, 50, 11, '#e1323c'),
    circle(90, 90, 5, '#ffffff'),
    circle(540, 120, 6, '#ffffff'),
    circle(520, 380, 5, '#ffffff'),
    circle(80, 330, 6, '#ffffff'),
  ],
  ground: '#e4d6ec',
});
