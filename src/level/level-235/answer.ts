/*
 * Scripts the moon chase: the shared `sneak` solves it, and the tempting moves stop the mouse
 * after half a second.
 */
import { sneak } from '../../component/hide-and-seek';
import { hold, wait } from '../../engine';

export default {
  unshown: 'the cat looks about',
  undecided: 'the mouse still runs',
  exact: { fingers: 'any finger on the screen stops the mouse' },
  solve: [sneak],
  // It stops where nothing hides it.
  tempting: [wait(0.5), hold('playArea', 6)],
};
