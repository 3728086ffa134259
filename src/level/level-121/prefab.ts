/*
 * Sets up a winter suitcase puzzle with six things, a penguin as helper and snow as the ground.
 * `packing` joins them into the level, and answer.ts refers to the things by the names given here.
 */
import hot from 'noto:hot-beverage';
import penguin from 'noto:penguin';
import mountain from 'noto:snow-capped-mountain';
import snowflake from 'noto:snowflake';
import {
  boot,
  bottle,
  hat,
  openCase,
  otherSock,
  packing,
  skis,
  thing,
  trousers,
} from '../../component/suitcase';
import { picture } from '../../engine';
import { box, colours, row, snow } from '../../look';
import { quack } from '../../sound';
import words from './words';

const things = [
  thing('v1', trousers('#ff9d7a'), -246, -290),
  thing('v2', boot('#f7b24a'), -19, -290),
  thing('v3', bottle('#ff8f8f', colours.steel, hot), 132, -248),
  thing('v4', hat('#f0799f'), 279, -206),
  thing('v5', otherSock('#ffc46b'), 279, -342),
  thing('v6', skis('#ff8a5c'), -70, -470),
];
/**
 * Two ski ends stick out, at x -180 and -144; each is 27 wide, which leaves a gap of 9. Their
 * colour repeats that of the skis, v6.
 */
const suitcase = openCase({
  colour: '#c9504c',
  lining: '#eaf6ff',
  stickers: [
    { frame: mountain, x: -172, y: 40, width: 150, angle: -6 },
    { frame: snowflake, x: 178, y: -40, width: 96, angle: 10 },
  ],
  hangsOut: row(2, (i) => box(-180 + i * 36, 0, 27, 74, '#ff8a5c', 13)),
});

const helper = picture('penguin', penguin, { x: 300, y: -525, width: 120 });

export default packing({
  words,
  ground: snow({ horizon: 190 }),
  helper,
  helperSound: quack,
  things,
  suitcase,
});
