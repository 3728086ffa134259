import { drag, tap } from '../../engine';

export default {
  solve: [drag('glass', { on: 'pistol', x: 30, y: -20 })],
  tempting: [
    tap('gentleman'),
    drag('glass', { on: 'gentleman', y: -40 }),
    drag('glass', { on: 'gentleman', y: -160 }),
  ],
};
