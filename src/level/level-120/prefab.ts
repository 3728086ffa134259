/*
 * Sets up a beach suitcase puzzle: six things lie in front of an open case, and `packing` makes
 * the level out of them. The names v1 to v6 are the ones that answer.ts puts into the case.
 */
import crab from 'noto:crab';
import hibiscus from 'noto:hibiscus';
import shell from 'noto:spiral-shell';
import sun from 'noto:sun';
import ball from 'noto:volleyball';
import {
  bottle,
  flamingo,
  openCase,
  packing,
  round,
  sock,
  sockFoot,
  thing,
  trousers,
  umbrella,
} from '../../component/suitcase';
import { picture } from '../../engine';
import { beach, colours } from '../../look';
import { tap } from '../../sound';
import words from './words';

const things = [
  thing('v1', trousers('#ffd25e', 1), -65, -248),
  thing('v2', flamingo(), -288, -290),
  thing('v3', round('ball', ball), 161, -248),
  thing('v4', bottle('#ffb35c', colours.white, sun), 313, -248),
  thing('v5', umbrella('#ffb35c'), -11, -395),
  thing('v6', sock('#f3ece0'), 266, -434),
];
/**
 * `hangsFrom` picks the sock by its index, so reordering `things` would tie the foot to something
 * else. Foot and sock have to share their colour, '#f3ece0'.
 */
const suitcase = openCase({
  colour: '#2fa8a0',
  lining: '#e8fbf4',
  stickers: [
    { frame: hibiscus, x: -172, y: 50, width: 130, angle: -10 },
    { frame: shell, x: 178, y: -40, width: 100, angle: 14 },
  ],
  hangsOut: sockFoot('#f3ece0'),
  hangsFrom: things[5],
});

const helper = picture('crab', crab, { x: -250, y: -530, width: 120 });

export default packing({
  words,
  ground: beach({ horizon: 345, palm: false }),
  helper,
  helperSound: tap,
  things,
  suitcase,
});
