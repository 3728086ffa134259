import { tap } from '../../engine';

export default { solve: [tap('chameleon')], tempting: [tap('peacock'), tap('parrot'), tap('butterfly')] };
