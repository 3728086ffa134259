/*
 * Places a single share row at the height WAY_ON and gives the view the click as its button sound.
 */
import { node, prefab, use } from '../../engine';
import { click } from '../../sound';
import { shareRow, WAY_ON } from '../after-win';
import words from '../after-win/words';
import { UIShareQqView } from './view';

export default prefab(
  node('UIShareQq', { width: 750, height: 1334, with: [use(UIShareQqView, { buttonSound: click })] }, [
    node('ways', { y: WAY_ON }, [shareRow('btnNext', words.share.zh)]),
  ]),
);
