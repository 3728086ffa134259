import { type Move, tap } from '../../engine';

/** Taps the spots that bear no ring yet. */
export const findAll = (...spots: readonly string[]): Move[] =>
  spots.map((spot) => async (hands) => {
    if (!hands.find(spot).child('redCirle')?.active) await tap(spot)(hands);
  });
