import type { Move } from '../../engine';

/** How far the finger goes at most in one step. */
const STRIDE = 20;
/** A layer as low as this has been caught, or will be if the slice stays. */
const LOW = -240;

const between = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

/** Keeps the slice under all that falls, but far from what should be avoided, until the last one is down. */
const follow =
  (last: string, avoided?: string): Move =>
  async (hands) => {
    const [slice, ...layers] = ['0', '1', '2', '3', '4', '5', '6'].map((name) => hands.find(name));
    const isCaught = (name: string) => hands.find(name).parent === slice;
    let finger = 0;
    await hands.down({ x: finger, y: -500 });
    while (!isCaught(last) && hands.find(last).y > LOW) {
      const falling = layers.find(({ name, active }) => active && !isCaught(name))!;
      const aside = falling.x > 0 ? -200 : 200;
      const aim = falling.name === avoided ? aside : between(falling.x, 200);
      finger += between(aim - slice.x, STRIDE);
      const { y } = falling;
      await hands.move({ x: finger, y: -500 });
      await hands.until(() => falling.y !== y);
    }
    await hands.up();
  };

export default {
  solve: [follow('6', '3')],
  tempting: [follow('3')],
};
