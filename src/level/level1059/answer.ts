import { drag, type Move, stroke, wait } from '../../engine';
import { Level1059 } from './level';

const cut = stroke(['knife', { x: 100, y: 70 }, { x: 100, y: -290 }], 1.2);
/** The finger on the line, as if it were the knife. */
const drawn = stroke(['cursor', { x: 0, y: -345 }], 1.2);

/** Takes the tool over all that is inside. */
const clear = stroke(
  [
    'tongs',
    { x: -70, y: -320 },
    { x: -110, y: -230 },
    { x: -30, y: -230 },
    { x: -30, y: -150 },
    { x: -110, y: -150 },
    { x: -70, y: -120 },
  ],
  2,
);

const close: Move = async (hands) => {
  const level = hands.root.get(Level1059);
  await hands.until(() => level.finshArr[1] === 1);
  await wait(2.2)(hands);
  await drag('cursor', { x: 0, y: 60 }, 1)(hands);
};

export default {
  solve: [cut, wait(2.2), clear, close],
  also: [drawn, wait(0.2), clear, close],
  tempting: [drag('cursor', { x: 0, y: -330 }), drag('tongs', { x: 0, y: -150 })],
};
