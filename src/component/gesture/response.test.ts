/*
 * Plays levels with a simulated finger and checks how a touch that achieves nothing is answered:
 * the thing moves a little and is heard. Each test loads a level by its id, performs one move, and
 * lets time pass where the answer comes late or has to end. The small movement shows in `aside`,
 * while `position` has to stay what it was. Later tests hold the exceptions: things that lie
 * still, sounds that aren't added, and parts that move together.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { distance, drag, type Move, stroke, swipe, tap } from '../../engine';

/** What somebody does to a thing that can't be carried there, and what is heard. */
it.each<[string, string, string, Move, string[]]>([
  ['what no rule listens to', '-1', 'cow', tap({ on: 'cow', y: 40 }), ['tap']],
  ['what a rule hears, and what moves by itself', '-399', 'monster', tap({ x: 144, y: -200 }), ['tap']],
  [
    'what only clicks, while others move by themselves',
    '-196',
    'basket',
    tap({ on: 'basket', y: -20 }),
    ['click', 'tap'],
  ],
  ['what lies behind the rain', '-171', 'kennel', tap({ x: 72, y: -32 }), ['click', 'tap']],
  ['what a rule hears, but nobody can carry', '-230', 'chest0', drag('chest0', 'key0', 0.05), ['tap']],
  ['what can be carried, if it is only tapped', '-563', 'small', tap('small'), ['click', 'tap']],
  [
    'the same under a finger that wobbles',
    '-563',
    'small',
    stroke(['small', { on: 'small', x: 12, y: -9 }, 'small'], 0.1),
    ['click', 'tap'],
  ],
  [
    'a glass that is held by its rim, with all of it',
    '-368',
    'glass',
    tap({ on: 'glass/rim' }),
    ['tap', 'click'],
  ],
])('%s moves a little, is heard, and lies where it lay', async (_, id, name, move, heard) => {
  const play = await playLevel(id);
  const thing = play.hands.find(name);
  const { position } = thing;
  await play.perform([move]);
  let far = 0;
  // Thirty steps make 0.5 s: room for the 0.15 s before silence is answered and for a sway of 0.35
  // s. The greatest distance is kept, since the thing is back at the end and a last look would
  // find nothing.
  for (let step = 0; step < 30; step++) {
    far = Math.max(far, Math.hypot(thing.aside.x, thing.aside.y));
    expect(thing.position).toEqual(position);
    await play.run(1 / 60);
  }
  expect(far).toBeGreaterThan(1);
  expect(thing.aside).toEqual({ x: 0, y: 0 });
  // Order and number both count: a tap that sounds twice for one touch fails here.
  expect(play.sounds).toEqual(heard);
});

it('what its rules shake at a tap stays where it lies', async () => {
  const play = await playLevel('-143');
  const player = play.hands.find('player');
  const { position } = player;
  await play.perform([tap('player', 3)]);
  await play.run(1);
  // Compares places after a whole second, when the shaking has to be over; less than 0.005 units
  // of rounding is allowed.
  expect(distance(player.position, position)).toBeCloseTo(0);
});

it.each<[string, string, Move, string[]]>([
  ['what is too large to move is heard all the same', '-15', tap({ x: 0, y: -206 }), ['tap']],
  [
    'what is wiped away lies still',
    '-423',
    stroke(
      [
        { x: 0, y: 60 },
        { x: 0, y: 0 },
      ],
      0.1,
    ),
    ['click'],
  ],
])('%s', async (_, id, move, heard) => {
  const play = await playLevel(id);
  await play.perform([move]);
  // Twice the patience of 0.15 s, so an answer that comes after the finger has left is in the list
  // too.
  await play.run(0.3);
  expect(play.sounds).toEqual(heard);
});

it.each<[string, string, Move, string[]]>([
  ['a key that still sounds', '-954', tap({ x: 0, y: -310 }, 2), ['piano F4']],
  ['a tine that isn’t plucked', '-955', tap({ x: 200, y: -280 }), []],
  ['a cell whose row comes later', '-961', tap('content'), []],
])('%s adds no note of the house to the player’s music', async (_, id, move, heard) => {
  const play = await playLevel(id);
  await play.perform([move]);
  await play.run(0.3);
  // An empty list demands that nothing at all is heard, not even after the wait.
  expect(play.sounds).toEqual(heard);
});

it.each([
  ['a swipe that is the answer', '-554', 'neck', swipe({ on: 'neck', x: -60, y: -40 }, { x: 150, y: 0 })],
  ['a finger that rubs', '-714', 'painting', swipe('painting', { x: 100, y: 0 }, 0.1)],
] as const)('%s isn’t refused at first', async (_, id, name, move) => {
  const play = await playLevel(id);
  const thing = play.hands.find(name);
  await play.perform([move]);
  // Looked at as soon as the move is over: the sway to rule out is the one that starts when the
  // finger comes down.
  expect(thing.aside).toEqual({ x: 0, y: 0 });
});

it.each<[string, string, string, string, Move]>([
  ['a hat with its back', '-180', 'front0', 'hat0', tap({ on: 'front0', y: -20 })],
  ['a mermaid with the starfish in her hair', '-405', 'mermaid', 'starfish', tap({ x: -120, y: 88 })],
  ['a mermaid with the lips that are tapped', '-405', 'lips', 'mermaid', tap({ x: 0, y: 52 })],
  ['a pane with its rim', '-50', 'board1', 'rim1', tap({ x: -150, y: -560 })],
])('%s moves as one', async (_, id, name, other, move) => {
  const play = await playLevel(id);
  const [thing, part] = [name, other].map((each) => play.hands.find(each));
  await play.perform([move]);
  let far = 0;
  for (let step = 0; step < 30; step++) {
    far = Math.max(far, Math.hypot(thing.aside.x, thing.aside.y));
    expect(part.aside).toEqual(thing.aside);
    await play.run(1 / 60);
  }
  // Two things that never move would agree at every step as well, so one of them must have gone
  // somewhere.
  expect(far).toBeGreaterThan(1);
});
