/*
 * Describes a dog's face as five areas of colour with fixed line work for eyes, mouth and tongue,
 * and hands it to dropPainting. Areas are measured from the middle with y upwards, details from
 * the upper left corner with y downwards.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line, shape } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * Colours and regions go by the same index, and fill names each index from 0 to 4 once, so adding
 * a region means changing all three. The ears and the nose are one region and share a colour.
 */
export default dropPainting({
  words,
  fill: [3, 0, 1, 4, 2],
  colours: ['#3BD7B8', '#FFB468', '#3C321E', '#B45A32', '#8AD7E3'],
  regions: [
    {
      outlines: [curve('-150 -150 0 -190 150 -150 180 -230 0 -276 -180 -230')],
      at: { x: 100, y: -208 },
      layer: 4,
    },
    { outlines: [ellipse(0, -60, 96, 90)], at: { x: 0, y: -120 }, layer: 2 },
    {
      outlines: [
        curve('-130 150 -220 130 -250 -20 -200 -130 -150 -60'),
        curve('130 150 220 130 250 -20 200 -130 150 -60'),
        ellipse(0, -16, 38, 26),
      ],
      at: { x: -204, y: 20 },
      layer: 3,
    },
    {
      outlines: [curve('-130 150 0 200 130 150 176 20 140 -130 0 -170 -140 -130 -176 20')],
      at: { x: 0, y: 120 },
      layer: 1,
    },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -260, y: 230 } },
  ],
  details: [
    circle(246, 226, 15, INK),
    circle(374, 226, 15, INK),
    line('M310 322V346M310 346Q286 372 262 354M310 346Q334 372 358 354', INK, 7),
    shape('M296 366H326Q330 404 311 406Q292 404 296 366Z', '#ee6a7a'),
  ],
  ground: '#f0ddc5',
});
