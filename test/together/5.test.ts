/*
 * Calls `askAll` with 5 and 7; loading ends once it settles.
 */
import { askAll } from '../askedLevels';

await askAll(5, 7);
