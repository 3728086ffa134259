/*
 * Describes a penguin for dropPainting. Beak and feet form one region in one colour, while the
 * white belly and the eyes are fixed details.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, oval } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The body's point at y 180 is above the beak, which ends at 92, and above the eyes at 130, so it
 * rests on plain body colour.
 */
export default dropPainting({
  words,
  fill: [1, 2, 0],
  colours: ['#E1AF69', '#A0DCFF', '#191F51'],
  regions: [
    {
      outlines: [corners('-34 92 34 92 0 46'), ellipse(-66, -206, 52, 20), ellipse(66, -206, 52, 20)],
      at: { x: 0, y: 80 },
      layer: 3,
    },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -240, y: 170 } },
    {
      outlines: [curve('0 220 96 180 120 60 150 -80 110 -196 0 -214 -110 -196 -150 -80 -120 60 -96 180')],
      at: { x: 0, y: 180 },
      layer: 1,
    },
  ],
  details: [
    oval(310, 340, 84, 122, '#ffffff'),
    circle(272, 150, 22, '#ffffff'),
    circle(348, 150, 22, '#ffffff'),
    circle(276, 152, 11, INK),
    circle(344, 152, 11, INK),
  ],
  ground: '#cfe0ea',
});
