/*
 * Plays levels -276 and -266 with scripted touches, then compares the painting's table, the
 * sounds, the dropper and the hint's hand with what the rules lead to. Each case loads its own
 * level and lets 0.6 seconds run before the first touch.
 */
import { expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { hold, type Move, tap, wait } from '../../engine';
import { DropPaintGame, GuidedDropPaint } from '.';

const gameOf = (play: Play) => play.root.getComponentsInChildren(DropPaintGame)[0];
const spot = (region: number) => ({ on: `spot${region}` });
/**
 * The wait outlasts the 0.2-second flow, since a tap during the flow is ignored.
 */
const dips = (...regions: number[]): Move[] => regions.flatMap((region) => [tap(spot(region)), wait(0.6)]);

// Level -276 begins as [1, 4, 3, 0, 2]. In the first row 1 and then 4 are sucked up, so region 0
// gets 4 and region 1 gets 1.
it.each([
  ['the last colour comes out first', dips(0, 1, 0, 1), [4, 1, 3, 0, 2], 0],
  ['a full dropper takes no more', dips(0, 1, 2, 3), [-1, -1, -1, 0, 2], 1],
  [
    'a quick finger finds the second region, too',
    [tap(spot(0)), hold(spot(1), 0.3), wait(1)],
    [-1, -1, 3, 0, 2],
    0,
  ],
  ['a right colour can be taken out again', dips(0, 1, 0, 1, 1), [4, -1, 3, 0, 2], 0],
])('%s', async (_, moves, table, slips) => {
  const play = await playLevel('-276');
  await play.run(0.6);
  await play.perform(moves);
  expect(gameOf(play).fillTable).toEqual(table);
  expect(play.sounds.filter((name) => name === 'wrong')).toHaveLength(slips);
});

it('the dropper stays where it was used', async () => {
  const play = await playLevel('-276');
  await play.run(0.6);
  await play.perform(dips(0));
  expect(play.hands.find('needle').worldPosition).toEqual(play.hands.find('spot0').worldPosition);
});

it('an empty dropper has nothing for an empty region', async () => {
  const play = await playLevel('-276');
  gameOf(play).fillTable[0] = -1;
  await play.run(0.6);
  await play.perform(dips(0));
  expect([gameOf(play).fillTable[0], play.sounds.includes('wrong')]).toEqual([-1, true]);
});

it('the hand shows what to do next, two seconds after the last drop', async () => {
  const play = await playLevel('-266');
  const { hand, guidepoints } = play.root.get(GuidedDropPaint);
  await play.run(0.6);
  expect([hand.active, hand.position]).toEqual([true, guidepoints[0].position]);
  await play.perform(dips(0));
  expect(hand.active).toBe(false);
  // The 0.6 seconds in `dips` count too, so the timer passes its limit of two.
  await play.run(2);
  expect([hand.active, hand.position]).toEqual([true, guidepoints[1].position]);
});
