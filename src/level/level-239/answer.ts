/*
 * Wins by rubbing to and fro; taps on the two birds are merely tempting.
 */
import { stroke, tap } from '../../engine';

/**
 * One way is about 181 units, so four ways make about 724, more than the 600 that Level_239 asks
 * for.
 */
const [left, right] = [
  { x: -90, y: -250 },
  { x: 90, y: -230 },
];

export default {
  anyhow: 'any rubbing will do',
  solve: [stroke([left, right, left, right, left], 1.6)],
  tempting: [tap('peacock', 3), tap('lady', 3)],
};
