import { DeadEnd, drag, type Hands, type Move, type Point, tap } from '../../engine';
import { CrowdSubway } from './crowd-subway';
import { type Seated, type Stand, wayIn } from './packing';
import { CELL, passengerData } from './passengers';
import type { SubwayPerson } from './person';
import { StationPicture } from './picture';

/** Seconds after which somebody stands at an open door, whatever was under way. */
const ARRIVAL = 4;
/** Seconds in which somebody turns, or the next one comes. */
const MOMENT = 0.4;

const gameOf = (hands: Hands): CrowdSubway => hands.find('subway').get(CrowdSubway);

/** Whoever waits at the door. */
const waiting = ({ persons }: CrowdSubway): SubwayPerson | undefined =>
  persons.find(({ itemState, node }) => itemState === 0 && node.x === 0);

/** Who stands in the carriage at the platform. */
const aboard = ({ isDoorAnim, persons }: CrowdSubway): Seated[] =>
  persons
    .filter(({ itemState }) => itemState === 1 && !isDoorAnim)
    .map(({ type, postureIndex, seizeSeatData }) => ({
      type,
      posture: postureIndex,
      row: Math.min(...seizeSeatData.map(({ y }) => y)),
      column: Math.min(...seizeSeatData.map(({ x }) => x)),
    }));

/** A point in the carriage, in cells from its upper left corner. */
const spot = (hands: Hands, column: number, row: number): Point =>
  hands.root.toLocal(hands.find('container').toWorld({ x: column * CELL, y: -row * CELL }));

/** Takes somebody on board by the head, since others stand in his corners. */
function moveOver(hands: Hands, from: Seated, into: Stand): Promise<void> {
  const head = passengerData[from.type][from.posture][0].indexOf(1);
  const [start, end] = [from, into].map(({ row, column }) => spot(hands, column + head + 0.5, row + 0.5));
  return drag(start, end, 0.2)(hands);
}

/** Takes whoever waits to a place in the carriage. */
function seat(hands: Hands, { node, posture }: SubwayPerson, { row, column }: Stand): Promise<void> {
  const middle = spot(hands, column + posture[0].length / 2, row + posture.length / 2);
  return drag(node, middle, 0.2)(hands);
}

/** Fills one carriage after the other, from where the train is now. */
const board: Move = async (hands) => {
  const game = gameOf(hands);
  const queue = game.queue.slice(game.passengerIndex);
  const way = wayIn(queue, game.carriagesLeft, aboard(game));
  if (!way) {
    // Once all doors have closed, it begins anew.
    for (let left = game.carriagesLeft; left > 0; left--) {
      await hands.wait(ARRIVAL);
      await tap('doorBtn')(hands);
    }
    throw new DeadEnd('Some stay behind.');
  }
  const picture = hands.find('subway') === game.node ? null : new StationPicture(hands, game);
  if (game.isDoorAnim || !waiting(game)) await hands.wait(ARRIVAL);
  for (const { from, into } of way.moves) await moveOver(hands, from, into);
  for (const stands of way.carriages) {
    for (const stand of stands) {
      const person = picture?.bring() ?? waiting(game)!;
      if (person.postureIndex !== stand.posture) {
        await tap(person.node)(hands);
        picture?.turn(person);
        await hands.wait(MOMENT);
      }
      picture?.grow(person);
      await seat(hands, person, stand);
      await hands.wait(MOMENT);
      queue.shift();
    }
    // Behind the last passenger the door closes by itself.
    if (stands.length > 0 && queue.length === 0) continue;
    await tap('doorBtn')(hands);
    picture?.leave();
    await hands.wait(ARRIVAL);
  }
};

/** The door closes as soon as it can, wherever there is a button for it. */
const hurry: Move = async (hands) => {
  const game = gameOf(hands);
  await hands.wait(ARRIVAL);
  await seat(hands, waiting(game)!, { posture: 0, row: 0, column: 0 });
  if (game.doorBtn.active) await tap('doorBtn')(hands);
};

export const answer = {
  exact: { drop: 'who packs people looks at their places' },
  solve: [board],
  tempting: [hurry],
};
