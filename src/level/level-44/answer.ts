import { type Move, middleOf, stroke } from '../../engine';

/** Takes a hand and goes round the dial with it, clockwise, to an angle. */
const turn =
  (name: string, to: number): Move =>
  async (hands) => {
    const hand = hands.find(name);
    const middle = hands.root.toLocal(hand.worldPosition);
    const grip = hands.root.toLocal(middleOf(hands.find(`${name}Touch`)));
    const reach = Math.hypot(grip.x - middle.x, grip.y - middle.y);
    const way = -((hand.angle - to + 360) % 360);
    const points = Array.from({ length: 13 }, (_, index) => {
      const angle = ((hand.angle + (way * index) / 12 + 90) * Math.PI) / 180;
      return { x: middle.x + Math.cos(angle) * reach, y: middle.y + Math.sin(angle) * reach };
    });
    await stroke(points, 1)(hands);
  };

/** Where the minute hand lies over the other one, it makes way. */
const makeWay: Move = async (hands) => {
  const [hours, minutes] = ['hours', 'minutes'].map((name) => hands.find(name).angle);
  if (Math.cos(((hours - minutes) * Math.PI) / 180) > 0.8) await turn('minutes', hours - 90)(hands);
};

export default {
  solve: [makeWay, turn('hours', 135), turn('minutes', 180)],
  /** The short hand first, and right on the seven. */
  also: [turn('hours', 154), turn('minutes', 178)],
  /** That is half past six. */
  tempting: [turn('minutes', 180), turn('hours', 165)],
};
