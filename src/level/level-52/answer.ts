/*
 * Derives the answer from the very outlines that cut the drawing.
 */
import { answerOf } from '../../component/picture-puzzle';
import { outlines } from './drawing';

export default answerOf(outlines);
