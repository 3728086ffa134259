import { drag } from '../../engine';

export default { solve: [drag('lamp', { on: 'hook', y: -85 }, 0.8)], tempting: [drag('lamp', 'rooster')] };
