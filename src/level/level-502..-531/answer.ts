import { answer } from '../../component/arrange-ball';
import { tap } from '../../engine';

/** In the first level a hand shows what to do, and nothing else works. */
export default (id: string) => (id === '-502' ? { ...answer, tempting: [tap('tube1', 2)] } : answer);
