import { slideOver } from '../../component/bubble-wrap';

export default { solve: [slideOver(6, 6)], tempting: [slideOver(5, 6)] };
