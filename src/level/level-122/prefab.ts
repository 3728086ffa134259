/*
 * Sets up a camping suitcase puzzle at night, with six things and a boy as helper. The names v1 to
 * v6 tie it to answer.ts, which knows two ways to pack them.
 */
import campsite from 'noto:camping';
import tree from 'noto:evergreen-tree';
import hedgehog from 'noto:hedgehog';
import hot from 'noto:pot-of-food';
import glad from 'noto:smiling-face-with-smiling-eyes';
import {
  bottle,
  openCase,
  packing,
  round,
  sock,
  sockFoot,
  thing,
  torch,
  tShirt,
  umbrella,
} from '../../component/suitcase';
import { boy, colours, night } from '../../look';
import { giggle } from '../../sound';
import words from './words';

const things = [
  thing('v1', tShirt('#ffc46b', tree), -204, -290),
  thing('v2', umbrella('#ff9d7a', 4, true), 31, -332),
  thing('v3', round('hedgehog', hedgehog), 182, -248),
  thing('v4', bottle('#ff9fb5', colours.steel, hot), 325, -248),
  thing('v5', sock('#ffb3a0'), 262, -429),
  thing('v6', torch('#ff8a5c'), -221, -480),
];
/**
 * The foot belongs to the sock, v5, found by its index 4: keep that position when things are added
 * or moved. Its colour is written twice and has to match.
 */
const suitcase = openCase({
  colour: '#7b5ea7',
  lining: '#fff3d9',
  stickers: [
    { frame: campsite, x: -172, y: 40, width: 150, angle: -6 },
    { frame: tree, x: 178, y: -40, width: 110, angle: 10 },
  ],
  hangsOut: sockFoot('#ffb3a0'),
  hangsFrom: things[4],
});

const helper = boy('camper', { face: glad }, { x: 120, y: -520, scale: 0.5 });

export default packing({
  words,
  ground: night({ horizon: 330, moon: false, ground: '#3d7a68' }),
  helper,
  helperSound: giggle,
  things,
  suitcase,
});
