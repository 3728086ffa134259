import { confettiBurst } from '../../component/cheer';
import { node, prefab, use } from '../../engine';
import { Effect } from '../constDefine';
import { UIEffectView } from './view';

/** Two poppers, one in each lower corner, that cross over the result. */
const win = node(String(Effect.winEffectID), {}, [
  confettiBurst('left', { x: -400, y: -260 }, { direction: 66, spread: 34 }),
  confettiBurst('right', { x: 400, y: -260 }, { direction: 114, spread: 34 }),
]);

export default prefab(node('UIEffect', { with: [use(UIEffectView)] }, [win]));
