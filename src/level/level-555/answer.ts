import { tap } from '../../engine';

export default {
  solve: [tap('tips')],
  tempting: [tap({ on: 'boots' }), tap({ on: 'sneakers' })],
};
