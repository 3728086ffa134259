import { drag, type Move, rub } from '../../engine';

/** A hand wipes through both layers at once. */
const wipe: Move = async (hands) => {
  await hands.changes(hands.find('dust-layer'), { opacity: 0 });
  await rub('grime-layer', 'grime-layer', 70)(hands);
};

export default {
  solve: [wipe],
  tempting: [drag({ on: 'bucket' }, 'grime-layer')],
};
