import brain from 'noto:brain';
import { label, picture, use } from '../../engine';
import { coin, colours, videoIcon } from '../../look';
import { closeButton, currencyBar, dialog, emblem, paragraph, pillButton } from '../widget';
import { UIAddKeyView } from './view';
import words from './words';

const HEIGHT = 700;

export default dialog('UIAddKey', { view: use(UIAddKeyView), title: words.shop.zh, height: HEIGHT }, [
  currencyBar({ y: 232 }),
  emblem(brain, 92, 180),
  picture('imgReward', coin, { x: -58, y: -44, width: 60 }),
  label('lblReward', '+50', { x: 30, y: -44, width: 130, height: 70, size: 54 }),
  paragraph('lblNote', words.use.zh, -122, 34),
  pillButton(
    'btnVideo',
    { width: 380, text: words.take.zh, icon: videoIcon, colour: colours.go },
    { y: -240 },
  ),
  closeButton(HEIGHT),
]);
