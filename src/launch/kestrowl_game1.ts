import { node, prefab, use, Widget } from '../engine';
import { GameTime } from '../frame';
import '../level/rooms';
import { GameMain } from './gameMain';

/** The game scene: the level select and the level runner open in it, and cover it. */
export default prefab(
  node('kestrowl_game1', {}, [
    node('Canvas', { with: [use(GameMain), use(GameTime)] }, [
      node('btnCheat', {
        x: -85,
        width: 130,
        height: 119,
        passThrough: true,
        with: [use(Widget, { top: 0 })],
      }),
    ]),
  ]),
);
