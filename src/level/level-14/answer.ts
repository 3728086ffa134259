import { type Point, stroke, tap } from '../../engine';

/** Points on the flock's way, `turns` times round, from so many degrees beyond the gate. */
export function circles(turns: number, from = 0): Point[] {
  const steps = Math.round(turns * 24);
  return Array.from({ length: steps + 1 }, (_, step) => {
    const angle = (from / 360 + step / 24) * 2 * Math.PI;
    return { x: 234 * Math.sin(angle), y: -250 + 234 * Math.cos(angle) };
  });
}

export default {
  solve: [stroke(circles(5), 5)],
  /** He won't fall asleep by being touched. */
  tempting: [tap({ x: 0, y: -250 }, 6), stroke(circles(1), 1)],
};
