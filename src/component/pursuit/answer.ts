import { type Hands, type Move, type Node, tap } from '../../engine';
import { flight, shortestCatch } from './flight';
import { Pursuit } from './rules';

/** Until both have moved. */
const TURN = 0.65;

const rulesOf = (hands: Hands): Pursuit => hands.root.get(Pursuit);

/** Drives the thief into the corner where there are fewest ways out. */
const corner: Move = async (hands) => {
  const { mapData, policePosIndex, thiefPosIndex, police, thief, lidRoot } = rulesOf(hands);
  const run = (runner: Node, spot: number) => hands.changes(runner, lidRoot.children[spot].position);
  let fled = thiefPosIndex;
  for (const spot of shortestCatch(mapData, policePosIndex, thiefPosIndex) ?? []) {
    await tap(`lidRoot/${spot}`)(hands);
    await run(police, spot);
    if (spot !== fled) fled = flight(mapData, fled, spot);
    await run(thief, fled);
    await hands.wait(TURN);
  }
};

/** Nobody can leap over half the board. */
const leap: Move = async (hands) => tap(`lidRoot/${rulesOf(hands).thiefPosIndex}`, 3)(hands);

export const answer: { solve: Move[]; tempting: Move[] } = { solve: [corner], tempting: [leap] };
