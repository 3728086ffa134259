import { tap } from '../../engine';

export default { solve: [tap('dryer')], tempting: [tap('mouse')] };
