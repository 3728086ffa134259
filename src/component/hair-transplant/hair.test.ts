/*
 * Plays two levels through to see what becomes of a dropped hair: one gets stuck and is given up,
 * the others take hold and stay.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { perform, tap } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { answer, HairStrand, HairTransplant } from '.';

it('a hair that has caught on something is lost, and the next one comes', async () => {
  const play = await playLevel('-491');
  const game = play.root.get(HairTransplant);
  await play.perform([tap({ x: 0, y: 60 })]);
  const [hair] = play.root.getComponentsInChildren(HairStrand);
  // Static bodies don't fall, so the root lands on nothing and only the LONGEST_FALL timer can end
  // the wait.
  for (const body of hair.node.getComponentsInChildren(RigidBody)) body.type = 'static';
  await play.run(3);
  expect([hair.disable, game.handHair.active]).toEqual([false, false]);
  await play.run(4);
  // By now 3 + 4 seconds have passed, which is beyond the limit of 6.
  expect([hair.disable, game.handHair.active, game.releaseCount]).toEqual([true, true, 1]);
});

it('planted hairs stay when the hand has gone', async () => {
  const play = await playLevel('-494');
  await play.perform([(hands) => perform(hands, answer.solve)]);
  await play.run(4);
  const hairs = play.root.getComponentsInChildren(HairStrand).filter(({ ready }) => ready);
  expect(hairs.map(({ node }) => node.activeInHierarchy)).toEqual(Array(5).fill(true));
});
