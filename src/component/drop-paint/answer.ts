import { type Move, perform, tap, wait } from '../../engine';
import { DropPaintGame, EMPTY, ROOM } from './game';

/** Sucks up what is there, or drops the newest colour. Taps are lost as long as it flows. */
const dip = (region: number): Move[] => [tap({ on: `spot${region}` }), wait(0.25)];

/** Where to dip next, from what lies in the painting and in the dropper; nowhere once all is right. */
function nextDip(painting: readonly number[], dropper: readonly number[]): number {
  const newest = dropper.at(-1);
  const isFree = (region: number) => painting[region] === EMPTY;
  if (newest !== undefined && isFree(newest)) return newest;
  const wanted = painting.findIndex((colour) => colour !== EMPTY && isFree(colour));
  if (wanted >= 0 && dropper.length < ROOM) return wanted;
  if (newest !== undefined) return painting.indexOf(EMPTY);
  return painting.findIndex((colour, region) => colour !== region);
}

const repaint: Move = async (hands) => {
  const { fillTable, fillStack, waters, colorList } = hands.find('game').get(DropPaintGame);
  const [painting, dropper] = [[...fillTable], [...fillStack]];
  for (let region = nextDip(painting, dropper); region >= 0; region = nextDip(painting, dropper)) {
    await perform(hands, dip(region));
    const { node: water } = waters[region];
    if (painting[region] === EMPTY) {
      painting[region] = dropper.pop()!;
      await hands.changes(water, { color: colorList[painting[region]] });
      await hands.changes(water, { scale: 1 });
    } else {
      dropper.push(painting[region]);
      painting[region] = EMPTY;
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
