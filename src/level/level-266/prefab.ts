/*
 * Describes a morning landscape for dropPainting: sky, hills and a sun with a face.
 */
import { corners, curve, dropPainting, ellipse } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The sun's centre at 160, 150 is 310 + 160 = 470 and 280 - 150 = 130 for the details, which is
 * where its eyes and smile are gathered. Move one and the other has to follow.
 */
export default dropPainting({
  words,
  fill: [1, 2, 0],
  colours: ['#60D5FF', '#61DC91', '#FFC15D'],
  regions: [
    { outlines: [corners('-330 -300 330 -300 330 300 -330 300')], at: { x: -200, y: 180 } },
    {
      outlines: [curve('-420 -320 0 -340 420 -320 420 -80 160 30 0 -40 -160 -100 -330 -20 -420 40')],
      at: { x: 0, y: -180 },
      layer: 1,
    },
    { outlines: [ellipse(160, 150, 80)], at: { x: 160, y: 150 }, layer: 2 },
  ],
  details: [circle(446, 122, 7, INK), circle(494, 122, 7, INK), line('M450 146Q470 164 490 146', INK, 6)],
  ground: '#e9dfc9',
  isGuided: true,
});
