import { drag, stroke, wait } from '../../engine';

/** To and fro over the sea, from the surface down. */
const parting = Array.from({ length: 12 }, (_, index) => ({
  x: (index % 4 === 0 || index % 4 === 3 ? -1 : 1) * 290,
  y: -45 - Math.floor(index / 2) * 82,
}));

const overPhone = [-180, -220, -260, -300].flatMap((y, index) => {
  const way = [
    { x: 10, y },
    { x: 130, y },
  ];
  return index % 2 ? way.reverse() : way;
});

export default {
  solve: [stroke(parting, 3)],
  // Only the phone is laid free, and pulled at.
  tempting: [stroke(overPhone, 1), wait(0.5), drag({ x: 70, y: -240 }, 'boy')],
};
