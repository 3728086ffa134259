import { drag, type Move, swipe, tap } from '../../engine';

/** Whoever pulls far enough unrolls all of it. */
const unroll: Move = async (hands) => {
  await swipe('knob', { x: 0, y: -240 }, 0.4)(hands);
  const [curtain, print, knob] = ['curtain', 'print', 'knob'].map((name) => hands.find(name));
  const hanging = [print, knob].map((node) => hands.changes(node, { y: -500 }));
  await Promise.all([hands.changes(curtain, { height: 500 }), ...hanging]);
};

export default {
  solve: [unroll],
  tempting: [tap('curtain'), tap('knob'), swipe('knob', { x: 0, y: -90 }, 0.3), drag('knob', 'roller')],
};
