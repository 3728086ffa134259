/*
 * Plays the rating page in a simulated game: a test opens level 12 with a chosen record, looks for
 * the page among the level node's children, and drives it with taps, drags and passing time. The
 * checks then read the nodes, the event log and the player's record.
 */
import { afterEach, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { drag, events, type Node, tap } from '../../engine';
import { ResPath } from '../../frame';
import { LevelGameCtrl } from '../level-game/ctrl';
import { GameData } from '../record';

let game: Game;
afterEach(() => game.end());

/** A level of the main series at which the game asks to be rated. */
const ASKED = 12;

async function open(record = {}): Promise<Node | undefined> {
  game = new Game('android', { screens: [LevelGameCtrl], record });
  GameData.instance.setCurLevel(ASKED);
  const runner = await game.open(ResPath.LevelGame);
  await game.run(0.5);
  return runner.dict.levelNode.children.find(({ name }) => name === 'kvorm_qev_level_f100000');
}

// The edge itself still counts: measured from (-2, 164), x 48 is 50 away and accepted, 49 is 51
// away and refused; y 214 and 215 do the same.
test.each([
  [48, 164, true],
  [-2, 214, true],
  [49, 164, false],
  [-2, 215, false],
])('the cover let go at (%i, %i) shows the stars: %s', async (x, y, isShown) => {
  const rating = (await open())!;
  const cover = rating.child('mask')!;
  await game.perform(rating, drag(cover.position, { x, y }));
  expect(rating.child('stars')?.active).toBe(isShown);
});

test('a hand shows the way to who only taps, and leaves room for who drags', async () => {
  const rating = (await open())!;
  const [hand, cover] = [rating.child('guideHand')!, rating.child('mask')!];
  expect(hand.active).toBe(false);
  // The five rounds outlast the hand's four-second wait, which a tap doesn't restart but a drag
  // does.
  for (let taps = 0; taps < 5; taps++) {
    await game.perform(rating, tap('mask'));
    await game.run(1);
  }
  expect(hand.active).toBe(true);
  await game.perform(rating, drag(cover.position, { x: 100, y: -100 }));
  expect(hand.active).toBe(false);
  await game.run(4);
  expect(hand.active).toBe(true);
  expect(hand.distanceTo(cover)).toBeLessThan(5);
  // The hand travels for one second and then pauses for one, so after 1.5 seconds it rests exactly
  // on the place.
  await game.run(1.5);
  expect(hand.position).toEqual({ x: -2, y: 164 });
  await game.perform(rating, drag(cover.position, { x: -2, y: 164 }));
  expect(hand.isValid).toBe(false);
});

test.each([
  [5, 'never again', { isMark: true }],
  [0, 'not at this level', { isMarkList: { [ASKED]: true } }],
])('after %i stars it is asked %s, and the level itself begins', async (stars, _when, kept) => {
  const rating = (await open())!;
  await game.perform(rating, drag(rating.child('mask')!.position, { x: -2, y: 164 }));
  // Leaves time for the OK button, which follows the stars after a delay.
  await game.run(1);
  if (stars > 0) await game.perform(rating, tap(`star${stars}`));
  await game.perform(rating, tap('btnOK', 2));
  await game.run(2.5);
  // There must be a single entry: onBtnOK returns early once isMark is set.
  expect(game.log.filter(({ name }) => name === 'game-pingfen').map(({ args }) => args)).toEqual([[stars]]);
  expect(rating.isValid).toBe(false);
  expect(GameData.instance._vo).toMatchObject(kept);
  expect(GameData.instance.getCurLevel()).toBe(ASKED);
});

test('it sells no hint', async () => {
  await open({ key2: 100 });
  events.emit('onBtnTipsClick');
  await game.run(0.5);
  expect(GameData.instance.getKey()).toBe(100);
});

test('who has rated is not asked', async () => {
  expect(await open({ isMark: true })).toBeUndefined();
});
