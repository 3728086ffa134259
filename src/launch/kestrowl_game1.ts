import { node, prefab, use } from '../engine';
import { GameTime } from '../frame';
import { paper } from '../look/backdrops/paper';
import { GameMain } from './gameMain';

/** The game scene: the level select and the level runner open in it. */
export default prefab(
  node('kestrowl_game1', {}, [
    node('Canvas', { with: [use(GameMain), use(GameTime)] }, [
      paper(),
      node('btnCheat', { x: 0, y: 620, width: 90, height: 60 }),
    ]),
  ]),
);
