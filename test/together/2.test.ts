/*
 * Calls `askAll` with 2 and 7; loading ends once it settles.
 */
import { askAll } from '../askedLevels';

await askAll(2, 7);
