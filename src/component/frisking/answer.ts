import { drag, type Hands, type Move, type Place, tap, wait } from '../../engine';

/** Takes a glass by its lens to a thing that shows through it. */
const look =
  (glass: string, thing: number, beside = { x: 0, y: 0 }): Move =>
  async (hands: Hands) => {
    const { x, y } = hands.root.toLocal(hands.find(`thing${thing}`).worldPosition);
    const place: Place = { x: x + beside.x, y: y + beside.y };
    await drag({ on: `${glass}/lens` }, place, 0.7)(hands);
    await wait(0.4)(hands);
  };

/** Nobody likes to be prodded. */
const prod: Move = async (hands) => {
  const suspect = hands.root.child('suspect') ?? hands.find('figure0');
  await tap(suspect, 2)(hands);
};

export const answer = {
  solve: [look('glass', 0), look('glass', 1), look('glass', 2)],
  tempting: [prod, look('glass', 0)],
};

/** One glass never shows the whole of the last thing: the other one has to lie aslant beside it. */
export const answerWithTwo = {
  exact: { drop: 'one moves the two glasses until the last thing shows' },
  afresh: 'a glass that lies on the other one is taken in its place',
  solve: [
    look('glass2', 0),
    look('glass1', 1),
    look('glass2', 2, { x: 44, y: 44 }),
    look('glass1', 2, { x: -44, y: -44 }),
  ],
  tempting: [
    look('glass2', 0),
    look('glass1', 1),
    drag({ on: 'glass1/lens' }, { x: 150, y: -440 }),
    look('glass2', 2),
  ],
};
