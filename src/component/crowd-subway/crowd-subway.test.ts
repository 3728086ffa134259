/*
 * Plays stations with simulated fingers and checks where a passenger ends up. Each test first
 * brings one to the door, then reads its state and the grid mapData_607, which the module shares
 * and onLoad clears. Waits must outlast slides and door timers, because touches and closeHandle
 * are ignored meanwhile.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, tap, wait } from '../../engine';
import { CrowdSubway } from './crowd-subway';
import { CELL, mapData_607 } from './passengers';
import { SubwayPerson } from './person';

const taken = () => mapData_607.flat().filter((cell) => cell === 1).length;

/** Plays a station until its first passenger waits at the door. */
async function atTheDoor(id: string) {
  const play = await playLevel(id);
  const game = play.hands.find('subway').get(CrowdSubway);
  // The queue is built after 0.8 seconds and slides in; initTouch runs only once the passenger has
  // walked to x 0.
  await play.run(2.5);
  const person = game.personRoot.children[0].get(SubwayPerson);
  /** A place on the passenger's body: the middle may be empty. */
  const body = () => {
    const { node, posture } = person;
    // Middle of the first filled cell in the top row: for 01/11/10 that is 1.5 * 86 - 86 = 43.
    const x = (posture[0].indexOf(1) + 0.5) * CELL - node.width / 2;
    return play.root.toLocal(node.toWorld({ x, y: (node.height - CELL) / 2 }));
  };
  /** Takes the passenger by some units from where it is. */
  const move =
    (x: number, y: number, seconds = 0.4): Move =>
    async (hands) => {
      const from = body();
      await drag(from, { x: from.x + x, y: from.y + y }, seconds)(hands);
    };
  return { play, game, person, body, move };
}

test('a tap turns who waits; a quick move, a finger that rests or a seat does not', async () => {
  const { play, person, body, move } = await atTheDoor('-607');
  const turned = async (...moves: Move[]) => {
    await play.perform([...moves, wait(0.5)]);
    return person.postureIndex;
  };
  expect(await turned(tap(person.node))).toBe(1);
  // At 0.1 seconds this is shorter than TAP, so hasMoved alone prevents a turn.
  expect(await turned(move(30, 0, 0.1))).toBe(1);
  const rest: Move = async (hands) => {
    await hands.down(person.node);
    await hands.wait(0.25);
    await hands.up();
  };
  expect(await turned(rest)).toBe(1);
  expect(await turned(move(0, 430))).toBe(1);
  expect(person.itemState).toBe(1);
  expect(await turned(tap(body()))).toBe(1);
});

test('who finds no place goes back, and a passenger on board keeps its cells', async () => {
  const { play, person, move } = await atTheDoor('-607');
  await play.perform([move(500, 100), wait(0.5)]);
  expect([person.itemState, person.node.x, person.node.scale, taken()]).toEqual([0, 0, 0.5, 0]);
  await play.perform([move(0, 430), wait(0.5)]);
  const [{ x, y }, cells] = [person.node, taken()];
  expect(cells).toBeGreaterThan(2);
  // Dragging it frees its cells; goBack takes them again only after its slide of 0.3 seconds.
  await play.perform([move(0, -400), wait(0.5)]);
  expect([person.node.x, person.node.y, taken()]).toEqual([x, y, cells]);
});

test('who is held when the door closes waits for the next carriage', async () => {
  const { play, game, person } = await atTheDoor('-612');
  const hold: Move = async (hands) => {
    await hands.down(person.node);
    await hands.move({ x: 0, y: 0 });
  };
  await play.perform([hold]);
  game.closeHandle();
  // Closing takes 1 second, the ride 2246 / 1200, about 1.87, and isDoorAnim ends 1 second later:
  // 3.87 in all.
  await play.run(4.5);
  expect([person.isValid, person.node.scale, game.car.string, taken()]).toEqual([true, 0.5, '2/2', 0]);
  game.closeHandle();
  // The restart is due 1 + 2 = 3 seconds after closing, between the checks at 1.5 and 3.5.
  await play.run(1.5);
  expect(play.happened('onRestartBtn')).toBe(false);
  await play.run(2);
  expect(play.happened('onRestartBtn')).toBe(true);
});
