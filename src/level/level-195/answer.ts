import { type Move, tap, wait } from '../../engine';

/** Changes to the free lane whenever somebody is near in front. */
const overtake: Move = async (hands) => {
  const car = hands.find('car');
  for (let index = 0; index < 4; index++) {
    const other = hands.find(`other${index}`);
    await hands.until(() => other.y - car.y < 460);
    await tap(other.x < 0 ? 'right' : 'left')(hands);
    await hands.until(() => other.y < car.y - 180);
  }
};

export default {
  unshown: 'the others come nearer',
  undecided: 'the car still rolls, and can be steered into another one',
  solve: [overtake, tap('stop'), wait(5)],
  /** The meeting won't wait. The light won't either. */
  tempting: [overtake, wait(8)],
};
