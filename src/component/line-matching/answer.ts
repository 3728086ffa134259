import { type Move, provided, stroke } from '../../engine';
import { LineBoard } from './board';
import { isRight, keysIn } from './lines';

const whileAll = (isFine: (line: string) => boolean): Move =>
  provided(
    (level) => level.find('board')!.get(LineBoard).currentMatchingData.every(isFine),
    'What is joined stands in the way.',
  );
/** A chosen card is joined to whatever is touched next. */
const isLine = (line: string): boolean => keysIn(line).length > 1;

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
  /** A wrong line may fill the board too early. */
  solve: [
    whileAll((line) => isLine(line) && isRight(line)),
    chain('0', '0', '0'),
    chain('1', '1', '1'),
    chain('2', '2', '2'),
  ],
  tempting: [chain('0', '1', '0'), chain('1', '0', '1'), chain('2', '2', '2')],
};

const pair = (number: number, other: number): Move => join([`s${number}`, `o${other}`], 0.5);

export const pairAnswer = {
  solve: [whileAll(isLine), pair(0, 0), pair(1, 1), pair(2, 2), pair(3, 3)],
  tempting: [pair(0, 1), pair(1, 0), pair(2, 2), pair(3, 3)],
};
