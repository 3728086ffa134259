/*
 * Sets up one sliding-piece board by handing a six-by-six letter grid, a kitchen and the food
 * drawings to `rescue`.
 */
import cheese from 'noto:cheese-wedge';
import { StaysPut } from '../../component/action-utils';
import { rescue } from '../../component/klotski';
import { picture, use } from '../../engine';
import { kitchen } from '../../look';
import { food } from './food';
import words from './words';

/**
 * d fills column 4 from row 0 to row 2, so it crosses the row of mm.
 */
export default rescue({
  words,
  place: kitchen({ horizon: -395, wall: '#fdeebf', cupboards: '#8fdcc0', floor: '#f7e7cc' }),
  layout: ['.ff.d.', '.bbbd.', 'mm..d.', '.a....', '.a..ee', '..ggcc'],
  look: { ground: '#e9c88f', wall: '#c98a4b', piece: food },
  decor: [picture('cheese', cheese, { x: 270, y: -500, width: 130, with: [use(StaysPut)] })],
});
