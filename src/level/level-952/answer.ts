/*
 * Strokes through the five peas of a pod, found by name.
 */
import { stroke } from '../../engine';

const along = (row: number) => stroke([0, 1, 2, 3, 4].map((index) => `pea${row}-${index}`));

export default { isEndless: true, solve: [along(0)], tempting: [along(1), along(2)] };
