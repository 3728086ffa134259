import { tap, wait } from '../../engine';

const find = (...names: string[]) => names.flatMap((name) => [tap(`camp/${name}`), wait(0.85)]);

export default {
  solve: find('pizza', 'pencil', 'watermelon', 'lollipop', 'strawberry'),
  tempting: [...find('pizza'), tap({ on: 'tent' }), tap({ on: 'boat' })],
};
