/*
 * Sets up a square puzzle whose finished picture is a butterfly above a yellow ground.
 */
import butterfly from 'noto:butterfly';
import { squarePuzzle } from '../../component/coloring';
import { box, circle, colours, drawn, meadow, placed } from '../../look';
import words from './words';

const coloured = drawn(
  'butterfly-painting',
  654,
  654,
  box(0, 0, 654, 654, '#bfe8c9'),
  circle(540, 110, 62, '#ffffff'),
  box(0, 500, 654, 154, '#f7d774'),
  placed(butterfly, 327, 340, 540),
);

/**
 * Each letter of the map is one board on a grid of five by five; four letters need four places in
 * `found`.
 */
export const { scene, answer } = squarePuzzle({
  words,
  ground: meadow({ trees: 'none', flowers: false }),
  coloured,
  map: 'AAABB AAABB CCCBB CCDDD CCDDD',
  found: [
    { x: -360, y: -480 },
    { x: 60, y: -560 },
    { x: -250, y: -150 },
    { x: -24, y: -20 },
  ],
  colours: [colours.red, colours.blue, colours.green, colours.purple, colours.orange, colours.pink],
});
