import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('parcel'), wait(0.5), tap('photo'), wait(1)],
  also: [tap('parcel'), wait(0.5), drag('photo', 'woman/person'), wait(1)],
  tempting: [tap('parcel'), wait(0.1), tap('parcel')],
};
