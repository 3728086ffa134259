import { drag, type Hands, type Move, type Node, tap } from '../../engine';
import { CrowdSubway } from './crowd-subway';
import { boarding, type Stand } from './packing';
import { CELL } from './passengers';
import { SubwayPerson } from './person';

const gameOf = (hands: Hands): CrowdSubway => hands.find('subway').get(CrowdSubway);

/** Whoever waits at the door. */
const waiting = ({ personRoot }: CrowdSubway): SubwayPerson | undefined =>
  personRoot.children
    .map((node: Node) => node.get(SubwayPerson))
    .find(({ itemState, node }) => itemState === 0 && node.x === 0);

/** Waits for the next passenger, turns it and takes it to its place. */
async function seat(hands: Hands, game: CrowdSubway, { posture, row, column }: Stand): Promise<void> {
  await hands.until(() => !game.shut.active && waiting(game) !== undefined);
  const person = waiting(game)!;
  if (person.postureIndex !== posture) await tap(person.node)(hands);
  await hands.until(() => !person.isAnim);
  const { width, height } = person.node;
  const corner = game.container.toWorld({ x: column * CELL, y: -row * CELL });
  const middle = { x: corner.x + width / 2, y: corner.y - height / 2 };
  await drag(person.node, hands.root.toLocal(middle), 0.2)(hands);
}

/** Fills one carriage after the other. */
const board: Move = async (hands) => {
  const game = gameOf(hands);
  await hands.until(() => game.queue.length > 0);
  const carriages = boarding(game.queue, game.levelData.Cabin)!;
  for (const [index, stands] of carriages.entries()) {
    for (const stand of stands) await seat(hands, game, stand);
    if (index < carriages.length - 1) await tap('doorBtn')(hands);
  }
};

/** The door closes as soon as it can, wherever there is a button for it. */
const hurry: Move = async (hands) => {
  const game = gameOf(hands);
  await hands.until(() => waiting(game) !== undefined);
  await seat(hands, game, { posture: 0, row: 0, column: 0 });
  if (game.doorBtn.active) await tap('doorBtn')(hands);
};

export const answer = {
  exact: { drop: 'who packs people looks at their places' },
  solve: [board],
  tempting: [hurry],
};
