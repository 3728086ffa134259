import { type Move, middleOf, stroke, tap, wait } from '../../engine';

/** Brings the blades to each claw in turn. */
const clipAll: Move = async (hands) => {
  const clipper = hands.root.toLocal(middleOf(hands.find('clipper')));
  const blades = hands.root.toLocal(hands.find('tip').worldPosition);
  const claws = ['claw0', 'claw1', 'claw2', 'claw3'].map((name) => {
    const claw = hands.root.toLocal(middleOf(hands.find(name)));
    return { x: claw.x + clipper.x - blades.x, y: claw.y + clipper.y - blades.y };
  });
  await stroke(['clipper', ...claws], 2)(hands);
};

/** The kitten has put its paw on the table, and the claws are out. */
const isReady: Move = (hands) => hands.until(() => hands.find('claw0').x > 249);

export default {
  solve: [isReady, clipAll],
  tempting: [wait(2), tap('claw1'), tap('paw')],
};
