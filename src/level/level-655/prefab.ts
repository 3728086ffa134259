import { giraffeLevel } from '../../component/giraffe';
import { night } from '../../look';
import words from './words';

export default giraffeLevel({ words, levelID: -655, ground: night() });
