import { drag, tap } from '../../engine';

export default { solve: [drag('pork', 'mouth')], tempting: [tap('sheep5'), drag('grass1', 'mouth')] };
