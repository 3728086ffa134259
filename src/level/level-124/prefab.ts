/*
 * Sets up the suitcase puzzle for a night away, with six things on a bedroom floor and a dog as
 * helper. `packing` takes it all, and answer.ts names the same v1 to v6.
 */
import dog from 'noto:dog';
import house from 'noto:house-with-garden';
import rainbow from 'noto:rainbow';
import heart from 'noto:red-heart';
import teddy from 'noto:teddy-bear';
import {
  boot,
  openCase,
  packing,
  passport,
  round,
  sock,
  sockFoot,
  thing,
  tShirt,
  umbrella,
} from '../../component/suitcase';
import { picture } from '../../engine';
import { bedroom, colours } from '../../look';
import { bark } from '../../sound';
import words from './words';

const things = [
  thing('v1', tShirt(colours.yellow, rainbow), -192, -290),
  thing('v2', boot(colours.orange), 72, -290),
  thing('v3', round('teddy', teddy), 262, -245),
  thing('v4', umbrella('#ff9fb5'), -192, -486),
  thing('v5', sock('#f7b98a'), 92, -508),
  thing('v6', passport(), 262, -420),
];
/**
 * No lining is given here, so that choice is left to `openCase`. The foot hangs from the sock, v5,
 * by its index 4, and repeats its colour.
 */
const suitcase = openCase({
  colour: colours.blue,
  stickers: [
    { frame: house, x: -172, y: 60, width: 130, angle: -8 },
    { frame: heart, x: 178, y: -50, width: 90, angle: 12 },
  ],
  hangsOut: sockFoot('#f7b98a'),
  hangsFrom: things[4],
});

const helper = picture('dog', dog, { x: 275, y: -535, width: 130 });

export default packing({
  words,
  ground: bedroom({ horizon: 345, wall: '#e4dcf7', floor: '#e8c79d', window: false }),
  helper,
  helperSound: bark,
  things,
  suitcase,
});
