/*
 * Calls `askAll` with 6 and 7; loading ends once it settles.
 */
import { askAll } from '../askedLevels';

await askAll(6, 7);
