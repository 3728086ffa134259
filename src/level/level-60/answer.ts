import { answerOf } from '../../component/picture-puzzle';
import { outlines } from './skeleton';

export default answerOf(outlines);
