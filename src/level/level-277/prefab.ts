/*
 * Arranges four regions and the details of a face for dropPainting, without a region that fills
 * the whole background.
 */
import { curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The region without a `layer` is the one behind the face here; its `at`, -164, -80, lies left of
 * the face ellipse, which ends at x -128. The short line at x 316 runs from 246 to 270 in region
 * heights, starting just above the last outline's highest point, 244.
 */
export default dropPainting({
  words,
  fill: [1, 3, 0, 2],
  colours: ['#64C8E1', '#F5DC64', '#FFD2BE', '#5A699B'],
  regions: [
    {
      outlines: [curve('-190 -290 -150 -180 -50 -150 50 -150 150 -180 190 -290 0 -320')],
      at: { x: 0, y: -230 },
      layer: 2,
    },
    {
      outlines: [curve('-150 130 0 190 150 130 196 -30 176 -200 80 -190 -80 -190 -176 -200 -196 -30')],
      at: { x: -164, y: -80 },
    },
    { outlines: [ellipse(0, 10, 128, 146)], at: { x: 0, y: -60 }, layer: 3 },
    { outlines: [curve('-190 110 -120 220 40 244 180 190 190 120 0 116')], at: { x: 0, y: 170 }, layer: 4 },
  ],
  details: [
    circle(262, 258, 13, INK),
    circle(358, 258, 13, INK),
    line('M276 326Q310 356 344 326', INK, 8),
    line('M316 34V10', '#404c73', 12),
    circle(250, 306, 16, 'rgba(230,80,80,.35)'),
    circle(370, 306, 16, 'rgba(230,80,80,.35)'),
  ],
  ground: '#f2dccb',
});
