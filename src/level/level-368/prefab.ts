/*
 * Sets up a line-up of three animals, each with a shadow underfoot and one thing hidden in its
 * belly.
 */
import magpie from 'noto:black-bird';
import chipmunk from 'noto:chipmunk';
import coin from 'noto:coin';
import fish from 'noto:fish';
import raccoon from 'noto:raccoon';
import ring from 'noto:ring';
import { lineUp } from '../../component/frisking';
import { picture } from '../../engine';
import { drawn, hall, oval } from '../../look';
import words from './words';

/**
 * One drawing serves all three shadows; the width of each picture fits it to its animal.
 */
const shade = drawn('shade', 240, 44, oval(120, 22, 118, 20, 'rgba(80,50,30,.18)'));

/**
 * Secrets are matched to figures by place, not by index: the ring at x 225 lies in the chipmunk,
 * which is figures[2].
 */
export default lineUp({
  words,
  ground: hall({ horizon: 0 }),
  figures: [
    { frame: magpie, x: -235, y: 40, width: 230 },
    { frame: raccoon, x: -30, y: -170, width: 330 },
    { frame: chipmunk, x: 225, y: 40, width: 240 },
  ],
  underfoot: [
    picture('shade0', shade, { x: -245, y: -62, width: 150 }),
    picture('shade1', shade, { x: -30, y: -282, width: 310 }),
    picture('shade2', shade, { x: 225, y: -72, width: 220 }),
  ],
  // Everybody has something in there, but only one of them has the ring.
  secrets: [
    { frame: ring, x: 225, y: 0, width: 66 },
    { frame: coin, x: -240, y: 30, width: 60 },
    { frame: fish, x: -30, y: -185, width: 96 },
  ],
});
