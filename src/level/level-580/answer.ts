import { type Move, tap, wait } from '../../engine';
import { CardState } from './card';
import { Level_580 } from './level';

/** Taps cards that aren't chosen yet: the apples, or what is none. */
const take =
  (isApple: boolean, most = 6): Move =>
  async (hands) => {
    const left = hands.root
      .get(Level_580)
      .cards.filter((card) => (card.type === 0) === isApple && card.currentState !== CardState.chosen);
    for (const { node } of left.slice(0, most)) {
      await tap(node)(hands);
      await wait(0.7)(hands);
    }
  };

export default { solve: [take(true)], tempting: [take(true, 1), take(false, 1)] };
