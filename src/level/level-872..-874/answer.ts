import { type Move, tap, wait } from '../../engine';
import { growths } from './growths';
import type { Level_872 } from './level';

/** Degrees by which a shot may be off. */
const NEAR = 3;

/** Waits until the hand points at something that still grows. */
const pluckOne: Move = async (hands) => {
  const level = hands.root.getComponent('kvorm_qev_level-872') as Level_872;
  const isAimed = () => {
    const { isInit, isClick, isEnd, isTween, curAngle, furLayer, hairState } = level;
    const left = furLayer.children.filter((hair) => !hairState.get(hair.uuid));
    // What grows at -60 degrees is hit from a swing of 120.
    const isNear = left.some(({ angle }) => Math.abs(180 + angle - curAngle) < NEAR);
    return isInit && !isClick && !isEnd && !isTween && isNear;
  };
  await hands.until(isAimed);
  await tap({ x: 0, y: -300 })(hands);
};

export default (id: string) => ({
  unshown: 'the hand goes round',
  solve: growths(id).flatMap((angles) => [...angles.map(() => pluckOne), wait(0.5)]),
  // Too early: where the hand begins, there is only one to pluck.
  tempting: [tap({ x: 0, y: -300 }), wait(0.4), tap({ x: 0, y: -300 })],
});
