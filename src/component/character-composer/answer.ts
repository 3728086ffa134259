import { drag, type Hands, type Move, tap } from '../../engine';

/** Brings each part to its place, whatever slot it lies in. */
const compose =
  (aside = 0): Move =>
  async (hands: Hands) => {
    for (let index = 0; hands.root.child(`part${index}`); index++) {
      const place = { on: `refPart${index}`, x: index === 0 ? aside : 0 };
      await drag({ on: `part${index}` }, place)(hands);
    }
  };

export const composerAnswer = {
  solve: [compose(), tap('submit')],
  tempting: [compose(-45), tap('submit')],
};
