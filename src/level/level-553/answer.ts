import { hold, wait } from '../../engine';

export default {
  solve: [hold('fingerprint', 2.6), wait(8)],
  tempting: [hold('fingerprint', 0.1), wait(0.3), hold('fingerprint', 1.2)],
};
