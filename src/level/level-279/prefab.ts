/*
 * Builds a sea scene for dropPainting from five regions, with a skull, crossed bones and three
 * portholes as details.
 */
import { corners, curve, dropPainting, rectangle } from '../../component/drop-paint';
import { circle, line } from '../../look';
import words from './words';

const INK = '#3b2a20';

/**
 * The rectangle of 40 by 330 around 0, 90 runs from y -75 to 255. Its foot is tucked behind the
 * hull, whose upper edge is at -60, and most of it lies behind the sail, whose points reach 230.
 * `at` 0, 242 therefore aims at the short piece that sticks out on top.
 */
export default dropPainting({
  words,
  fill: [3, 2, 0, 4, 1],
  colours: ['#D28C3C', '#1ED2F0', '#BE3228', '#FFB99B', '#462305'],
  regions: [
    { outlines: [curve('-230 -60 230 -60 180 -190 -180 -190')], at: { x: 0, y: -100 }, layer: 2 },
    {
      outlines: [curve('-330 -150 -200 -130 -60 -160 80 -130 220 -160 330 -130 330 -300 0 -330 -330 -300')],
      at: { x: 0, y: -230 },
      layer: 4,
    },
    { outlines: [curve('-140 210 30 230 140 200 150 20 20 -20 -150 20')], at: { x: 60, y: 110 }, layer: 3 },
    { outlines: [corners('-310 -280 310 -280 310 280 -310 280')], at: { x: -250, y: 210 } },
    { outlines: [rectangle(0, 90, 40, 330), rectangle(170, 0, 36, 130)], at: { x: 0, y: 242 }, layer: 1 },
  ],
  details: [
    circle(310, 170, 34, '#fff6e6'),
    circle(298, 164, 8, INK),
    circle(322, 164, 8, INK),
    line('M282 222L338 250M338 222L282 250', '#fff6e6', 10),
    circle(210, 380, 16, '#462305'),
    circle(310, 384, 16, '#462305'),
    circle(410, 380, 16, '#462305'),
  ],
  ground: '#d3e2cf',
});
