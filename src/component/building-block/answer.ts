import { type Hands, type Move, type Point, provided, stroke } from '../../engine';
import { BuildingBlockGame } from './game';

/** A block by its place among the ids, and the side to which it is pulled: -1 is left, 1 is right. */
type Pull = readonly [block: number, side: -1 | 1];

/** How far a block is pulled, and how fast a careful hand does it, in units and units a second. */
const [WAY, SPEED] = [210, 400];
/** A block that lies further aside was pulled. */
const LOOSE = 20;
/** Seconds until the tower stands still. */
const SETTLES = 1.2;

/** Pulls a block out, once more if it hangs on, and waits until the tower stands still again. */
const pullOut =
  ([block, side]: Pull): Move =>
  async (hands: Hands) => {
    const game = hands.find('game').get(BuildingBlockGame);
    const landed = game.currentAmount;
    const shown = hands.find('blocks').children[block];
    // It is out already.
    if (Math.abs(shown.x) > WAY / 2) return;
    // On the picture of a tower nothing lands: one pull shows it.
    const mostTries = shown === game.polyList[block].node ? 3 : 1;
    for (let tries = 0; tries < mostTries && game.currentAmount === landed; tries++) {
      const from = hands.root.toLocal(shown.toWorld(insideOf(game, block)));
      await stroke([from, { x: from.x + side * WAY, y: from.y }], WAY / SPEED)(hands);
      for (let wait = 0; wait < 3 && game.currentAmount === landed; wait += 0.1) await hands.wait(0.1);
    }
    await hands.wait(SETTLES);
  };

/** Somewhere on a block, in its own space: in one of the cells round its first corner. */
function insideOf({ polyList, gridWidth, gridHeight }: BuildingBlockGame, block: number): Point {
  const { node, points } = polyList[block];
  const [{ x, y }] = points;
  const cells = [-0.5, 0.5].flatMap((across) =>
    [-0.5, 0.5].map((up) => ({ x: x + across * gridWidth, y: y + up * gridHeight })),
  );
  return cells.find((point) => polyList[block].holds(node.toWorld(point)))!;
}

/** What else is pulled, or only by half, may topple the tower later. */
const onFirmTower = (pulls: readonly Pull[]): Move =>
  provided((level) => {
    const { polyList } = level.find('game')!.get(BuildingBlockGame);
    return polyList.every(({ node }, block) => {
      const isPulled = pulls.some(([own]) => own === block) && Math.abs(node.x) > WAY / 2;
      return isPulled || Math.abs(node.x) < LOOSE;
    });
  }, 'The tower is loose.');

/** Four pulls after which the tower stands, and a hasty one. */
export const answer = (solve: readonly Pull[], hasty: Pull) => ({
  undecided: 'the tower may still topple',
  solve: [onFirmTower(solve), ...solve.map(pullOut)],
  tempting: [pullOut(hasty)],
});
