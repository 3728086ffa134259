import { type Move, perform, tap, wait } from '../../engine';
import { Level_138 } from './rules';

/** Turns the cards of each pair one after the other. To try first: always two that don't belong together. */
export function memoryAnswer(cards: readonly number[]): { solve: Move[]; tempting: Move[] } {
  const nameOf = (index: number) => `item${index + 1}`;
  const turned = (index: number): Move[] => {
    const card = nameOf(index);
    const show: Move = async (hands) =>
      hands.shows(card, hands.root.get(Level_138).boardSpriteFrame[cards[index]]);
    return [tap(card), show, wait(0.6)];
  };
  const faces = [...new Set(cards)];
  const pairs = faces.map((face) => cards.flatMap((each, index) => (each === face ? [index] : [])));
  /** What lies open finds its other half first: a third card would close them all. */
  const clear: Move = async (hands) => {
    const open = hands.root.get(Level_138).boardNodes.map(({ name }) => name);
    const openFirst = (indices: readonly number[]) =>
      [true, false].flatMap((isOpen) => indices.filter((index) => open.includes(nameOf(index)) === isOpen));
    const firsts = openFirst(cards.map((_, index) => index));
    for (const pair of new Set(firsts.map((index) => pairs.find((each) => each.includes(index))!)))
      await perform(hands, [...openFirst(pair).flatMap(turned), wait(0.5)]);
  };
  return {
    solve: [clear],
    tempting: [pairs[0][0], pairs[1][0], pairs[2][0], pairs[0][1], pairs[1][0], pairs[3][1]].flatMap(turned),
  };
}
