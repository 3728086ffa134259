/*
 * Sets the hide-and-seek on a moon of cheese, with a crater's rim as cover. The kit from `chase`
 * goes to `HideLevel` together with this level's own timetable.
 */
import { chase, HideLevel } from '../../component/hide-and-seek';
import { level } from '../../component/level';
import { clip, picture, playing } from '../../engine';
import { space } from '../../look';
import { aerial, crater, dust, lamp } from './moon';
import words from './words';

/**
 * Both layers are kept apart because the parked aerial has to stand between them, behind the rim.
 */
const {
  scene: [sky, playArea],
  kit,
} = chase({ backdrop: space({ sky: '#3a2350' }), cover: crater, ground: dust });

/**
 * The lamp dims to 60 and is back at 255 after 0.6 seconds, then stays lit for as long again,
 * which makes it blink.
 */
const signal = clip('signal', 1.2, { lamp: { opacity: { 0: 255, 0.3: 60, 0.6: 255, 1.2: 255 } } }, 0);
/** Somebody has parked behind the rim. */
const parked = picture('aerial', aerial, { y: 20, anchorY: 0, with: [playing(signal)] }, [
  picture('lamp', lamp, { y: 88 }),
]);

export default level({
  words,
  scene: [sky, parked, playArea],
  mark: { x: 210, y: -200 },
  severalFingers: true,
  rules: [
    HideLevel,
    {
      hideandseek: kit,
      config: {
        catID: 1,
        riseFirst: 2,
        riseInterval: [3, 5],
        itemInfo: { 0: 18, 1.5: 3, 3: 15, 5: 7, 6.5: 1, 8: 11 },
      },
    },
  ],
});
