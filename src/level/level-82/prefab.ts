import boxingGlove from 'noto:boxing-glove';
import octopus from 'noto:octopus';
import trumpet from 'noto:trumpet';
import waterPistol from 'noto:water-pistol';
import { friskingWithTwo } from '../../component/frisking';
import { sea } from '../../look';
import words from './words';

export default friskingWithTwo({
  words,
  ground: sea({ water: '#3f8fc4' }),
  suspect: { frame: octopus, width: 560, y: -90 },
  things: [
    { frame: waterPistol, x: -90, y: -120 },
    { frame: boxingGlove, x: 160, y: -30 },
    { frame: trumpet, x: 20, y: 30, width: 280 },
  ],
});
