import { drag, tap } from '../../engine';

export default {
  solve: [drag('glasses', 'eyes')],
  also: [drag({ on: 'bicycle' }, 'eyes')],
  alsoInHisHands: [drag('glasses', { on: 'grandpa', y: -80 })],
  tempting: [tap('case'), tap('teapot'), tap('cat')],
};
