import { type Hands, type Move, tap, wait } from '../../engine';
import { Balloon, targetOf } from './balloon';
import { Level_569 } from './level';

/** Waits for a balloon that is red, or for one that isn't, and pops it. */
const pop =
  (isRed: boolean): Move =>
  async (hands: Hands) => {
    const rules = hands.root.get(Level_569);
    const isThere = () => {
      const balloon = rules.m3?.getComponent(Balloon);
      return !!balloon?.isFly && balloon.node.y > -250 && (balloon.spriteIndex === 0) === isRed;
    };
    await hands.until(isThere, 120);
    await tap(targetOf(rules.m3!))(hands);
    await wait(0.7)(hands);
  };

export default {
  unshown: 'the balloons rise',
  solve: Array.from({ length: 5 }, () => pop(true)),
  tempting: [pop(false)],
};
