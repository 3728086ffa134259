/*
 * Calls `askAll` with 7 and 7; loading ends once it settles.
 */
import { askAll } from '../askedLevels';

await askAll(7, 7);
