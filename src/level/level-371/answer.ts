/*
 * Wins by the parcel; the tempting taps stay with the paintings.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('parcel')],
  tempting: [tap('sure'), wait(1), tap('right'), tap('sure'), wait(1), tap('right'), tap('painting')],
};
