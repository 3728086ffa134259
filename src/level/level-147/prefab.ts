import bottle from 'noto:baby-bottle';
import bat from 'noto:bat';
import butterfly from 'noto:butterfly';
import crocodile from 'noto:crocodile';
import dolphin from 'noto:dolphin';
import nest from 'noto:empty-nest';
import hedgehog from 'noto:hedgehog';
import rex from 'noto:t-rex';
import turtle from 'noto:turtle';
import whale from 'noto:whale';
import { seat, sorting } from '../../component/card-sorting';
import { colours, cushion, drawn, forest, shape } from '../../look';
import words from './words';

/** Half an eggshell, worn on the head. */
const shell = drawn(
  'shell',
  100,
  66,
  shape('M6 40Q10 0 50 0T94 40L82 62L66 44L50 66L34 44L18 62Z', '#fff6e0'),
  shape('M6 40Q10 0 50 0Q22 8 20 46L18 62Z', '#ecd8b4'),
);

const SEATS = [
  { x: 104, y: -140 },
  { x: 272, y: -140 },
  { x: 104, y: -396 },
  { x: 272, y: -396 },
];

export default sorting({
  words,
  place: [forest({ horizon: 60 })],
  left: {
    word: words.hatched,
    colour: '#ffe0a3',
    things: [crocodile, turtle, butterfly, rex],
    seats: SEATS.map(({ x, y }) => seat(nest, { x: -x, y }, 168, 62)),
    joy: {
      over: {
        frame: { 0: shell },
        active: { 0: true },
        width: { 0: 84 },
        height: { 0: 56 },
        y: { 0: 130, 0.5: [52, 'bounceOut'] },
        opacity: { 0: 0, 0.1: 255 },
      },
    },
  },
  right: {
    word: words.nursed,
    colour: '#ffd3dc',
    things: [dolphin, bat, whale, hedgehog],
    seats: SEATS.map((place) => seat(cushion(colours.pink), place, 164, 66)),
    joy: {
      over: {
        frame: { 0: bottle },
        active: { 0: true },
        width: { 0: 72 },
        height: { 0: 72 },
        x: { 0: 46 },
        y: { 0: -110, 0.35: [-34, 'backOut'] },
        angle: { 0.4: 0, 0.6: 16, 0.8: 0, 1: 16, 1.2: 0 },
      },
    },
  },
});
