import { drag, rub, stroke } from '../../engine';

/** To and fro over each thing by itself. */
const helpings = [-267, -459].flatMap((y) =>
  [-216, 0, 216].map((x) =>
    stroke(
      [60, 20, -20, -60].flatMap((up) => [
        { x: x - 55, y: y + up },
        { x: x + 55, y: y + up },
      ]),
      0.8,
    ),
  ),
);

export default {
  solve: [rub('healthy-revealed')],
  also: helpings,
  // Away with the burger: it stays where it is.
  tempting: [drag({ x: 220, y: -460 }, { x: 220, y: -590 })],
};
