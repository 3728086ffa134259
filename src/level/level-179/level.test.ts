/*
 * Plays the search in the less usual order, drug first, and then the choice with the glass still
 * lying over the culprit.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';

it('lets the culprit be chosen through the glass that rests on him, but nobody else', async () => {
  const play = await playLevel('-179');
  await play.run(0.1);
  const look = (at: string) => [drag('glass/lens', at), wait(0.5)];
  await play.perform([...look('drug'), ...look('badStomach')]);
  // A find centres the glass on the evidence.
  expect(play.hands.find('glass').distanceTo(play.hands.find('badStomach'))).toBeLessThan(1);
  // What is found later lies in front of its box, too, whichever that is.
  const [box, found] = ['exhibit1', 'evidence0'].map((name) => play.hands.find(name));
  // The drug came first and took the first box, so the stomach's evidence, number 0, has moved to
  // the second.
  expect(found.worldPosition).toEqual(box.worldPosition);
  expect(play.root.drawOrder.indexOf(found)).toBeGreaterThan(play.root.drawOrder.indexOf(box));
  // The wrong mark belongs on the evidence tray, so it must not cover the culprit.
  await play.perform([tap('green'), wait(0.2)]);
  const mark = play.hands.find('errorNode');
  expect([mark.active, mark.overlaps(play.hands.find('eater'))]).toEqual([true, false]);
  await play.run(1);
  expect(play.happened('game_success1')).toBe(false);
  await play.perform([tap({ on: 'eater' }), wait(1)]);
  expect(play.happened('game_success1')).toBe(true);
});
