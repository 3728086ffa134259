import { type Move, tap } from '../../engine';
import { ordered } from './orders';

/** The stone comes down where it hovers: wait for a nut. */
const smashOne: Move = async (hands) => {
  const nuts = hands.find('nutLayer');
  await hands.until(() => nuts.children.some(({ x }) => Math.abs(x + 20) < 12));
  await tap('game')(hands);
};

export default (id: string) => ({
  unshown: 'the nuts pass by',
  solve: Array.from({ length: ordered(id).goalNum }, () => smashOne),
  tempting: [tap('game', 6)],
});
