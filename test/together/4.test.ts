/*
 * Calls `askAll` with this module's address; loading ends once it settles.
 */
import { askAll } from '../askedLevels';

await askAll(import.meta.url);
