/*
 * Shakes the flask four times, 80 to either side, which passes the 50 that Level_636 asks of a
 * swing. By the neck this mixes, by the belly it boils over.
 */
import { type Move, type Place, stroke } from '../../engine';

/** To and fro, without letting go. */
const shake = (place: Place): Move => {
  return async (hands) => {
    const { x, y } = hands.root.toLocal(hands.at(place));
    const ways = [80, -80, 80, -80, 0];
    await stroke([{ x, y }, ...ways.map((way) => ({ x: x + way, y }))], 1)(hands);
  };
};

export default {
  solve: [shake('mouth')],
  tempting: [shake('belly')],
};
