/*
 * The solution is worked out from the same outlines that cut the moon.
 */
import { answerOf } from '../../component/picture-puzzle';
import { outlines } from './moon';

export default answerOf(outlines);
