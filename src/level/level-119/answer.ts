/*
 * Extends the puzzle's own answer with one `exact` entry, for `take`.
 */
import { answer } from './puzzle';

export default { ...answer, exact: { take: 'the pieces lie over one another' } };
