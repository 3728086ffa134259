/*
 * Derives the answer from the very outlines the prefab cuts.
 */
import { answerOf } from '../../component/picture-puzzle';
import { outlines } from './heart';

export default answerOf(outlines);
