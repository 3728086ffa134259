import { tap, wait } from '../../engine';

export default {
  solve: [tap('hatchling'), wait(0.4), tap('hatchling'), wait(0.4), tap('hatchling')],
  tempting: [tap('year9'), tap('year10')],
};
