/*
 * Plays whole levels with simulated fingers and checks where things end up, what was drawn and
 * which touches were heard. Each test loads its level, acts on it, mostly lets time run on, and
 * then compares. That time matters: `Handling` lets a thing lie for 0.25 seconds and takes 0.2
 * more to bring it back, so a check made sooner could pass or fail for the wrong reason.
 */
import { expect, it, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Hands, type Point, screen, touch } from '../../engine';
import { answerOf } from '../../level/rooms';
import { DrawLineBody } from '../line-body';

/** Which node a finger would take in the middle of another one. */
const canBeTaken = (hands: Hands, name: string): boolean => {
  const node = hands.find(name);
  const { x, y } = node.worldPosition;
  // The middle must lie on the screen, clear of a strip of 137 below and 122 above. The taker must
  // be this very node: one that lies under another fails.
  return x > 0 && x < screen.width && y > 137 && y < screen.height - 122 && touch.takerAt({ x, y }) === node;
};

test.each<[string, Point]>([
  ['the Hint button', { x: -200, y: -650 }],
  ['the bar above', { x: 0, y: 560 }],
  ['the edge of the screen', { x: 374, y: -100 }],
])('a word let go on %s can be taken again', async (_, place) => {
  const play = await playLevel('-1');
  await play.perform([drag('btnMeet', place)]);
  await play.run(1);
  expect(canBeTaken(play.hands, 'btnMeet')).toBe(true);
});

test.each([
  ['sea', '-2', 'bigSea/sea'],
  ['gate', '-184', 'gate'],
  ['bomb', '-193', 'bomb'],
  ['cotton bud', '-291', 'cotton-bud'],
  ['soap', '-293', 'soap'],
  ['road', '34', 'road'],
])('the %s that the answer to %s puts away stays away', async (_, id, name) => {
  const play = await playLevel(id);
  await play.perform((await answerOf(id)).solve);
  // Long enough for a wrong return to be over, so that it would be seen.
  await play.run(2);
  const { x, y } = play.hands.find(name).worldPosition;
  // Only the middle counts, and leaving over the top doesn't pass.
  expect(x < 0 || x > screen.width || y < 0).toBe(true);
});

test.each([
  ['-188', 'sun', 'head'],
  ['-189', 'fish', 'bowl'],
])('what level %s refuses goes home though its finger moves on: the %s', async (id, name, place) => {
  const play = await playLevel(id);
  const thing = play.hands.find(name);
  const home = thing.position;
  await play.perform([drag(name, place)]);
  await play.run(0.3);
  // The comparison is exact, so the way home has to be finished within the 0.3 seconds.
  expect(thing.position).toEqual(home);
});

test('a thing follows the finger that took it, whatever others do on it or beside it', async () => {
  const play = await playLevel('-1');
  const word = play.hands.find('btnMeet');
  const { x, y } = word.position;
  await play.perform([
    async (hands) => {
      await hands.down({ x: 340, y: -560 }, 2);
      await hands.down('btnMeet', 0);
      await hands.down({ on: 'btnMeet', x: 20 }, 1);
      await hands.move({ x: -100, y: -300 }, 1);
      // The place is counted from the word as it lies now. Finger 0 holds its middle, so this move
      // and the later one each carry it by (30, 10), 60 and 20 in all. Anything that finger 1 or 2
      // added would spoil the sum.
      await hands.move({ on: 'btnMeet', x: 30, y: 10 }, 0);
      await hands.up(1);
      await hands.move({ on: 'btnMeet', x: 30, y: 10 }, 0);
      await hands.up(0);
      await hands.up(2);
    },
  ]);
  expect([word.x - x, word.y - y].map(Math.round)).toEqual([60, 20]);
});

it('a line follows the finger that began it, however slowly, and not one that comes along', async () => {
  const play = await playLevel('-398');
  await play.perform([
    async (hands) => {
      await hands.down({ x: -100, y: 270 }, 0);
      await hands.down({ x: -60, y: 270 }, 1);
      // Finger 0 goes straight down in steps of 2, from 270 to 210, while finger 1 goes faster, in
      // steps of 3. Each keeps its own x, so the x of the line's first point tells whose line it
      // is: -100 or -60.
      for (let way = 2; way <= 60; way += 2) {
        await hands.move({ x: -100, y: 270 - way }, 0);
        await hands.move({ x: -60, y: 268 - 1.5 * way }, 1);
      }
      await hands.up(1);
      await hands.up(0);
    },
  ]);
  const [start] = play.root.getComponentInChildren(DrawLineBody)!.drawPoints;
  expect(play.root.toLocal(start).x).toBeCloseTo(-100);
});

it('two thumbs that tap by turns are both heard, also when their taps overlap', async () => {
  const play = await playLevel('-150');
  const heard: string[] = [];
  const [one, two] = ['0gear', '3gear'];
  for (const name of [one, two]) play.hands.find(name).on('start', () => heard.push(name));
  await play.perform([
    async (hands) => {
      await hands.down(one, 0);
      await hands.wait(0.05);
      await hands.down(two, 1);
      // The first thumb lifts only after the second is down, and below it is down again before the
      // second lifts: both overlaps are covered.
      await hands.up(0);
      await hands.wait(0.05);
      await hands.down(one, 0);
      await hands.up(1);
      await hands.up(0);
    },
  ]);
  expect(heard).toEqual([one, two, one]);
});

it('a belt that was pulled aside stays there, with all that left the screen on it', async () => {
  const play = await playLevel('258');
  await play.perform([drag('case2', { x: -370, y: -120 }), drag('case3', { x: -370, y: -120 })]);
  const belt = play.hands.find('content');
  const { x } = belt;
  // Makes sure that the belt has really gone far aside; otherwise its staying there would prove
  // nothing.
  expect(x).toBeLessThan(-500);
  await play.run(1);
  expect(belt.x).toBe(x);
});

test('what is seen through a glass stays in its place when the glass comes back from the edge', async () => {
  const play = await playLevel('-98');
  const hidden = play.hands.find('glass/lens/seen');
  const { x, y } = hidden.worldPosition;
  await play.perform([drag({ on: 'glass/lens', y: 80 }, { x: 0, y: -740 }, 0.5)]);
  await play.run(1);
  // The glass must have come back, or the next check would say nothing about the return.
  expect(play.hands.find('glass/lens').worldPosition.y).toBeGreaterThan(100);
  // What is seen hangs below the lens, so it keeps its place in the world only if it is moved
  // against the glass by the same amount.
  expect([hidden.worldPosition.x - x, hidden.worldPosition.y - y].map(Math.round)).toEqual([0, 0]);
});

test('two fingers that pass on either side of a layer rub nothing of it away', async () => {
  const play = await playLevel('-696');
  const { x, y, width, height } = play.hands.find('castle-layer').ownBox();
  const at = (share: number) => y + share * height;
  // Both fingers stay 70 outside the layer, so only a stroke joined from one finger to the other
  // could cross it.
  const ways = [x - 70, x + width + 70];
  for (const [finger, side] of ways.entries()) touch.input('start', finger, { x: side, y: at(0) });
  for (let step = 1; step <= 20; step++) {
    // A frame passes between the moves, so the two fingers' steps come in pairs, 20 of them in a
    // third of a second.
    await play.run(1 / 60);
    for (const [finger, side] of ways.entries()) touch.input('move', finger, { x: side, y: at(step / 20) });
  }
  for (const [finger, side] of ways.entries()) touch.input('end', finger, { x: side, y: at(1) });
  await play.run(5);
  expect(play.happened('game_success1')).toBe(false);
});
