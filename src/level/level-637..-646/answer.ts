/*
 * Turns a string of L and R into moves: one swipe for each letter, made once the game waits for a
 * touch, then a last move that watches for the win or the loss.
 */
import { gameState, numSoldier_base } from '../../component/num-soldier';
import { type Move, swipe } from '../../engine';
import { routes } from './routes';

/** Seconds that a whole fight may take. */
const MOST = 60;

const swipeTo =
  (side: string): Move =>
  async (hands) => {
    const game = hands.root.get(numSoldier_base);
    await hands.until(() => game.state === gameState.waitTouch);
    // The tests take 51 to the side as a swipe but not 50, so 160 leaves ample room.
    await swipe({ x: 0, y: 60 }, { x: side === 'L' ? -160 : 160, y: 0 })(hands);
  };
const watch: Move = (hands) => {
  const game = hands.root.get(numSoldier_base);
  return hands.until(() => game.state === gameState.win || game.state === gameState.lose, MOST);
};
export const route = (sides: string): Move[] => [...[...sides].map(swipeTo), watch];

export default (id: string) => ({
  unshown: 'they march and fight',
  undecided: 'they still march and fight',
  solve: route(routes[id].wins),
  tempting: route(routes[id].loses),
});
