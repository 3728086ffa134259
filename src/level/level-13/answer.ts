import { swipe, wait } from '../../engine';

/** Drops take their time: from the tap to the trampoline, and from there to the elephant. */
const lower = [swipe('leftSlide', { x: 0, y: -50 }), wait(3)];

export default {
  /** From the top to the bottom. */
  solve: [swipe('leftSlide', { x: 0, y: 400 }), ...Array.from({ length: 8 }, () => lower).flat()],
  /** Still too high: the drops fly over his ears. */
  tempting: lower,
};
