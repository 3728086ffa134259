import { drag, type Move, wait } from '../../engine';

/** Takes all that are left to the biggest one. */
const gather: Move = async (hands) => {
  const balls = [...hands.find('balls').children].sort((one, other) => one.width - other.width);
  const biggest = balls.pop()!;
  for (const ball of balls) {
    // Two may have met on the way.
    if (!ball.isValid) continue;
    await drag(ball, biggest)(hands);
    await hands.wait(1);
  }
};

export default {
  solve: [gather],
  also: [
    drag('ball1', 'ball0'),
    wait(1),
    drag({ on: 'ball2' }, { on: 'ball3' }),
    wait(1),
    drag({ on: 'ball0' }, { on: 'ball3' }),
    wait(1),
  ],
  tempting: [drag('ball3', { x: 0, y: 0 })],
};
