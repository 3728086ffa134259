import { drag } from '../../engine';

export default { solve: [drag('heart', 'gap')], tempting: [drag('heart', 'girl')] };
