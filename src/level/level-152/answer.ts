/*
 * Derives the answer from the train itself, so that both change together.
 */
import { answerOf } from '../../component/gears';
import { train } from './train';

export default answerOf(train);
