import { drag, type Point, stroke } from '../../engine';

/** To and fro over the field; the blade is ahead of the finger. */
const rows = [0, 1, 2, 3, 4, 5].flatMap((row): Point[] => {
  const y = 160 - row * 88;
  const ends = [
    { x: -280, y },
    { x: 320, y },
  ];
  return row % 2 ? ends.reverse() : ends;
});

export default { solve: [stroke(['harvester', ...rows], 4)], tempting: [drag('scissors', 'wheat-layer')] };
