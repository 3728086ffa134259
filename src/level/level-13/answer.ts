import { drag, wait } from '../../engine';

/** Drops take their time: from the tap to the trampoline, and from there to the elephant. */
const bounce = (y: number) => [drag('leftSlide', { x: -275, y }), wait(4)];

export default {
  solve: [wait(4), ...bounce(-90), ...bounce(-140), ...bounce(-200), ...bounce(-260), ...bounce(-320)],
  /** Too high: the drops fly over his ears. */
  tempting: bounce(60),
};
