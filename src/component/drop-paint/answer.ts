import { type Move, perform, tap, wait } from '../../engine';
import { DropPaintGame, EMPTY } from './game';

/** Sucks up what is there, or drops the newest colour. Taps are lost as long as it flows. */
const dip = (region: number): Move[] => [tap({ on: `spot${region}` }), wait(0.25)];

/** Where to dip, one after the other, from whatever lies in the painting and in the dropper. */
function dips(painting: readonly number[], dropper: readonly number[]): number[] {
  const [table, held] = [[...painting], [...dropper]];
  const places: number[] = [];
  const drop = (region: number, colour: number) => {
    places.push(region);
    table[region] = colour;
  };
  for (let colour = held.pop(); colour !== undefined; colour = held.pop())
    drop(table[colour] === EMPTY ? colour : table.indexOf(EMPTY), colour);
  for (const [region, colour] of table.entries()) {
    if (colour === region) continue;
    // One colour waits in the dropper, until the others have moved up and its own place is free.
    places.push(region);
    let free = region;
    while (free !== colour) {
      const from = table.indexOf(free);
      places.push(from);
      drop(free, free);
      free = from;
    }
    drop(colour, colour);
  }
  return places;
}

const repaint: Move = async (hands) => {
  const { fillTable, fillStack, waters, colorList } = hands.find('game').get(DropPaintGame);
  const [table, held] = [[...fillTable], [...fillStack]];
  for (const region of dips(table, held)) {
    await perform(hands, dip(region));
    const { node: water } = waters[region];
    if (table[region] === EMPTY) {
      table[region] = held.pop()!;
      await hands.changes(water, { color: colorList[table[region]] });
      await hands.changes(water, { scale: 1 });
    } else {
      held.push(table[region]);
      table[region] = EMPTY;
      await hands.changes(water, { scale: 0 });
    }
  }
};

export const dropPaintAnswer = {
  exact: { take: 'each thumb finds another of the fields that lie side by side' },
  solve: [repaint],
  /** Somebody has begun, with three colours in the dropper. */
  alsoFromTheMiddle: [...[1, 0, 2].flatMap(dip), repaint],
  tempting: [0, 1, 0, 1, 0].flatMap(dip),
};
