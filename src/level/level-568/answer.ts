import { tap, wait } from '../../engine';

const all = ['pizza', 'pencil', 'watermelon', 'lollipop', 'strawberry'];
const find = (...names: string[]) => names.flatMap((name) => [tap(`camp/${name}`), wait(0.85)]);

export default {
  solve: find(...all),
  /** Whoever sees them all at once. */
  also: all.map((name) => tap(`camp/${name}`)),
  tempting: [...find('pizza'), tap({ on: 'tent' }), tap({ on: 'boat' })],
};
