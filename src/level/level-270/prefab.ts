/*
 * Describes a clown's face for dropPainting: hair, nose with mouth, skin and hat, and over them
 * fixed eyes, a smile line and a white bobble.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The skin's point is moved to x -90 to stay clear of the nose, which reaches only 42 from the
 * middle. The bobble at 322, 20 is 12, 260 in region terms and so covers the hat's tip.
 */
export default dropPainting({
  words,
  fill: [1, 3, 0, 2],
  colours: ['#B496FF', '#EB1919', '#FFDCDC', '#FFD250'],
  regions: [
    {
      outlines: [
        curve('-130 90 -220 120 -270 30 -250 -70 -170 -100 -120 -20'),
        curve('130 90 220 120 270 30 250 -70 170 -100 120 -20'),
      ],
      at: { x: -210, y: 0 },
      layer: 1,
    },
    {
      outlines: [ellipse(0, -20, 42), curve('-90 -96 0 -130 90 -96 70 -150 0 -176 -70 -150')],
      at: { x: 0, y: -20 },
      layer: 3,
    },
    { outlines: [ellipse(0, -30, 160, 176)], at: { x: -90, y: -40 }, layer: 2 },
    {
      outlines: [corners('-110 110 110 110 20 268'), ellipse(0, 112, 130, 24)],
      at: { x: 10, y: 180 },
      layer: 4,
    },
  ],
  details: [
    circle(246, 262, 15, INK),
    circle(374, 262, 15, INK),
    line('M246 226V298M374 226V298', '#3f8fd6', 8),
    circle(322, 20, 20, '#ffffff'),
    line('M236 392Q310 440 384 392', '#ffffff', 8),
  ],
  ground: '#cfe6e4',
});
