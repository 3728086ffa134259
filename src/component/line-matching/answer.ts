import { type Move, provided, stroke } from '../../engine';
import { LineBoard } from './board';
import { isRight } from './lines';

/** A full board is judged, and a wrong line may fill it too early. */
const onRightLines = provided(
  (level) => level.find('board')!.get(LineBoard).currentMatchingData.every(isRight),
  'A wrong line stays.',
);

/** Joins some cards. All lines are drawn anew: the old ones go. */
const join =
  (cards: readonly string[], seconds: number): Move =>
  async (hands) => {
    const old = hands.find('lines').children.map((line) => hands.changes(line, { opacity: 0 }));
    await Promise.all([stroke(cards, seconds)(hands), ...old]);
  };

/** Joins the pictures that bear these names, one of each row. */
const chain = (...names: readonly string[]): Move =>
  join(
    names.map((name, row) => `${row}/${name}`),
    1,
  );

export const chainAnswer = {
  solve: [onRightLines, chain('0', '0', '0'), chain('1', '1', '1'), chain('2', '2', '2')],
  tempting: [chain('0', '1', '0'), chain('1', '0', '1'), chain('2', '2', '2')],
};

const pair = (number: number, other: number): Move => join([`s${number}`, `o${other}`], 0.5);

export const pairAnswer = {
  solve: [pair(0, 0), pair(1, 1), pair(2, 2), pair(3, 3)],
  tempting: [pair(0, 1), pair(1, 0), pair(2, 2), pair(3, 3)],
};
