import { drag, type Hands, type Move, tap } from '../../engine';

/** Brings each part to a place, whatever slot it lies in. */
const compose =
  (placeOf = (index: number) => index): Move =>
  async (hands: Hands) => {
    for (let index = 0; hands.root.child(`part${index}`); index++)
      await drag({ on: `part${index}` }, { on: `refPart${placeOf(index)}` })(hands);
  };

export const composerAnswer = {
  solve: [compose(), tap('submit')],
  // The first two parts change places.
  tempting: [compose((index) => [1, 0, 2][index]), tap('submit')],
};
