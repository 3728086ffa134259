/*
 * Describes an owl for dropPainting as five regions to colour and fixed details on top. Regions
 * are measured from the middle with y upwards, details from the top left with y downwards: the eye
 * at 252 178 lies at -58 102 among the regions. The two wings are one region with two outlines.
 * Each at point lies in its own region, clear of those with a higher layer. fill names each index
 * from 0 to 4 once, so it has to grow along with colours and regions.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line, shape } from '../../look';
import { DropPaintTemplate } from './level';
import words from './words';

/**
 * For pupils and feathers, which are details and not among the colours to fill in.
 */
const INK = '#2b211c';

/** An owl on its branch. */
export default dropPainting({
  words,
  rules: DropPaintTemplate,
  fill: [3, 0, 1, 4, 2],
  colours: ['#CDC6BA', '#E4B68A', '#393531', '#CE8A5D', '#8AD7E3'],
  regions: [
    { outlines: [corners('-310 -170 310 -190 310 -236 -310 -220')], at: { x: -230, y: -200 }, layer: 4 },
    { outlines: [ellipse(0, -70, 84, 104)], at: { x: 0, y: -80 }, layer: 3 },
    {
      outlines: [
        curve('-112 70 -176 0 -166 -110 -120 -160 -96 -60'),
        curve('112 70 176 0 166 -110 120 -160 96 -60'),
      ],
      at: { x: -140, y: -50 },
      layer: 3,
    },
    {
      outlines: [curve('-136 226 -60 190 60 190 136 226 150 90 132 -60 90 -180 -90 -180 -132 -60 -150 90')],
      at: { x: 0, y: 164 },
      layer: 2,
    },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -250, y: 210 } },
  ],
  details: [
    circle(252, 178, 50, '#ffffff') + circle(368, 178, 50, '#ffffff'),
    circle(262, 182, 26, INK) + circle(358, 182, 26, INK),
    circle(254, 172, 9, '#ffffff') + circle(350, 172, 9, '#ffffff'),
    shape('M292 206H328L310 246Z', '#f2a93b'),
    line(
      'M262 320l11 12l11 -12M299 320l11 12l11 -12M336 320l11 12l11 -12M280 362l11 12l11 -12M318 362l11 12l11 -12',
      INK,
      6,
    ),
    line('M266 462V486M284 462V486M336 462V486M354 462V486', '#f2a93b', 10),
  ],
  ground: '#dfe8d2',
});
