/*
 * Plays the folding level with simulated hands: single drags are checked against the stacks and
 * the places of the pieces, and a whole solution against the success event.
 */
import { beforeEach, expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { drag, type Move, type Node, type Place } from '../../engine';
import { FoldBox } from './fold-box';

let play: Play;

beforeEach(async () => {
  play = await playLevel('-115');
  // Pieces start as covered and learn after 0.1 seconds which one is on top, so an earlier drag
  // would move nothing.
  await play.run(0.2);
});

const stacks = () =>
  ['box1', 'box2', 'box3'].map((name) =>
    play.hands
      .find(name)
      .get(FoldBox)
      .bagArray.map((node: Node) => node.name)
      .join(' '),
  );

const START = ['lan1 lan2 fen1', 'lan3 fen2 fen3', ''];

it.each<[string, Place, Place, string[]]>([
  ['the top piece goes into a basket with room', 'fen1', 'box3', ['lan1 lan2', 'lan3 fen2 fen3', 'fen1']],
  ['a covered piece stays', { on: 'lan2', y: -40 }, 'box3', START],
  ['a full basket takes nothing', 'fen1', 'box2', START],
  ['a piece on nothing goes home', 'fen1', { x: 0, y: 200 }, START],
])('%s', async (_, from, into, expected) => {
  await play.perform([drag(from, into)]);
  // A piece dropped on nothing is sent home only after 0.2 seconds and then glides for 0.1, so the
  // positions are compared later than that.
  await play.run(0.5);
  expect(stacks()).toEqual(expected);
  // All lie in their places, one over the other.
  for (const name of ['box1', 'box2', 'box3']) {
    const { bagArray, postionArray } = play.hands.find(name).get(FoldBox);
    expect(bagArray.map((node) => node.position)).toEqual(postionArray.slice(0, bagArray.length));
  }
});

// The fourth drag completes lan1, lan2, lan3 in box1; the level judges 0.2 seconds after the
// landing.
it('a piece that is taken away as soon as it has landed doesn’t hide that all are sorted', async () => {
  const again: Move = async (hands) => {
    await hands.down('lan3');
    await hands.wait(0.1);
    await hands.move({ x: 0, y: 100 });
    await hands.wait(0.1);
    await hands.up();
  };
  await play.perform([
    drag('fen1', 'box3'),
    drag('fen3', 'box3'),
    drag('fen2', 'box3'),
    drag('lan3', 'box1'),
    again,
  ]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});
