import crab from 'noto:crab';
import hibiscus from 'noto:hibiscus';
import shell from 'noto:spiral-shell';
import sun from 'noto:sun';
import ball from 'noto:volleyball';
import { level } from '../../component/level';
import {
  bottle,
  flamingo,
  openCase,
  round,
  SuitcaseLevel,
  sock,
  thing,
  trousers,
  umbrella,
} from '../../component/suitcase';
import { node, picture } from '../../engine';
import { beach, box, colours, line } from '../../look';
import { snap, tap } from '../../sound';
import words from './words';

const things = [
  thing('v1', trousers('#ffd25e', 1), -65, -248),
  thing('v2', flamingo(), -288, -290),
  thing('v3', round('ball', ball), 161, -248),
  thing('v4', bottle('#ffb35c', colours.white, sun), 313, -248),
  thing('v5', umbrella('#ffb35c'), -11, -395),
  thing('v6', sock('#f3ece0'), 266, -434),
];
const { base, gai } = openCase({
  colour: '#2fa8a0',
  lining: '#e8fbf4',
  stickers: [
    { frame: hibiscus, x: -172, y: 50, width: 130, angle: -10 },
    { frame: shell, x: 178, y: -40, width: 100, angle: 14 },
  ],
  hangsOut: box(90, 0, 56, 66, '#f3ece0', 20) + line('M96 26H140', colours.go, 8),
});

const helper = picture('crab', crab, { x: -250, y: -530, width: 120 });

export default level({
  words,
  scene: [
    beach({ horizon: 345, palm: false }),
    helper,
    base,
    node(
      'things',
      {},
      things.map(({ holder }) => holder),
    ),
    gai,
  ],
  mark: { x: 0, y: -330 },
  rules: [
    SuitcaseLevel,
    { items: things.map(({ item }) => item), gai, boxing: snap, helper, helperSound: tap },
  ],
});
