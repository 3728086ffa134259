import type { Hands, Move } from '../../engine';

/** How far the finger goes at most in one step. */
const STRIDE = 60;
/** How far the slice can be moved to either side. */
const REACH = 200;
/** From here on it is too late to change sides. */
const TOO_LATE = -225;
/** Here the third layer meets the two below it. */
const CAUGHT = -262;
/** Beyond it the finger is set down anew, before it comes to the screen's edge. */
const EDGE = 300;
/** So many steps ahead one sees where a layer drifts. */
const AHEAD = 20;

const between = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

/** Keeps the stack under all that falls, but far from what should be avoided. What fails is begun again. */
const follow =
  (isOver: (hands: Hands) => boolean, avoided?: string): Move =>
  async (hands) => {
    const [slice, ...layers] = ['0', '1', '2', '3', '4', '5', '6'].map((name) => hands.find(name));
    let [finger, drift, place] = [0, 0, 0];
    await hands.down({ x: finger, y: -500 });
    while (!isOver(hands)) {
      const falling = layers.find(({ active, parent }) => active && parent !== slice)!;
      const { x, y, name } = falling;
      // The top of the stack may lie a little to one side.
      const top = slice.children.at(-1)?.x ?? 0;
      if (name !== avoided) place = between(x - top / 2, REACH);
      else if (y > TOO_LATE) place = x + drift * AHEAD - top > 0 ? -REACH : REACH;
      if (Math.abs(finger) > EDGE) {
        await hands.up();
        finger = 0;
        await hands.down({ x: finger, y: -500 });
      }
      finger += between(place - slice.x, STRIDE);
      await hands.move({ x: finger, y: -500 });
      await hands.until(() => falling.y !== y || !falling.active);
      drift = falling.parent === slice ? 0 : falling.x - x;
    }
    await hands.up();
  };

export default {
  unshown: 'what falls has to be caught',
  solve: [follow((hands) => hands.find('6').parent === hands.find('0'), '3')],
  tempting: [follow((hands) => hands.find('3').y < CAUGHT)],
};
