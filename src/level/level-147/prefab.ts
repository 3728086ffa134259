/*
 * Sets up a sorting game between animals that hatch, seated on nests to the left, and animals
 * raised on milk, on cushions to the right. Each side adds a picture of its own to its joy: an
 * eggshell under the animal or a bottle over it.
 */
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

/** The half of an eggshell that stays in the nest: whoever has come out sits before it. */
const shell = drawn(
  'shell',
  150,
  118,
  shape('M4 34L24 10L46 36L74 6L102 36L126 10L146 34Q150 116 75 116Q0 116 4 34Z', '#fff6e0'),
  shape('M126 10L146 34Q150 116 75 116Q128 92 126 10Z', '#ecd8b4'),
);

/**
 * Places for the right side. The left one turns the sign of x, so 104 becomes -104 and both halves
 * stay alike.
 */
const SEATS = [
  { x: 104, y: -140 },
  { x: 272, y: -140 },
  { x: 104, y: -396 },
  { x: 272, y: -396 },
];

/**
 * The added pictures get their frame and size at time 0, as part of the animation. The shell then
 * grows from nothing within 0.4 seconds. The bottle rises from -110 to -34 by 0.35 and starts to
 * tip only at 0.4, once it has arrived.
 */
export default sorting({
  words,
  place: [forest({ horizon: 60 })],
  left: {
    word: words.hatched,
    colour: '#ffe0a3',
    things: [crocodile, turtle, butterfly, rex],
    seats: SEATS.map(({ x, y }) => seat(nest, { x: -x, y }, 168, 62)),
    joy: {
      under: {
        frame: { 0: shell },
        active: { 0: true },
        width: { 0: 150 },
        height: { 0: 118 },
        y: { 0: -20 },
        scale: { 0: 0, 0.4: [1, 'backOut'] },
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
