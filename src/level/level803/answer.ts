import { type Point, stroke } from '../../engine';

/** Round his head, from one angle to another. */
const arc = (radius: number, from: number, into: number): Point[] =>
  Array.from({ length: 15 }, (_, index) => {
    const angle = ((from + ((into - from) * index) / 14) * Math.PI) / 180;
    return { x: -40 + radius * Math.cos(angle), y: 50 + radius * Math.sin(angle) };
  });

export default {
  solve: [stroke(arc(140, -90, 270), 0.8)],
  // A rope to the ship, or a flame behind him.
  tempting: [
    stroke([
      { x: 60, y: -160 },
      { x: 300, y: 90 },
    ]),
    stroke([
      { x: -40, y: -380 },
      { x: -60, y: -520 },
    ]),
  ],
};
