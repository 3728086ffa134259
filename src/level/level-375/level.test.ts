/*
 * Checks that a tap on the hen makes the egg appear beside her.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';

it('the egg comes from the hen', async () => {
  const play = await playLevel('-375');
  const [hen, egg] = ['hen', 'egg'].map((name) => play.hands.find(name));
  await play.perform([tap('hen')]);
  // This has to be measured before the egg lands: at NEST it is about 341 from the pan but 489
  // from the hen.
  expect(egg.distanceTo(hen)).toBeLessThan(egg.distanceTo(play.hands.find('pan')));
});
