import { drag, tap } from '../../engine';

export default { solve: [drag('5', { on: '5', x: 170 })], tempting: [tap('1'), tap('2'), tap('3')] };
