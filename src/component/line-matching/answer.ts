import { type Move, stroke } from '../../engine';
import { LineBoard } from './board';
import { isRight, keysIn } from './lines';

/** Joins some cards. All lines are drawn anew: the old ones go. */
const join =
  (cards: readonly string[], seconds: number): Move =>
  async (hands) => {
    const old = hands.find('lines').children.map((line) => hands.changes(line, { opacity: 0 }));
    await Promise.all([stroke(cards, seconds)(hands), ...old]);
  };

/** The cards that bear these names, one of each row. */
const inRows = (...names: readonly string[]) => names.map((name, row) => `${row}/${name}`);
const chain = (...names: readonly string[]): Move => join(inRows(...names), 1);

/** One on each side. */
const onSides = (number: string, other: string) => [`s${number}`, `o${other}`];
const pair = (number: string, other: string): Move => join(onSides(number, other), 0.5);

/** Joins all that belongs together, whatever is joined already. */
const joinAll =
  (numbers: string, cardsOf: (number: string) => readonly string[], seconds: number): Move =>
  async (hands) => {
    const { currentMatchingData: lines, currentLineData: current } = hands.find('board').get(LineBoard);
    // A full board is judged: the wrong lines have to give way first.
    const wrong = lines.filter((line) => !isRight(line)).map((line) => line[1]);
    for (const number of new Set([...wrong, ...numbers])) {
      const [first, second, ...others] = cardsOf(number);
      // A chosen card is joined to the neighbour that is touched next, but gives way to one of its own row.
      const isChosen = keysIn(current).length === 1 && current[0] === second[0];
      await join(isChosen ? [second, first, ...others] : [first, second, ...others], seconds)(hands);
    }
  };

export const chainAnswer = {
  solve: [joinAll('012', (number) => inRows(number, number, number), 1)],
  tempting: [chain('0', '1', '0'), chain('1', '0', '1'), chain('2', '2', '2')],
};

export const pairAnswer = {
  solve: [joinAll('0123', (number) => onSides(number, number), 0.5)],
  tempting: [pair('0', '1'), pair('1', '0'), pair('2', '2'), pair('3', '3')],
};
