/*
 * Sets up a square puzzle with a parrot as its finished picture.
 */
import parrot from 'noto:parrot';
import { squarePuzzle } from '../../component/coloring';
import { box, circle, colours, drawn, forest, placed } from '../../look';
import words from './words';

const coloured = drawn(
  'parrot-painting',
  654,
  654,
  box(0, 0, 654, 654, '#9fdcf2'),
  circle(540, 110, 62, colours.yellow),
  box(0, 500, 654, 154, '#69b86a'),
  placed(parrot, 327, 340, 540),
);

/**
 * Five rows of five letters make five pieces of five squares each, and `found` has a place for
 * each of the five.
 */
export const { scene, answer } = squarePuzzle({
  words,
  ground: forest(),
  coloured,
  map: 'AABBB AACCB DACCB DDCEE DDEEE',
  found: [
    { x: -370, y: -560 },
    { x: -20, y: -160 },
    { x: 110, y: -590 },
    { x: -330, y: -120 },
    { x: -150, y: -420 },
  ],
  colours: [colours.red, colours.blue, colours.green, colours.purple, colours.orange, colours.pink],
});
