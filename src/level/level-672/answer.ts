/*
 * Scripts the shaking of the bottle and the crowning. The stroke passes 18 points on alternating
 * sides, more than the 16 turns the bottle needs.
 */
import { drag, type Move, stroke, wait } from '../../engine';

const sides = [-60, 60];
const shake: Move = stroke(
  ['bottleCap', ...Array.from({ length: 18 }, (_, index) => ({ on: 'bottle', x: sides[index % 2] }))],
  2.4,
);

/** Shakes the bottle until the cap lies on the table. */
const open: Move = async (hands) => {
  // The cap's turn ends at exactly 150 after 0.6 seconds, as its flight does.
  const isLoose = () => hands.find('bottleCap').angle === 150;
  if (!isLoose()) await shake(hands);
  await hands.until(isLoose);
};

export default {
  unshown: 'the cap flies off',
  solve: [open, drag('bottleCap', 'capEndPosNode')],
  idleOnHisBelly: [shake, wait(1.4), drag('bottleCap', { on: 'his', y: -60 })],
  wrongCup: [drag('trophy', 'capEndPosNode')],
};
