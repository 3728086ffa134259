/*
 * Sets up level 82 by handing an octopus and three things to the shared frisking level, which
 * brings the rules.
 */
import boxingGlove from 'noto:boxing-glove';
import octopus from 'noto:octopus';
import trumpet from 'noto:trumpet';
import waterPistol from 'noto:water-pistol';
import { friskingWithTwo } from '../../component/frisking';
import { sea } from '../../look';
import words from './words';

/**
 * The three things held leave five of the eight arms free, as the win text says; another thing
 * would make that text wrong.
 */
export default friskingWithTwo({
  words,
  ground: sea({ water: '#3f8fc4' }),
  suspect: { frame: octopus, width: 560, y: -90 },
  things: [
    { frame: waterPistol, x: -110, y: -134 },
    { frame: boxingGlove, x: 112, y: -206 },
    { frame: trumpet, x: 50, y: -80, width: 320 },
  ],
});
