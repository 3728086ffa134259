import { drag, type Move, stroke, wait } from '../../engine';
import { Level1060 } from './level';

const cut = stroke(['knife', { x: 100, y: 70 }, { x: 100, y: -290 }], 1.2);
/** The finger on the line, as if it were the knife. */
const drawn = stroke(['cursor', { x: 0, y: -345 }], 1.2);
const deliver = stroke(['hands', { x: 0, y: -225 }, { x: 120, y: -180 }, { x: 290, y: -290 }], 1.6);

/** An impatient hand doesn't wait for others. */
const seize = stroke(['inside', { x: 120, y: 0 }, { x: 290, y: -290 }], 0.8);

const close: Move = async (hands) => {
  const level = hands.root.get(Level1060);
  await hands.until(() => level.finshArr[2] === 1);
  await wait(2.2)(hands);
  await drag('cursor', { x: 0, y: 60 }, 1)(hands);
};

export default {
  solve: [cut, wait(3.7), deliver, close],
  also: [drawn, wait(0.7), seize, close],
  tempting: [drag('cursor', { x: 0, y: -330 })],
};
