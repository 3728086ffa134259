/*
 * Builds the start scene's tree around `GameStart` and hands it its music.
 */
import { node, prefab, use } from '../engine';
import { paper } from '../look/backdrops/paper';
import { colours } from '../look/colours';
import { welcomeTune } from '../sound/tunes';
import { GameStart } from './gameStart';

/**
 * Named here because `GameStart` must get the node that stands in the canvas.
 */
const place = node('place');

/** The start scene. Its screen comes by its path. */
export default prefab(
  node('kestrowl_start1', {}, [
    node('Canvas', { with: [use(GameStart, { bgm: welcomeTune, place })] }, [
      paper({ colour: colours.sky, pattern: 'rays' }),
      place,
    ]),
  ]),
);
