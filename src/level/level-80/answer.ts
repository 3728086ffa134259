/*
 * Finds three likenesses, then answers B. The points in alsoOnTheFather are the centres of the
 * `alike` nodes in the prefab.
 */
import { tap, vec, wait } from '../../engine';

export default {
  solve: [tap('hair'), wait(0.5), tap('mole'), wait(0.5), tap('glove'), wait(0.7), tap('B')],
  alsoOnTheFather: [
    tap(vec(4, 172)),
    wait(0.5),
    tap(vec(-36, 78)),
    wait(0.5),
    tap(vec(50, -56)),
    wait(0.7),
    tap('B'),
  ],
  tempting: [tap('B'), wait(1.2), tap('hair'), wait(0.5), tap('glove'), wait(0.7), tap('second')],
};
