/*
 * Describes a castle for dropPainting in four regions: walls, roofs, sky and grass. Door, windows
 * and flag are fixed details.
 */
import { corners, curve, dropPainting, rectangle } from '../../component/drop-paint';
import { circle, line, shape } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The roofs start slightly below the wall tops, 118 against 120 at the towers and 38 against 40 in
 * the middle, so no gap shows. The flagpole's foot at 310, 140 meets the middle roof's tip at 0,
 * 140.
 */
export default dropPainting({
  words,
  fill: [1, 3, 0, 2],
  colours: ['#AAAAAA', '#516170', '#75BADD', '#52C057'],
  regions: [
    {
      outlines: [rectangle(0, -70, 300, 220), rectangle(-190, -30, 110, 300), rectangle(190, -30, 110, 300)],
      at: { x: 0, y: -20 },
      layer: 1,
    },
    {
      outlines: [
        corners('-260 118 -120 118 -190 236'),
        corners('260 118 120 118 190 236'),
        corners('-90 38 90 38 0 140'),
      ],
      at: { x: -190, y: 150 },
      layer: 2,
    },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: 0, y: 220 } },
    {
      outlines: [curve('-330 -160 -100 -140 100 -160 330 -140 330 -300 0 -320 -330 -300')],
      at: { x: -100, y: -230 },
      layer: 3,
    },
  ],
  details: [
    shape('M262 440V380Q262 330 310 330Q358 330 358 380V440Z', '#6b4326'),
    circle(120, 250, 20, '#3b4a5c'),
    circle(500, 250, 20, '#3b4a5c'),
    line('M310 140V96', INK, 6),
    shape('M312 96L360 110L312 126Z', '#e1323c'),
  ],
  ground: '#ead9c6',
});
