/*
 * Plays the level by steering the plate under each falling piece until the level ends.
 */
import { type Move, swipe, wait } from '../../engine';
import { Level413 } from './level';

/** Keeps the plate below whatever falls. */
const catchAll: Move = async (hands) => {
  const level = hands.root.get(Level413);
  const [plate] = level.bagArray;
  const reach = (750 - plate.width) / 2;
  // Before that, index 0 would name the plate itself as the thing to catch.
  await hands.until(() => level.startNum === 1);
  let finger = { x: 0, y: -500 };
  await hands.down(finger);
  while (!level.isEnd) {
    // Keeps the plate within the width of 750: if it were 300 wide, its middle could go 225 to
    // either side.
    const below = Math.min(reach, Math.max(-reach, level.bagArray[level.startNum].x));
    // Moves the finger by what the plate still lacks, so it doesn't matter where the plate was
    // gripped.
    finger = { ...finger, x: finger.x + below - plate.x };
    await hands.move(finger);
  }
  await hands.up();
};

export default {
  unshown: 'what falls has to be caught',
  solve: [catchAll],
  /** To stand in a corner and hope. */
  tempting: [wait(1), swipe({ x: 0, y: -500 }, { x: -200, y: 0 }), wait(8)],
};
