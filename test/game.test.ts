/*
 * Checks that one step of game time waits for a load that takes 300 real milliseconds.
 */
import { afterEach, expect, test } from 'vitest';
import { node, prefab, resources } from '../src/engine';
import { Game } from './game';

let game: Game;
afterEach(() => game.end());

resources.provide('prefab', (path) =>
  path === 'slow' ? () => new Promise((arrive) => setTimeout(arrive, 300, prefab(node('slow')))) : null,
);

test('time stands still in the game while a busy machine loads something', async () => {
  game = new Game('android');
  let hasCome = false;
  void resources.load('prefab', 'slow').then(() => {
    hasCome = true;
  });
  // Exactly one step, as 60 times 1/60 is 1: the load must end within it.
  await game.run(1 / 60);
  expect(hasCome).toBe(true);
});
