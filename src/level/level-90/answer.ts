import { drag, wait } from '../../engine';

export default {
  solve: [...'01245678']
    .map((answer) => drag(`answers/${answer}`, `places/${answer}`, 0.3))
    .concat(wait(0.3)),
  /** Four leaves for the three that were there. */
  tempting: [drag('answers/4', 'places/8'), drag('answers/5', 'places/4')],
};
