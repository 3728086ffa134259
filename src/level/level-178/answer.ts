import { drag, tap } from '../../engine';

export default { solve: [drag('carrot', 'hat')], tempting: [tap('hat')] };
