import { drawLine } from '../../component/line-game';

export default {
  undecided: 'he still has to roll over the bridge',
  // A bridge.
  solve: drawLine([-200, -160], [-105, -195], [210, -240]),
  // A net in the pit.
  tempting: drawLine([-90, -350], [90, -350]),
};
