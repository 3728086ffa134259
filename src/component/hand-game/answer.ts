import { type Move, tap, wait } from '../../engine';

/** From one panel to the next. */
const ROUND = 4.6;
const HANDS = ['rock', 'scissors', 'paper'];

const rounds = (count: number): Move[] => [
  wait(1.5),
  ...Array.from({ length: count }, (_, index) => [tap(HANDS[index % 3]), wait(ROUND)]).flat(),
];

/** Plays so many rounds; without the last one nothing is won. */
export const handGameAnswer = (count: number) => ({ solve: rounds(count), tempting: rounds(count - 1) });
