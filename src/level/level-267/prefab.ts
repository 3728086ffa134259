/*
 * Describes a face with cap and hair for dropPainting, with eyes, smile and cheeks as fixed
 * details.
 */
import { curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The hair shows only as a rim around the face, so its point is chosen narrowly: at y -40 the face
 * reaches x -156 and the hair about -192, and -174 lies between them.
 */
export default dropPainting({
  words,
  fill: [1, 2, 0],
  colours: ['#55A0E1', '#8E3414', '#FAB4A0'],
  regions: [
    {
      outlines: [curve('-190 70 -170 190 0 236 170 190 190 70 0 110'), curve('120 84 280 60 296 96 190 130')],
      at: { x: -20, y: 170 },
      layer: 2,
    },
    { outlines: [ellipse(0, 0, 196, 200)], at: { x: -174, y: -40 } },
    {
      outlines: [curve('-140 90 0 110 140 90 156 -40 90 -170 0 -200 -90 -170 -156 -40')],
      at: { x: 0, y: -90 },
      layer: 1,
    },
  ],
  details: [
    circle(258, 290, 13, INK),
    circle(362, 290, 13, INK),
    line('M262 372Q310 412 358 372', INK, 8),
    circle(230, 346, 18, 'rgba(230,80,80,.35)'),
    circle(390, 346, 18, 'rgba(230,80,80,.35)'),
  ],
  ground: '#d9ead0',
});
