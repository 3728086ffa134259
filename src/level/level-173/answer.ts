import { drag, tap } from '../../engine';

export default { solve: [drag('plug', 'socket')], tempting: [drag('gun', 'goose'), tap('box')] };
