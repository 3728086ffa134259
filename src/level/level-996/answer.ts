import { tap } from '../../engine';

export default { solve: [tap('light')], tempting: [tap('cheetah')] };
