/*
 * Only a hold of more than two seconds starts the analysis.
 */
import { hold, wait } from '../../engine';

export default {
  solve: [hold('fingerprint', 2.4), wait(3.5)],
  tempting: [hold('fingerprint', 0.1), wait(0.3), hold('fingerprint', 1.2)],
};
