/*
 * Plays two chat levels and jumps straight to a step with `setDialog`, so that a choice can be
 * checked without playing up to it.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';
import { ChatMode } from './chat-mode';

test('a wrong line is answered, told and begins the chat anew, once', async () => {
  const play = await playLevel('-388');
  const chat = play.hands.find('chatMode').get(ChatMode);
  // The goal banner is gone after 1.9 s: 0.5 before it, then 0.2 + 1 + 0.2.
  await play.run(2.5);
  chat.setDialog(2);
  await play.perform([tap('option0')]);
  const picked = play.log.length;
  await play.run(1);
  // The opening, the line, and the photo that goes with it.
  expect([chat.contentNode.children.length, chat.options.active]).toEqual([3, false]);
  // The reply comes 2 s after the choice, the banner 1.5 s later, the restart after another 1.4 s;
  // the time left would show a second one.
  await play.run(9);
  expect(chat.contentNode.children.length).toBe(4);
  expect(play.log.slice(picked).map(({ name }) => name)).toEqual(['onRestartBtn']);
});

test('where there is one thing to say, there is one button', async () => {
  const play = await playLevel('-383');
  const chat = play.hands.find('chatMode').get(ChatMode);
  await play.run(2.5);
  // The single button comes first, so step 0 also proves that a hidden one returns.
  const shown = [3, 0].map((step) => {
    chat.setDialog(step);
    return chat.myOptionsRichText.map(({ node }) => node.parent!.active);
  });
  expect(shown).toEqual([
    [true, false],
    [true, true],
  ]);
});
