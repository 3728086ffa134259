import { rub } from '../../engine';

export default { solve: [rub('switch-layer')], tempting: [rub('wind-layer')] };
