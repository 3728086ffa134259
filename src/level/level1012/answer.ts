import { drag, swipe, tap } from '../../engine';

export default {
  solve: [drag('glass', { on: 'pistol', x: 30, y: -20 })],
  also: [swipe('pistol', { x: 0, y: 120 }, 0.3)],
  tempting: [
    tap('gentleman'),
    drag('glass', { on: 'gentleman', y: -40 }),
    drag('glass', { on: 'gentleman', y: -160 }),
  ],
};
