import { drag } from '../../engine';

const HER = { x: 0, y: 20 };
export default {
  solve: [drag('saw', HER), drag('rod', HER)],
  tempting: [drag('rod', HER), drag('net', HER), drag('goggles', HER)],
};
