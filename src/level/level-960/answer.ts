/*
 * Plays the sheet by stroking across two rows 112 units apart; the tempting move strokes the next
 * row below.
 */
import { stroke } from '../../engine';

const row = (y: number) =>
  stroke(
    [
      { x: -280, y },
      { x: 280, y },
    ],
    0.6,
  );

export default { isEndless: true, solve: [row(250), row(138)], tempting: [row(26)] };
