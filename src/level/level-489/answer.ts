import { drag, type Hands, tap, wait } from '../../engine';
import { Level_489 } from './level';

/** One seven is as good as another: each that is left goes into a window of its own. */
const fill = async (hands: Hands) => {
  const { red7, touchNode, pairArr } = hands.root.get(Level_489);
  const left = red7.filter(({ active }) => active);
  const free = touchNode.filter((_, window) => !pairArr.includes(window));
  for (const [index, seven] of left.entries()) await drag(seven, free[index])(hands);
};

export default {
  solve: [fill],
  tempting: [tap('pull'), wait(6)],
};
