/*
 * Lists the kind of nut, the goal and the rhythm for each of the six levels that share this code.
 * The game starts a queue anew at its end, so it may be shorter than the goal: level -866 asks for
 * 10 nuts with 7 gaps, and the eighth gap is the first one again. The shortest gap, 0.4 seconds,
 * leaves room for a whole blow of 0.2.
 */
import { itemType } from './nuts';

/** What each level asks for, and the seconds from each nut to the next. */
const orders = {
  '-866': { type: itemType.hetao, goalNum: 10, queue: [1, 1, 1, 1, 0.8, 1, 0.8] },
  '-867': {
    type: itemType.hetao,
    goalNum: 15,
    queue: [1, 0.8, 0.8, 0.8, 1, 1, 1, 0.6, 0.6, 0.6, 1, 1],
  },
  '-868': {
    type: itemType.xiaweiyiguo,
    goalNum: 18,
    queue: [1, 1, 1, 1, 0.8, 1, 0.8, 1, 0.8, 1, 1, 1, 1, 0.6, 0.6],
  },
  '-869': {
    type: itemType.xiaweiyiguo,
    goalNum: 20,
    queue: [1, 0.4, 0.4, 1, 1, 0.8, 0.8, 1, 0.6, 0.6, 0.6, 0.6, 1, 0.4, 0.4, 1, 1],
  },
  '-870': {
    type: itemType.banli,
    goalNum: 18,
    queue: [1, 0.4, 0.4, 0.4, 0.8, 0.8, 0.4, 0.8, 0.4, 0.8, 0.4, 1, 0.4, 1, 1, 0.6, 0.6, 0.6, 1, 0.4, 1, 1],
  },
  '-871': {
    type: itemType.banli,
    goalNum: 20,
    queue: [
      1, 0.4, 0.4, 0.4, 0.4, 1, 1, 0.4, 0.4, 0.8, 0.8, 0.4, 0.4, 1, 1, 1, 1, 0.8, 0.4, 0.4, 0.4, 0.8, 0.8,
      0.4, 0.4, 1, 1,
    ],
  },
};

/**
 * The cast quiets the type check: an id that isn't listed gives undefined, and reading goalNum
 * from it then throws.
 */
export const ordered = (id: string) => orders[id as keyof typeof orders];
