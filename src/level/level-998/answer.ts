import { drag } from '../../engine';

export default { solve: [drag('egg', 'storm')], also: [drag('egg', 'rain')], tempting: [drag('0', 'storm')] };
