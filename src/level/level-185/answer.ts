import { drag, tap } from '../../engine';

export default { solve: [drag('poster', { on: 'poster', x: 330, y: -330 })], tempting: [tap('window')] };
