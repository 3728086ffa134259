import { tap } from '../../engine';

// A bear and a koala, a horse and a unicorn: only nearly.
export default { solve: [tap('cell1'), tap('cell29')], tempting: [tap('cell0'), tap('cell8')] };
