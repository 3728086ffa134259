import { drag } from '../../engine';

export default { solve: [drag('he', 'she')], tempting: [drag('0', 'he'), drag('1', 'she')] };
