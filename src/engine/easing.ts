/**
 * Holds curves that turn a share of time into a share of the way. Several are built from a basic
 * curve by mirrored or both, and eased picks one by name.
 */
const { cos, sin, PI } = Math;

/** How far back an overshoot swings. */
const BACK = 1.70158;

const mirrored = (curve: (t: number) => number) => (t: number) => 1 - curve(1 - t);
/**
 * Fits the curve and its mirror image into half the time each: quad gives 0.125 at 0.25 and 0.875
 * at 0.75.
 */
const both = (curve: (t: number) => number) => (t: number) =>
  t < 0.5 ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2;

const quad = (t: number) => t * t;
const cubic = (t: number) => t ** 3;
const sine = (t: number) => 1 - cos((t * PI) / 2);
/**
 * Stays below 0 until t is about 0.63.
 */
const back = (t: number) => t * t * ((BACK + 1) * t - BACK);

function bounceOut(t: number): number {
  const arc = (middle: number, floor: number) => 7.5625 * (t - middle / 2.75) ** 2 + floor;
  if (t < 1 / 2.75) return arc(0, 0);
  if (t < 2 / 2.75) return arc(1.5, 0.75);
  if (t < 2.5 / 2.75) return arc(2.25, 0.9375);
  return arc(2.625, 0.984375);
}

/** From the share of time that has passed to the share of the way. */
const easings = {
  linear: (t: number) => t,
  quadIn: quad,
  quadOut: mirrored(quad),
  quadInOut: both(quad),
  cubicIn: cubic,
  cubicOut: mirrored(cubic),
  cubicInOut: both(cubic),
  quintOut: mirrored((t) => t ** 5),
  sineIn: sine,
  sineOut: (t: number) => sin((t * PI) / 2),
  sineInOut: (t: number) => (1 - cos(t * PI)) / 2,
  // Gives about 0.999 at t = 1, so eased supplies the exact end.
  expoOut: (t: number) => 1 - 2 ** (-10 * t),
  backIn: back,
  backOut: mirrored(back),
  bounceOut,
  smooth: (t: number) => t * t * (3 - 2 * t),
};

export type Easing = keyof typeof easings;

/** The eased share; the end is exact. */
export const eased = (easing: Easing, t: number): number => (t >= 1 ? 1 : easings[easing](t));
