import { rub, tap, wait } from '../../engine';

export default {
  solve: [
    rub('heat0-layer', 'ice'),
    wait(0.2),
    rub('heat1-layer', 'melon'),
    wait(0.2),
    rub('heat2-layer', 'fan'),
  ],
  /** Once a tool has been in hand, a bare finger cools nobody. */
  tempting: [tap('ice'), rub('heat0-layer')],
  wrongTea: [tap('tea')],
};
