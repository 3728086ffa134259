/*
 * Lays out a four-region painting for dropPainting, with stalks, eyes and a spiral added as
 * details.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The white rounds of radius 15 come before the ink rounds of 8 on the same centres, which they
 * would cover in the opposite order. The second region spans the full 620 by 560 and has no
 * `layer`; its `at`, -220, 200, is a spot that the other three outlines do not reach.
 */
export default dropPainting({
  words,
  fill: [3, 2, 1, 0],
  colours: ['#69CD91', '#FFE17D', '#F2BE96', '#D87F1E'],
  regions: [
    {
      outlines: [curve('-330 -150 -120 -130 120 -150 330 -130 330 -300 0 -320 -330 -300')],
      at: { x: 0, y: -220 },
      layer: 3,
    },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -220, y: 200 } },
    {
      outlines: [curve('-250 -130 -276 20 -240 76 -196 30 -180 -80 0 -90 200 -110 250 -150 0 -160')],
      at: { x: -220, y: -30 },
      layer: 1,
    },
    { outlines: [ellipse(40, 0, 140, 134)], at: { x: 40, y: -20 }, layer: 2 },
  ],
  details: [
    line('M66 200L44 130M96 200L104 126', '#c98a5a', 10),
    circle(44, 124, 15, '#ffffff'),
    circle(104, 120, 15, '#ffffff'),
    circle(44, 124, 8, INK),
    circle(104, 120, 8, INK),
    line('M350 280Q350 240 390 250Q430 276 396 320Q340 350 306 296Q296 214 372 196', '#8f4c0c', 12),
  ],
  ground: '#d5e5ea',
});
