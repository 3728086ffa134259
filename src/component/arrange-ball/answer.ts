/*
 * Two scripted ways to play the tube board by taps: one follows the pours that the solver plans,
 * the other moves four balls from the first tube to the last without a plan.
 */
import { type Hands, type Move, tap } from '../../engine';
import { ArrangeBallGame } from './game';
import { restOf } from './piple';
import { sorting } from './sort';

const gameOf = (hands: Hands): ArrangeBallGame => hands.find('game').get(ArrangeBallGame);
const tapTube = (index: number): Move => tap(`tube${index}`);

/** Sorts the balls as they lie. */
const sort: Move = async (hands) => {
  const { pipleList, currTouchPip, isTouchBall } = gameOf(hands);
  // With a ball already up, the first planned tap could drop it instead of lifting one.
  if (isTouchBall) await tapTube(currTouchPip!.index)(hands);
  // Copies, because each move changes the tubes' own lists.
  const balls = pipleList.map(({ ballList }) => [...ballList]);
  for (const [from, to] of sorting(pipleList.map(({ types }) => types)) ?? []) {
    await tapTube(from)(hands);
    await tapTube(to)(hands);
    const ball = balls[from].pop()!;
    // Counted before the push below: on two balls it rests at 2.5 heights plus 7.
    await hands.changes(ball, restOf(ball, balls[to].length), pipleList[to].node);
    balls[to].push(ball);
  }
};

/** Empties the first tube into the last one. */
const pourOver: Move = async (hands) => {
  const last = gameOf(hands).pipleList.length - 1;
  for (let ball = 0; ball < 4; ball++) {
    await tapTube(0)(hands);
    await tapTube(last)(hands);
  }
};

export const answer: { solve: Move[]; tempting: Move[] } = { solve: [sort], tempting: [pourOver] };
