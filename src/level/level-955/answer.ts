/*
 * Strums the tines at one height, left to right as the solution and back as the tempting move.
 */
import { stroke } from '../../engine';

const along = (from: number, into: number) =>
  stroke(
    [
      { x: from, y: -280 },
      { x: into, y: -280 },
    ],
    1.2,
  );

export default { isEndless: true, solve: [along(-300, 300)], tempting: [along(300, -300)] };
