/*
 * Plays level 1043 with simulated drags and taps, then checks which mark lies in which slot, where
 * the others went, when the wrong sound comes, and that a won level stays still. Slots are
 * compared as a list: the position is the slot, the value is the mark's index, and null is an
 * empty slot. `played` starts the level anew on each call, so no test depends on another's moves.
 */
import { expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { drag, type Move, tap } from '../../engine';
import answer from '../../level/level1043/answer';
import { Level1043 } from '../../level/level1043/level';

// Six marks, ticks and crosses by turns, and four slots.
const played = async (...moves: Move[]): Promise<{ play: Play; slots: (number | null)[] }> => {
  const play = await playLevel('1043');
  await play.perform(moves);
  // Longer than the 0.2 seconds before a wrong arrangement is marked and the 0.3 before a right
  // one is celebrated, so both have begun when the checks read the state.
  await play.run(0.4);
  return { play, slots: [...play.root.get(Level1043).markRoot.indexDict] };
};

it.each<[string, Move[], (number | null)[]]>([
  ['a mark takes an empty slot', [drag('tick0', 'place0')], [0, null, null, null]],
  ['it leaves the old slot empty', [drag('tick0', 'place0'), drag('tick0', 'place3')], [null, null, null, 0]],
  [
    'from the tray it sends another one there',
    [drag('tick0', 'place0'), drag('cross0', 'place0')],
    [1, null, null, null],
  ],
  [
    'two slots exchange theirs',
    [drag('tick0', 'place0'), drag('cross0', 'place1'), drag('tick0', 'place1')],
    [1, 0, null, null],
  ],
  ['a tap moves nothing', [tap('tick0')], [null, null, null, null]],
])('%s', async (_, moves, slots) => {
  expect((await played(...moves)).slots).toEqual(slots);
});

it('what was sent to the tray, or let go beside all slots, lies where there is room', async () => {
  const { play } = await played(
    drag('tick0', 'place0'),
    drag('cross0', 'place0'),
    drag('tick1', { x: 0, y: -500 }),
  );
  const [first, , third] = play.root.get(Level1043).marks;
  // Places in the tray are 116 apart, counted from -290: tick0, driven out by cross0, takes number
  // 1 at -174, and tick1 lies at number 2, at -58.
  expect([first.x, third.x].map(Math.round)).toEqual([-290 + 116, -290 + 2 * 116]);
});

it('only full slots are judged wrong', async () => {
  const wrong = (play: Play) => play.sounds.filter((name) => name === 'wrong').length;
  const some = [drag('tick0', 'place0'), drag('tick1', 'place1'), drag('tick2', 'place2')];
  expect(wrong((await played(...some)).play)).toBe(0);
  const { play } = await played(...some, drag('cross0', 'place3'));
  expect(wrong(play)).toBe(1);
  expect(play.happened('game_success1')).toBe(false);
});

it('nothing moves once it is won', async () => {
  const { play } = await played(...answer.solve);
  const mark = play.hands.find('tick1');
  const { position } = mark;
  await play.run(1);
  await play.perform([drag({ x: position.x, y: position.y }, { x: 0, y: -500 })]);
  expect(mark.position).toEqual(position);
});
