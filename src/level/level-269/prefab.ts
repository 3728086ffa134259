/*
 * Describes a steam engine for dropPainting in four regions: body, wheels, lit window with lamp,
 * and chimney with roof. No region covers the background, so ground is what shows around the
 * engine.
 */
import { corners, dropPainting, ellipse, rectangle } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

/**
 * The grey hubs are details and have to sit on the wheels: the large wheel at 178, -126 becomes
 * 310 + 178 = 488 and 280 + 126 = 406.
 */
export default dropPainting({
  words,
  fill: [1, 2, 3, 0],
  colours: ['#3282DC', '#32393B', '#FFB964', '#7D2D28'],
  regions: [
    {
      outlines: [rectangle(-40, -20, 330, 150), rectangle(180, 30, 150, 250)],
      at: { x: -100, y: -20 },
      layer: 1,
    },
    {
      outlines: [ellipse(-140, -140, 62), ellipse(0, -140, 62), ellipse(178, -126, 78)],
      at: { x: 178, y: -110 },
      layer: 3,
    },
    { outlines: [rectangle(180, 74, 88, 84), ellipse(-216, 26, 26)], at: { x: 180, y: 74 }, layer: 4 },
    {
      outlines: [
        corners('-170 54 -90 54 -70 190 -190 190'),
        rectangle(180, 172, 210, 36),
        corners('-206 -60 -206 -190 -290 -190'),
      ],
      at: { x: -130, y: 130 },
      layer: 2,
    },
  ],
  details: [
    circle(170, 420, 20, '#8d99a3'),
    circle(310, 420, 20, '#8d99a3'),
    circle(488, 406, 26, '#8d99a3'),
    circle(210, 50, 26, '#ffffff'),
    circle(256, 26, 18, '#ffffff'),
    line('M20 486H600', '#8d6a4a', 10),
  ],
  ground: '#e7dfc0',
});
