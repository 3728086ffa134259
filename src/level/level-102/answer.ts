/*
 * Gets the solution from the outlines the bulb is cut by.
 */
import { answerOf } from '../../component/picture-puzzle';
import { outlines } from './room';

export default answerOf(outlines);
