import { type Hands, type Move, tap, wait } from '../../engine';
import { CardState } from './card';
import { Level_580 } from './level';

/** Taps the next card that is an apple, or one that is none. */
const take =
  (isApple: boolean): Move =>
  async (hands: Hands) => {
    const { cards } = hands.root.get(Level_580);
    const next = cards.find(
      ({ type, currentState }) => (type === 0) === isApple && currentState !== CardState.chosen,
    );
    await tap(next!.node)(hands);
    await wait(0.7)(hands);
  };

export default {
  solve: Array.from({ length: 6 }, () => take(true)),
  tempting: [take(true), take(false)],
};
