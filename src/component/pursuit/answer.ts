import { type Hands, type Move, tap } from '../../engine';
import { shortestCatch } from './flight';
import { Pursuit } from './rules';

/** Until both have moved. */
const TURN = 0.65;

const rulesOf = (hands: Hands): Pursuit => hands.root.get(Pursuit);

/** Drives the thief into the corner where there are fewest ways out. */
const corner: Move = async (hands) => {
  const { mapData, policePosIndex, thiefPosIndex } = rulesOf(hands);
  for (const spot of shortestCatch(mapData, policePosIndex, thiefPosIndex) ?? []) {
    await tap(`lidRoot/${spot}`)(hands);
    await hands.wait(TURN);
  }
};

/** Nobody can leap over half the board. */
const leap: Move = async (hands) => tap(`lidRoot/${rulesOf(hands).thiefPosIndex}`, 3)(hands);

export const answer: { solve: Move[]; tempting: Move[] } = { solve: [corner], tempting: [leap] };
