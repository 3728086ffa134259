/*
 * Holds one solution for each of four towers and hands it out by level id.
 */
import { answer } from '../../component/building-block';

/** By the order of the towers. */
const answers = [
  answer(
    [
      [3, 1],
      [0, -1],
      [6, 1],
      [8, 1],
    ],
    [4, -1],
  ),
  answer(
    [
      [3, 1],
      [5, 1],
      [0, 1],
      [6, -1],
    ],
    [7, -1],
  ),
  answer(
    [
      [7, 1],
      [0, -1],
      [1, 1],
      [4, 1],
    ],
    [8, -1],
  ),
  answer(
    [
      [4, -1],
      [7, -1],
      [0, -1],
      [3, -1],
    ],
    [8, 1],
  ),
];

/**
 * The minus turns the string into a number: '-648' gives 648 - 647 = 1, the second answer.
 */
export default (id: string) => answers[-id - 647];
