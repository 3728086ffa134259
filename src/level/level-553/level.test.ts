/*
 * Plays the lie detector with fixed random numbers and checks its verdicts, that a verdict stays,
 * and that short holds do not add up.
 */
import { beforeEach, expect, it, onTestFinished } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { hold, Label, replaceHost, wait } from '../../engine';

let play: Play;
beforeEach(async () => {
  play = await playLevel('-553');
});

const shown = () => play.hands.find('explain').get(Label).source;

// With n steps the verdict falls on tick n + 1 and is number n % 3 of yes, maybe, no: 4 steps give
// 2.5 s and maybe, 6 give 3.5 s and yes.
it.each([
  // The chance, from 4 to 14 steps of half a second, and what comes of it.
  { random: 0, verdict: '可能...', after: 2.5 },
  { random: 0.2, verdict: '真！', after: 3.5 },
  { random: 1, verdict: '假！', after: 7.5 },
])('says $verdict $after s after the button was let go', async ({ random, verdict, after }) => {
  onTestFinished(replaceHost({ random: () => random }));
  await play.perform([hold('fingerprint', 2.1), wait(after - 0.1)]);
  expect(shown()).toBe('分析中...');
  await play.run(0.2);
  expect(shown()).toBe(verdict);
});

it('keeps its verdict, whatever else is pressed', async () => {
  onTestFinished(replaceHost({ random: () => 0 }));
  // The verdict is due 2.5 s after the first release, during the second hold.
  await play.perform([
    hold('fingerprint', 2.1),
    wait(1.5),
    hold('fingerprint', 1.5),
    hold('fingerprint', 0.1),
  ]);
  expect(shown()).toBe('可能...');
});

it('counts each hold anew', async () => {
  // Together 3 s, yet neither passes 2 s alone.
  await play.perform([hold('fingerprint', 1.5), hold('fingerprint', 1.5)]);
  expect(shown()).toBe('放开的太快！');
});
