import { type Move, tap, wait } from '../../engine';
import { Level_138 } from './rules';

/** Turns the cards of each pair one after the other. To try first: always two that don't belong together. */
export function memoryAnswer(cards: readonly number[]): { solve: Move[]; tempting: Move[] } {
  const turned = (index: number): Move[] => {
    const card = `item${index + 1}`;
    const show: Move = async (hands) =>
      hands.shows(card, hands.root.get(Level_138).boardSpriteFrame[cards[index]]);
    return [tap(card), show, wait(0.6)];
  };
  const faces = [...new Set(cards)];
  const pairs = faces.map((face) => cards.flatMap((each, index) => (each === face ? [index] : [])));
  return {
    solve: pairs.flatMap(([one, other]) => [...turned(one), ...turned(other), wait(0.5)]),
    tempting: [pairs[0][0], pairs[1][0], pairs[2][0], pairs[0][1], pairs[1][0], pairs[3][1]].flatMap(turned),
  };
}
