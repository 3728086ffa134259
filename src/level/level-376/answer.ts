/*
 * Takes its moves from the shared hand game, which also builds this level.
 */
import { handGameAnswer } from '../../component/hand-game';

export default handGameAnswer(5);
