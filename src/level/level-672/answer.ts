import { drag, type Move, stroke, wait } from '../../engine';

const sides = [-60, 60];
const shake: Move = stroke(
  ['bottleCap', ...Array.from({ length: 18 }, (_, index) => ({ on: 'bottle', x: sides[index % 2] }))],
  2.4,
);

export default {
  solve: [shake, wait(1.4), drag('bottleCap', 'capEndPosNode')],
  idleOnHisBelly: [shake, wait(1.4), drag('bottleCap', { on: 'his', y: -60 })],
  wrongCup: [drag('trophy', 'capEndPosNode')],
};
