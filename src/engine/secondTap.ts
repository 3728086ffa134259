import { clock } from './clock';
import { distance, type Point } from './geometry';

/** A hasty finger taps once more within so many seconds, and so near to its first tap, in units. */
const HASTE = 0.35;
const NEAR = 100;

/** Where the latest finger came down. */
let latest: Point | null = null;
/** When a page has come or gone since that finger. */
let pageChange = Number.NEGATIVE_INFINITY;

/**
 * The second of two quick taps. It is meant for what the first one has met: where that has led to another page, nobody
 * there hears it.
 */
export const secondTap = {
  /** A page has come or gone: the latest finger may have led there, and tap once more. */
  expect(): void {
    pageChange = clock.time;
  },

  /** Whether a new finger is the one expected. */
  isAt: (point: Point): boolean =>
    latest !== null && clock.time - pageChange < HASTE && distance(point, latest) < NEAR,

  /** A finger is heard, so the next page is its doing. */
  hear(point: Point): void {
    latest = point;
    pageChange = Number.NEGATIVE_INFINITY;
  },

  forget(): void {
    latest = null;
  },
};
