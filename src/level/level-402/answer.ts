import { rub, wait } from '../../engine';

export default {
  solve: [
    rub('heat0-layer', 'ice'),
    wait(0.2),
    rub('heat1-layer', 'melon'),
    wait(0.2),
    rub('heat2-layer', 'fan'),
  ],
  tempting: [rub('heat0-layer', 'tea'), rub('heat0-layer', 'tea')],
};
