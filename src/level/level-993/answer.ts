import { drag } from '../../engine';

export default { solve: [drag('cat', 'box')], also: [drag('box', 'cat')], tempting: [drag('0', 'box')] };
