/*
 * Scripts the car wash in order, rinse, dry, wax, and a tempting try with wax first.
 */
import { rub } from '../../engine';

export default {
  solve: [rub('rinse', 'gun'), rub('dry', 'towel'), rub('wax', 'wax-tin')],
  tempting: [rub('rinse', 'wax-tin')],
};
