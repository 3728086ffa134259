/*
 * Looks up a level's cards and lets `memoryAnswer` work out the solution.
 */
import { memoryAnswer } from '../../component/memory';
import { boards } from './boards';

export default (id: string) => memoryAnswer(boards[id]);
