import { drag } from '../../engine';

const off = (name: string, x: number) => drag(name, { x, y: -480 });

export default {
  solve: [
    off('melon2', -250),
    off('pear1', 120),
    off('melon1', -100),
    off('pear0', 260),
    off('melon0', -250),
  ],
  tempting: [off('melon2', -250), off('melon1', -100), off('pear1', 120)],
  /** What leaves its pan is gone, wherever it is let go. */
  alsoAcross: [
    drag('melon2', 'pear1'),
    drag('melon1', 'pear0'),
    drag('melon0', { x: 0, y: -200 }),
    drag('pear1', 'left'),
    drag('pear0', 'left'),
  ],
};
