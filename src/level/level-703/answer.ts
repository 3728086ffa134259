import { tap } from '../../engine';

export default { solve: [tap('nail1'), tap('nail4')], tempting: [tap('nail2'), tap('nail3')] };
