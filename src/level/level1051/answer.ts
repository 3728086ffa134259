/*
 * Lists the one winning drag and three that lead to lookalikes.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('light', 'hideout')],
  tempting: [drag('light', 'moon'), drag('light', 'croissant'), drag('light', 'pepper')],
};
