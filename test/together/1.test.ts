/*
 * Calls `askAll` with 1 and 7; loading ends once it settles.
 */
import { askAll } from '../askedLevels';

await askAll(1, 7);
