/*
 * Orders by telephone to win; the tempting way tries fridge, jar and burger.
 */
import { drag, tap, wait } from '../../engine';

/**
 * The order button turns active after the telephone has grown for 0.4, hence the wait of 0.5.
 */
export default {
  solve: [tap('phone'), wait(0.5), tap('order')],
  tempting: [tap('fridge'), tap('jar'), wait(0.4), drag('0', 'eater')],
};
