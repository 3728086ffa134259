import { tap } from '../../engine';

export default { solve: [tap('2'), tap('ok')], tempting: [tap('1'), tap('4'), tap('ok')] };
