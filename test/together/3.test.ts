/*
 * Calls `askAll` with 3 and 7; loading ends once it settles.
 */
import { askAll } from '../askedLevels';

await askAll(3, 7);
