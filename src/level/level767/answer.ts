import { stroke } from '../../engine';

/** A mouth whose middle lies so much higher than its corners. */
const mouth = (rise: number) =>
  stroke(
    Array.from({ length: 9 }, (_, index) => {
      const side = index / 4 - 1;
      return { x: side * 95, y: -5 + (1 - side * side) * rise };
    }),
  );

export default {
  solve: [mouth(-70)],
  tempting: [mouth(50), mouth(0)],
};
