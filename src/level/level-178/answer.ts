import { drag, tap } from '../../engine';

export default { solve: [drag('carrot', 'brim')], tempting: [tap('hat')] };
