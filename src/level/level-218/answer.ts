import { drag, tap } from '../../engine';

export default {
  solve: [drag('sideboard', { on: 'sideboard', x: 110 })],
  tempting: [
    tap('pig'),
    tap('ball'),
    tap('battery'),
    drag('plug', 'pig'),
    drag('sideboard', { on: 'sideboard', x: -150 }),
  ],
};
