import { Cfg, levelPath } from '../config';
import { resources } from '../engine';

/** The mode of the stress-relief toys, which brings a list of its own. */
export const TOY_MODE = 1032;
/** The rating, which takes the place of some levels until it is given. */
export const RATING_ID = '-100000';

/** Whether a mode's first level is there to be played. */
export function isPlayable(mode: number): boolean {
  const first = Cfg.findLevelMap(mode)?.get(1);
  return !!first && resources.has('prefab', levelPath(first.levelID));
}
