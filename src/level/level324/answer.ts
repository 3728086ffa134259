/*
 * Scripted moves: meat pulled off the side solves it, meat left inside doesn't.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('meat', { x: -360, y: -190 })],
  also: [drag({ on: 'meat', x: -75 }, { x: -360, y: -190 })],
  wrongInside: [drag('meat', { x: -110, y: -190 })],
  tempting: [tap('item1'), wait(0.7), drag('wolf', { x: 340, y: -110 })],
};
