import { chase, HideLevel } from '../../component/hide-and-seek';
import { level } from '../../component/level';
import { space } from '../../look';
import { crater, dust } from './moon';
import words from './words';

const { scene, kit } = chase({ backdrop: space({ sky: '#3a2350' }), cover: crater, ground: dust });

export default level({
  words,
  scene,
  mark: { x: 210, y: -200 },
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
