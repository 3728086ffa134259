/*
 * Sets up a safari suitcase puzzle with four things, one of them a small case, and a zebra as
 * helper. `packing` builds the level, and answer.ts uses the names v1 to v4.
 */
import elephant from 'noto:elephant';
import lion from 'noto:lion';
import zebra from 'noto:zebra';
import { giraffe, openCase, packing, smallCase, thing, trousers, umbrella } from '../../component/suitcase';
import { picture } from '../../engine';
import { line, meadow, oval } from '../../look';
import { gallop } from '../../sound';
import words from './words';

const things = [
  thing('v1', trousers('#f2b27a'), -246, -290),
  thing('v2', giraffe(), -11, -332),
  thing('v3', smallCase('#ff9fb5'), 182, -290),
  thing('v4', umbrella('#ffa86b', 3, true), 325, -290),
];
/**
 * The strap and its tag are two pieces of markup joined into one string. The strap ends at y 56
 * and the tag begins at 49, so they overlap without a gap.
 */
const suitcase = openCase({
  colour: '#4f8f5b',
  lining: '#fff6df',
  stickers: [
    { frame: lion, x: -172, y: 30, width: 130, angle: -8 },
    { frame: elephant, x: 178, y: -30, width: 130, angle: 8 },
  ],
  hangsOut: line('M40 0V56', '#ffd05e', 15) + oval(40, 66, 13, 17, '#c98436'),
});

const helper = picture('zebra', zebra, { x: -230, y: -515, width: 150 });

export default packing({
  words,
  ground: meadow({
    horizon: 345,
    sky: '#ffd9a8',
    grass: '#e6c57a',
    trees: 'none',
    flowers: false,
    sun: 'none',
  }),
  helper,
  helperSound: gallop,
  things,
  suitcase,
});
