import type { Hands, Move } from '../../engine';
import { HideAndSeek } from './hide-and-seek';

/** Runs, and waits behind the first thing that hides the mouse whenever the cat comes up. */
export const sneak: Move = async (hands: Hands) => {
  const game = hands.find('playArea').get(HideAndSeek);
  const isCatUp = () => game.cat.y > -79;
  const isHidden = () => {
    game.isCatching = true;
    const isSeen = game.checkCatch();
    game.isCatching = false;
    return !isSeen;
  };
  while (game.isGame) {
    await hands.until(() => !game.isGame || (isCatUp() && isHidden()));
    if (!game.isGame) return;
    await hands.down('playArea');
    await hands.until(() => !isCatUp());
    await hands.up();
  }
};
