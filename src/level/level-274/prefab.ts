/*
 * Hands dropPainting four regions, and as details a face on a dark band and a yellow round.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The first region joins three outlines under one `at`, which lies in the first of them; the other
 * two mirror each other, ending at x -206 and 206. The band is 44 thick around y 160, so it covers
 * 138 to 182. The eyes must come after it, or it would hide them.
 */
export default dropPainting({
  words,
  fill: [1, 0, 3, 2],
  colours: ['#466496', '#FFDCC8', '#D2E1FF', '#E1323C'],
  regions: [
    {
      outlines: [
        curve('-80 20 80 20 96 -120 84 -250 -84 -250 -96 -120'),
        curve('-84 0 -60 24 -170 150 -206 128'),
        curve('84 0 60 24 170 150 206 128'),
      ],
      at: { x: 0, y: -190 },
      layer: 2,
    },
    { outlines: [ellipse(0, 104, 88, 92)], at: { x: 0, y: 60 }, layer: 3 },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -240, y: -40 } },
    {
      outlines: [curve('-70 40 70 40 190 -90 240 -250 0 -210 -240 -250 -190 -90')],
      at: { x: 170, y: -170 },
      layer: 1,
    },
  ],
  details: [
    line('M234 160H386', '#2b3f63', 44),
    circle(276, 160, 14, '#ffffff'),
    circle(344, 160, 14, '#ffffff'),
    circle(276, 160, 7, INK),
    circle(344, 160, 7, INK),
    line('M286 216Q312 234 338 214', INK, 7),
    circle(310, 338, 30, '#ffd25a'),
  ],
  ground: '#f0e0c4',
});
