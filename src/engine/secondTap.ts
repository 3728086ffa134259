import { clock } from './clock';
import { distance, type Point } from './geometry';

/** Seconds in which a hasty finger taps once more, and how near to where it tapped first, in units. */
const HASTE = 0.35;
const AGAIN = 100;

/** Where a finger was heard last. */
let latest: Point | null = null;
/** Where the one was that has led to this page, until a finger is heard there; and when the page came. */
let leading: Point | null = null;
let since = 0;

/** The second of two quick taps is meant for what the first one has met, also if another page has come meanwhile. */
export const secondTap = {
  expect(): void {
    leading = latest;
    since = clock.time;
  },

  isAt: (point: Point): boolean =>
    leading !== null && clock.time - since < HASTE && distance(point, leading) < AGAIN,

  /** A finger is heard: it may be the first of two. */
  hear(point: Point): void {
    latest = point;
    leading = null;
  },

  forget(): void {
    latest = leading = null;
  },
};
