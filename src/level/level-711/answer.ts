import { type Move, tap } from '../../engine';

const pullHim: Move = async (hands) => {
  await hands.down('he');
  await hands.move({ on: 'he', x: 60 });
  await hands.wait(5.2);
  await hands.up();
};
export default { solve: [pullHim], tilt: [tap('confirm')], tempting: [tap('he', 3), tap('she')] };
