/*
 * Gives the answer for the board that belongs to a level id: "-886" becomes index 0.
 */
import { answer } from '../../component/flow-free';
import { boards } from './boards';

export default (id: string) => answer(boards[-id - 886]);
