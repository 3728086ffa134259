import { drag, tap } from '../../engine';

export default {
  solve: [drag('she', { on: 'she', x: 260 }, 1)],
  also: [drag('pizza', 'she')],
  alsoNearlyThere: [drag('she', { on: 'she', x: 200 })],
  tempting: [drag('she', { on: 'she', x: -200 }, 1), tap('he')],
};
