import { BLADE } from '../../component/shaving';
import { drag, type Point, wipe } from '../../engine';

/** Down to the pompons and no further: the blade is above the finger. */
const rows = [0, 1, 2, 3].flatMap((row): Point[] => {
  const y = -35 - row * 65;
  const ends = [
    { x: 115, y },
    { x: -235, y },
  ];
  return row % 2 ? ends.reverse() : ends;
});

export default {
  solve: [wipe('fur', ['razor', { x: 245, y: -35 }, ...rows], 3.5, BLADE)],
  wrongOverAPompon: [drag('razor', 'pompon1')],
};
