import {
  audio,
  call,
  delay,
  hide,
  type Node,
  type Sound,
  stopAll,
  type Tween,
  to,
  tween,
} from '../../engine';
import { isLevelSolved, reportFinished, reportSolved } from './outcome';

/** Beyond any level's number of children: the front. */
const FRONT = 200;

/** The times of a success, in seconds. */
export interface SuccessTimes {
  /** Until the mark begins. */
  start: number;
  /** From there until the level counts as solved and the mark grows. */
  solved: number;
  /** From the grown mark until the result may show. */
  finished: number;
}

/**
 * Shows the right mark and tells the runner: solved after `start` + `solved`,
 * finished `finished` seconds after the mark has grown.
 */
export function celebrate(
  mark: Node,
  sound: Sound | null,
  { solved, finished }: Pick<SuccessTimes, 'solved' | 'finished'>,
): Tween {
  mark.active = true;
  mark.scale = 0;
  return tween(
    mark,
    delay(solved),
    call(() => {
      reportSolved();
      audio.playEffect(sound);
    }),
    to(0.3, { scale: 1 }, 'expoOut'),
    delay(finished),
    call(reportFinished),
  );
}

/** The times of a wrong mark, in seconds. */
export interface SlipTimes {
  grow?: number;
  hold?: number;
}

/** Shows the wrong mark anew from nothing, in front of its siblings. Once the level is solved, slips are silent. */
export function showSlip(
  mark: Node,
  sound: Sound | null,
  { grow = 0.3, hold = 0.5 }: SlipTimes = {},
): Tween | null {
  if (isLevelSolved()) return null;
  stopAll(mark);
  mark.active = true;
  mark.scale = 0;
  mark.setSiblingIndex(FRONT);
  audio.playEffect(sound);
  return tween(mark, to(grow, { scale: 1 }, 'expoOut'), delay(hold), hide());
}

/** Draws a node over its siblings. */
export const raise = (node: Node): void => node.setSiblingIndex(FRONT);
