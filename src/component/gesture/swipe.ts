import { isStill, type Touch } from '../../engine';

export type Direction = 'left' | 'right' | 'up' | 'down';

/** A finger has to go further than this, in units, to count as a swipe. */
export const SWIPE_LENGTH = 50;

/** The direction of a touch from its start to here, or null when it was too short for a swipe. */
export function swipeOf({ startLocation, location }: Touch, length = SWIPE_LENGTH): Direction | null {
  const x = location.x - startLocation.x;
  const y = location.y - startLocation.y;
  if (Math.hypot(x, y) <= length) return null;
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? 'right' : 'left';
  return y > 0 ? 'up' : 'down';
}

export const isTap = ({ startLocation, location }: Touch): boolean => isStill(startLocation, location);
