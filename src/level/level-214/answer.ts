import { rub, tap } from '../../engine';

const cups = [0, 1, 2, 3, 4, 5].map((index) => tap(`cup${index}`));

export default {
  solve: [...cups, rub('oil-revealed', 'bottle'), rub('wipe-revealed', 'towel')],
  tempting: [...cups, rub('oil-revealed', 'towel')],
};
