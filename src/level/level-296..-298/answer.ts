/*
 * Solves the level with four tools and a tap on the first picture; the tempting try leaves out the
 * picture.
 */
import { apply } from '../../component/beauty-parlour/answer';
import { tap, wait } from '../../engine';

/**
 * Same order as the prefab gives to salon: powder, blush, shadow, lipstick.
 */
const strokes = [
  apply('puff', 'powder-revealed'),
  apply('blush-brush', 'blush-revealed', 24),
  apply('shadow-brush', 'eye-shadow-revealed'),
  apply('lipstick', 'lips-revealed'),
];

export default {
  unshown: 'each tool comes when the one before has done its work',
  solve: [...strokes, wait(1), tap('choice0')],
  // Pretty already, but not done.
  tempting: strokes,
};
