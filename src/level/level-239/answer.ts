import { stroke, tap } from '../../engine';

const [left, right] = [
  { x: -90, y: -250 },
  { x: 90, y: -230 },
];

export default {
  solve: [stroke([left, right, left, right, left], 1.6)],
  /** One pull from his feather to her. */
  also: [
    stroke(
      [
        { x: 0, y: 60 },
        { x: 250, y: -360 },
      ],
      0.6,
    ),
  ],
  tempting: [tap('peacock', 3), tap('lady', 3)],
};
