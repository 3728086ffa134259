/*
 * Gathers the ten talks in level order and finds one by its level id.
 */
import { boss } from './boss';
import { boy } from './boy';
import { brainiac } from './brainiac';
import { dad } from './dad';
import { date } from './date';
import { girlfriend } from './girlfriend';
import { lily } from './lily';
import { star } from './star';
import { swindler } from './swindler';
import type { Talk } from './talk';
import { wife } from './wife';

/** The talks by their rows: the first belongs to level -379. */
export const talks: readonly Talk[] = [
  dad,
  girlfriend,
  star,
  brainiac,
  swindler,
  boss,
  boy,
  lily,
  wife,
  date,
];

/**
 * The minus turns the id into a number: '-380' gives 380 - 379 = 1, the girlfriend.
 */
export const talkOf = (id: string): Talk => talks[-id - 379];
export { linesIn } from './talk';
