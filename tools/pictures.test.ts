/*
 * Checks what pictures are given for imports, which pass through the plugin, and what a wrong name
 * is told.
 */
import hotDog from 'noto:hot-dog';
import { expect, test } from 'vitest';
import leaf from './fixture/leaf.svg';
import { notoPicture } from './pictures';

test('an imported picture has its size and a drawing that browsers decode', () => {
  expect(hotDog).toMatchObject({ name: 'hot-dog', width: 128, height: 128 });
  expect(leaf).toEqual({
    name: 'leaf',
    width: 40,
    height: 20,
    svg:
      '<svg xmlns="http://www.w3.org/2000/svg" width="40" height="20" viewBox="0 0 40 20">' +
      '<path fill="#4a9e3d" d="M0 10 Q20 -10 40 10 Q20 30 0 10" /></svg>',
  });
});

test('a wrong name suggests near ones', () => {
  // `hotdog` has 6 pairs and `hot-dog` 7, of which 5 are shared: a likeness of 10/13.
  expect(() => notoPicture('hotdog')).toThrow(/"noto:hotdog".* hot-dog/);
});
