import { tap } from '../../engine';

export default { solve: [tap('3'), tap('0'), tap('ok')], tempting: [tap('3'), tap('1'), tap('ok')] };
