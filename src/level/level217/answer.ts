import { tap } from '../../engine';

export default { solve: [tap('btn2')], tempting: [tap({ x: 0, y: 80 }), tap({ x: -282, y: -355 })] };
