import { drag, type Point, stroke } from '../../engine';

const circle = (x: number, y: number, radius: number): Point[] =>
  Array.from({ length: 13 }, (_, index) => ({
    x: x + radius * Math.cos((index * Math.PI) / 6),
    y: y + radius * Math.sin((index * Math.PI) / 6),
  }));

export default {
  solve: [
    stroke([
      { x: 65, y: -66 },
      { x: 155, y: -66 },
    ]),
  ],
  // Without a slot no coin gets in, and one more doesn't help.
  tempting: [drag('held', { x: 150, y: -50 }), stroke(circle(110, 160, 50))],
};
