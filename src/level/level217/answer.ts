import { tap } from '../../engine';

/** The owl with the cat's ears. */
export default { solve: [tap('btn2')], tempting: [tap({ x: 219, y: 42 }, 2)] };
