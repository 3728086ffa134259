/*
 * Finds the thief by sliding the bin away or by tapping what shows of him above it.
 */
import { drag, tap } from '../../engine';

/**
 * The limit is 150: a drag of 170 wins, one of 110 slides back and counts for nothing.
 */
export default {
  solve: [drag('5', { on: '5', x: 170 })],
  also: [tap({ on: '4', y: 150 })],
  tempting: [tap('1'), tap('2'), tap('3')],
  idle: [tap('5'), drag('5', { on: '5', x: 110 })],
};
