import { BLADE } from '../../component/shaving';
import { drag, type Point, wipe } from '../../engine';

/** The blade is above the finger. */
const way: Point[] = [
  { x: -200, y: -400 },
  { x: -200, y: -90 },
  { x: -130, y: -90 },
  { x: -130, y: -400 },
  { x: -60, y: -400 },
  { x: -60, y: -90 },
  { x: 10, y: -90 },
  { x: 10, y: -400 },
  // Across between the legs, as high as the nest.
  { x: 10, y: -190 },
  { x: 70, y: -190 },
  { x: 60, y: -400 },
  { x: 115, y: -400 },
  { x: 115, y: -260 },
  { x: 165, y: -270 },
  { x: 165, y: -400 },
  { x: 200, y: -400 },
  { x: 200, y: -270 },
];

export default {
  solve: [wipe('hair', ['razor', ...way], 4, BLADE)],
  wrongOverTheNest: [drag('razor', 'nest')],
};
