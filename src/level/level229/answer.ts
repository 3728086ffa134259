import { drag, wait } from '../../engine';

const off = (name: string, x: number) => drag(name, { x, y: -480 });

export default {
  solve: [
    off('melon2', -250),
    off('melon1', -100),
    off('melon0', -250),
    off('pear1', 120),
    off('pear0', 260),
  ],
  // One of each on both sides, and the last melon away.
  also: [off('melon2', -250), wait(0.7), drag('melon1', 'pear1'), wait(0.7), drag('pear1', 'melon0')],
  tempting: [off('melon2', -250), off('melon1', -100), off('pear1', 120)],
};
