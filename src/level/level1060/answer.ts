/*
 * Gestures that solve level 1060, and a tempting one in which the finger drags the baby without
 * the hands.
 */
import { close, cut } from '../../component/surgery';
import { drag, stroke, wait } from '../../engine';

/**
 * The hands meet the baby at x 0 and carry it towards the cradle, which stands at x 280 once it
 * has come in.
 */
const deliver = stroke(['hands', { x: 0, y: -225 }, { x: 120, y: -180 }, { x: 290, y: -290 }], 1.6);

/**
 * The hands need 3.5 s to arrive and beckon twice, so the wait of 3.7 s ends just after they are
 * released for work.
 */
export default {
  unshown: 'the work inside takes its time',
  solve: [cut, wait(3.7), deliver, close],
  tempting: [cut, wait(3.7), drag('inside', 'cradle')],
};
