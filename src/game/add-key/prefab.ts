import brain from 'noto:brain';
import { label, picture, use } from '../../engine';
import { coin, colours, videoIcon } from '../../look';
import { closeButton, currencyBar, dialog, emblem, paragraph, pillButton } from '../widget';
import { UIAddKeyView } from './view';

const HEIGHT = 700;

export default dialog('UIAddKey', { view: use(UIAddKeyView), title: '商店', height: HEIGHT }, [
  currencyBar({ y: 232 }),
  emblem(brain, 92, 180),
  picture('imgReward', coin, { x: -58, y: -44, width: 60 }),
  label('lblReward', '+50', { x: 30, y: -44, width: 130, height: 70, size: 54 }),
  paragraph('lblNote', '可用于查看提示或跳过关卡', -122, 34),
  pillButton('btnVideo', { width: 380, text: '免费领取', icon: videoIcon, colour: colours.go }, { y: -240 }),
  closeButton(HEIGHT),
]);
