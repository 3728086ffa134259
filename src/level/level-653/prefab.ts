/*
 * Sets a giraffe level on a beach without its palm.
 */
import { giraffeLevel } from '../../component/giraffe';
import { beach } from '../../look';
import words from './words';

export default giraffeLevel({ words, levelID: -653, ground: beach({ horizon: -300, palm: false }) });
