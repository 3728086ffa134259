/*
 * Draws lines in levels with a simulated finger, and checks when these are won, lost or begun
 * anew. Each case loads its level, performs moves, then lets time pass and looks at the events and
 * sounds that the play has noted. The moves are a level's own answers, shifted a little or as they
 * are, or rougher lines given here.
 */
import { expect, it } from 'vitest';
import { drawLine, drawRing } from '../src/component/line-game';
import { add, type Hands, type Place, stroke, tap, wait } from '../src/engine';
import { answerOf } from '../src/level/rooms';
import { playLevel } from './play';

const LEVELS =
  '-395 -396 -397 -398 -399 -401 -46 -57 -45 -54 -53 -55 -19 -87 -56 -198 -199 -200 -201 -202 -203 -204 -205';
/**
 * Up 215, across 200 and down 215: the bottom stays open.
 */
const booth = [
  { x: -100, y: -430 },
  { x: -100, y: -215 },
  { x: 100, y: -215 },
  { x: 100, y: -430 },
];
/** Ten units each. */
const SLIPS = [
  { x: 7, y: 7 },
  { x: -7, y: -7 },
];

/** Lets a finger touch everything a little beside where it wants to. */
function slip(hands: Hands, way: (typeof SLIPS)[number]): void {
  // The place becomes a point in the root's own units before the shift, so the slip is not
  // measured in those of the screen. Only this play's hands are changed, and lifting needs no
  // place.
  for (const move of ['down', 'move'] as const) {
    const usual = hands[move].bind(hands);
    hands[move] = (place: Place, finger?: number) =>
      usual(add(hands.root.toLocal(hands.at(place)), way), finger);
  }
}

it.each(LEVELS.split(' '))('a line drawn a little off still wins level %s', async (id) => {
  for (const way of SLIPS) {
    // A fresh level for each direction, as the last one is already won and its hands still slip.
    const play = await playLevel(id);
    slip(play.hands, way);
    await play.perform((await answerOf(id)).solve);
    // Looks after each second and stops at the win, after 8 seconds at the latest.
    for (let passed = 0; passed < 8 && !play.happened('game_success1'); passed++) await play.run(1);
    expect(play.happened('game_success1'), `off by ${way.x}, ${way.y}`).toBe(true);
  }
});

it.each([
  ['-55', 'a way from him to her', drawLine([-306, 0], [276, -150])],
  ['-198', 'a way from the balloon to his hand', drawLine([-140, -260], [190, 60])],
  ['-199', 'a ramp that ends over the sand', drawLine([-180, -390], [70, -265])],
  ['-200', 'a slide from the middle of the apple', drawLine([-130, 120], [200, -180])],
  ['-45', 'a ring wedged between the snail and the ground', drawRing(0, -360, 80)],
  ['-202', 'a way from glass to glass', drawLine([-262, -93], [262, -93])],
  ['-205', 'a wall that leans away', drawLine([150, -80], [110, -425])],
  ['-346', 'a booth that a quick finger begins within the ground', [stroke(booth, 0.3)]],
])('a thumb wins level %s with %s', async (id, _line, moves) => {
  const play = await playLevel(id);
  await play.perform(moves);
  await play.run(7);
  expect(play.happened('game_success1')).toBe(true);
});

it.each(['-53', '-87', '-346', '-395'])('a mere tap sets nothing off in level %s', async (id) => {
  const play = await playLevel(id);
  await play.perform([tap('pencil'), wait(8)]);
  expect(play.happened('level-lost')).toBe(false);
  expect(play.sounds).not.toContain('wrong');
  // The tap must not have used up the level: the same play can still be won.
  await play.perform((await answerOf(id)).solve);
  for (let passed = 0; passed < 8 && !play.happened('game_success1'); passed++) await play.run(1);
  expect(play.happened('game_success1')).toBe(true);
});

it('level -395 begins anew 2 s after a loss, and its countdown tells nothing more', async () => {
  const play = await playLevel('-395');
  await play.perform((await answerOf('-395')).tempting!);
  const man = play.hands.find('man');
  await play.perform([(hands) => hands.until(() => !man.active)]);
  await play.run(1.9);
  expect(play.happened('onRestartBtn')).toBe(false);
  // Long enough for the restart to come, and for a second one to show if the countdown told of
  // another loss.
  await play.run(6);
  expect(play.log.filter(({ name }) => name === 'onRestartBtn').length).toBe(1);
  expect(play.happened('game_success1')).toBe(false);
});

it('level -398 is won when the time is up, not when the eel wakes', async () => {
  const play = await playLevel('-398');
  const lights = play.hands.find('border');
  const heard: boolean[] = [];
  await play.perform([...(await answerOf('-398')).solve, (hands) => hands.until(() => lights.active)]);
  // Looks 1 s after the border turns active, then 7 s after: no win at first, a win by the second
  // look.
  for (const seconds of [1, 6]) {
    await play.run(seconds);
    heard.push(play.happened('game_success1'));
  }
  expect(heard).toEqual([false, true]);
  expect(play.happened('stop-music')).toBe(true);
});
