/*
 * Sets up a square puzzle with a desert island as its finished picture.
 */
import desertIsland from 'noto:desert-island';
import { squarePuzzle } from '../../component/coloring';
import { box, circle, colours, drawn, placed, sea } from '../../look';
import words from './words';

const coloured = drawn(
  'desert-island-painting',
  654,
  654,
  box(0, 0, 654, 654, '#ffd9b0'),
  circle(540, 110, 62, '#fff08a'),
  box(0, 500, 654, 154, '#58b7dc'),
  placed(desertIsland, 327, 340, 540),
);

/**
 * Six letters cut the 25 squares into uneven pieces, from three squares for C to six for A, with
 * six places in `found`. The water around has the same blue as the sea in the painting.
 */
export const { scene, answer } = squarePuzzle({
  words,
  ground: sea({ water: '#58b7dc' }),
  coloured,
  map: 'AAAAB ACCBB ACDDB EEDFF EEDFF',
  found: [
    { x: -350, y: -330 },
    { x: 90, y: -600 },
    { x: -370, y: -590 },
    { x: -60, y: -90 },
    { x: 70, y: -240 },
    { x: -130, y: -580 },
  ],
  colours: [colours.red, colours.blue, colours.green, colours.purple, colours.orange, colours.pink],
});
