import { stroke, tap } from '../../engine';

const HIP = { x: 44, y: -150 };
const KNEE = { x: -174, y: -150 };
const round = ({ x, y }: typeof HIP, reach: number, from: number, to: number) =>
  [0, 0.25, 0.5, 0.75, 1].map((share) => {
    const angle = ((from + (to - from) * share) * Math.PI) / 180;
    return { x: x + Math.cos(angle) * reach, y: y + Math.sin(angle) * reach };
  });
const right = stroke(round(HIP, 150, -46, 16), 0.6);
export default {
  solve: [right, stroke(round(KNEE, 120, 308, 162), 0.8)],
  tempting: [right, tap('button', 3), tap({ x: -300, y: -330 })],
};
