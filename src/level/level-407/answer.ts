import { drag, type Move } from '../../engine';

/** Up and down over him until he can't hold it any more. */
const tickle: Move = async (hands) => {
  await hands.down('tickler');
  const laughs = hands.find('laughs');
  for (let i = 0; !laughs.active && i < 60; i++) {
    await hands.move({ x: i % 2 ? 50 : -50, y: 40 - (i % 3) * 90 });
    await hands.wait(0.25);
  }
  await hands.up();
};
export default { solve: [tickle], tempting: [drag('tickler', 'guard'), drag('tickler', { x: -280, y: 0 })] };
