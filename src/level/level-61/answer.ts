/*
 * Derives the solution from the outlines that also cut the pieces, so both stay in step.
 */
import { answerOf } from '../../component/picture-puzzle';
import { outlines } from './picture';

export default answerOf(outlines);
