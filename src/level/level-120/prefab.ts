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
  thing,
  trousers,
  umbrella,
} from '../../component/suitcase';
import { picture } from '../../engine';
import { beach, colours, mirrored, shade, shape } from '../../look';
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
const [CREAM, TOES] = ['#f3ece0', '#ffffff'];
/** A foot with its heel and its toes: that is a sock, however little shows. */
const sockFoot =
  shape('M92 0V56Q92 78 114 78H166Q186 78 186 60Q186 44 166 42Q140 40 140 30V0Z', shade(CREAM)) +
  shape('M96 0V56Q96 74 114 74H166Q182 74 182 60Q182 48 166 46Q136 44 136 30V0Z', CREAM) +
  shape('M96 50V56Q96 74 114 74H124Q122 54 96 50Z', TOES) +
  shape('M158 74H166Q182 74 182 60Q182 48 166 46H158Q166 60 158 74Z', TOES);
const suitcase = openCase({
  colour: '#2fa8a0',
  lining: '#e8fbf4',
  stickers: [
    { frame: hibiscus, x: -172, y: 50, width: 130, angle: -10 },
    { frame: shell, x: 178, y: -40, width: 100, angle: 14 },
  ],
  hangsOut: mirrored(0, sockFoot),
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
