/*
 * Draws four towers as text and turns them into grids of numbers, each eight rows of five cells.
 * Cells with the same number belong to one block.
 */
import type { Tower } from '../../component/building-block';

/**
 * '1 1 2 2 2' becomes [1, 1, 2, 2, 2]. Part the numbers by a single space: a second one would add
 * an empty piece, which Number reads as 0.
 */
const tower = (...rows: readonly string[]): Tower => rows.map((row) => row.split(' ').map(Number));

/** The towers, row by row from the top. */
export const towers: readonly Tower[] = [
  tower(
    '1 1 2 2 2',
    '1 1 3 3 4',
    '3 3 3 4 4',
    '5 5 5 4 4',
    '6 6 6 7 7',
    '6 6 6 7 7',
    '8 8 8 9 9',
    '10 10 10 10 10',
  ),
  tower(
    '1 1 1 1 1',
    '2 2 3 4 4',
    '2 2 3 4 4',
    '5 5 5 4 4',
    '5 5 5 6 7',
    '8 8 6 6 7',
    '8 8 6 6 7',
    '8 8 8 8 7',
  ),
  tower(
    '1 1 2 2 2',
    '3 3 3 2 2',
    '4 4 5 5 5',
    '4 6 6 5 5',
    '4 6 7 7 8',
    '9 6 7 7 8',
    '9 9 9 8 8',
    '9 9 9 8 8',
  ),
  tower(
    '1 1 2 2 2',
    '1 1 2 3 2',
    '1 1 4 3 2',
    '5 4 4 3 3',
    '5 6 6 7 7',
    '5 5 6 6 6',
    '8 8 8 9 6',
    '8 8 9 9 9',
  ),
];
