import { tap } from '../../engine';

export default {
  solve: [tap('light')],
  also: [tap({ on: 'beam', x: -200, y: -200 })],
  tempting: [tap('cheetah'), tap('flag')],
};
