/*
 * Plays the splits by stroking each leg round its joint until it lies flat. The joints repeat the
 * positions in the scene, and turning the right leg alone isn't enough.
 */
import { type Move, stroke, tap } from '../../engine';

const HIP = { x: 44, y: -150 };
const KNEE = { x: -174, y: -150 };
const round = ({ x, y }: typeof HIP, reach: number, from: number, to: number) =>
  [0, 0.25, 0.5, 0.75, 1].map((share) => {
    const angle = ((from + (to - from) * share) * Math.PI) / 180;
    return { x: x + Math.cos(angle) * reach, y: y + Math.sin(angle) * reach };
  });
/** Takes a leg where it hangs now, and turns it until it lies flat. */
const stretch =
  (leg: string, joint: typeof HIP, reach: number, flat: number): Move =>
  async (hands) => {
    // The shin hangs at 128 and is flat at 180, so its stroke runs from 308 degrees back to 180.
    const { angle } = hands.find(leg);
    await stroke(round(joint, reach, flat + angle, flat), 0.8)(hands);
  };
const right = stretch('rightLeg', HIP, 150, 0);
export default {
  solve: [right, stretch('leftShin', KNEE, 120, 180)],
  tempting: [right, tap('button', 3), tap({ x: -300, y: -330 })],
};
