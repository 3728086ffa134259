import { apply } from '../../component/beauty-parlour/answer';
import { type Move, rub, tap, wait } from '../../engine';

/** Bubbles differ in size, so nobody knows how often it takes. */
const lather: Move = async (hands) => {
  const foam = hands.find('foam');
  for (const gap of [62, 45, 33, 25, 19]) {
    if (foam.children.length < 20) await rub('face-area', 'soap', gap)(hands);
  }
};

const spa = [
  lather,
  apply('shower', 'powder-revealed'),
  apply('towel', 'drops-layer'),
  apply('mask-brush', 'mask-revealed'),
];

export default {
  unshown: 'each tool comes when the one before has done its work',
  solve: [...spa, wait(0.8), tap('touch')],
  // She can't go out like that.
  tempting: spa,
};
