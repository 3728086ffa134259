import { drag, type Move, stroke, wait } from '../../engine';
import { Surgery } from './surgery';

/** Opens the belly with the knife. */
export const cut = stroke(['knife', { x: 100, y: 70 }, { x: 100, y: -290 }], 1.2);

/** Waits until the work inside is done, and pulls the cursor back up. */
export const close: Move = async (hands) => {
  const surgery = hands.root.get(Surgery);
  await hands.until(() => surgery.finshArr.at(-2) === 1);
  await wait(2.2)(hands);
  await drag('cursor', { x: 0, y: 60 }, 1)(hands);
};
