import { drag, tap } from '../../engine';

export default {
  solve: [drag('glasses', 'eyes')],
  tempting: [tap('case'), tap('teapot'), tap('cat')],
};
