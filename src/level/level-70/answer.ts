/*
 * Wins by opening the booklet first, then choosing A.
 */
import { tap, wait } from '../../engine';

/**
 * The wait of 0.8 outlasts the licence's flight of 0.5 seconds.
 */
export default {
  solve: [tap('booklet'), wait(0.8), tap('A')],
  tempting: [tap('A'), wait(1.2), tap('booklet'), wait(0.8), tap('B')],
};
