import { type Move, tap, wait } from '../../engine';

const knock = (egg: string): Move[] => [tap(egg), wait(0.6)];

export default {
  solve: ['0', '3', '1', '2'].flatMap((egg) => [...knock(egg), ...knock(egg)]),
  // Once each, and one of them in a hurry.
  tempting: ['0', '1', '2', '3'].flatMap((egg) => [tap(egg, 2), wait(0.4)]),
};
