import { drag, type Point, stroke } from '../../engine';

/** Round the nest; the blade is above the finger. */
const way: Point[] = [
  { x: -200, y: -400 },
  { x: -200, y: -90 },
  { x: -130, y: -90 },
  { x: -130, y: -400 },
  { x: -60, y: -400 },
  { x: -60, y: -90 },
  { x: 10, y: -90 },
  { x: 10, y: -400 },
  { x: 80, y: -400 },
  { x: 80, y: -280 },
  { x: 200, y: -280 },
  { x: 200, y: -400 },
  { x: 140, y: -400 },
  { x: 190, y: -300 },
  { x: 190, y: -90 },
];

export default {
  solve: [stroke(['razor', ...way], 4)],
  wrongOverTheNest: [drag('razor', 'nest')],
};
