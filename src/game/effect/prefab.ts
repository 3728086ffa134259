import { confettiBurst } from '../../component/cheer';
import { node, prefab, use } from '../../engine';
import { Effect } from '../constDefine';
import { UIEffectView } from './view';

/** Two poppers, one in each lower corner. They shoot up along the edges: between them stands the joke. */
const win = node(String(Effect.winEffectID), {}, [
  confettiBurst('left', { x: -350, y: -260 }, { direction: 90, spread: 12 }),
  confettiBurst('right', { x: 350, y: -260 }, { direction: 90, spread: 12 }),
]);

export default prefab(node('UIEffect', { with: [use(UIEffectView)] }, [win]));
