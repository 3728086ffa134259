import { drag } from '../../engine';

const off = (name: string, x: number) => drag(name, { x, y: -480 });

export default {
  solve: [
    off('melon2', -250),
    off('melon1', -100),
    off('melon0', -250),
    off('pear1', 120),
    off('pear0', 260),
  ],
  tempting: [off('melon2', -250), off('melon1', -100), off('pear1', 120)],
};
