import { rub } from '../../engine';

export default {
  solve: [rub('switch-layer')],
  also: [rub('fan-layer')],
  tempting: [rub('wind-layer')],
};
