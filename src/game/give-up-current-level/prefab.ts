import face from 'noto:worried-face';
import { use } from '../../engine';
import { colours } from '../../look';
import { dialog, emblem, paragraph, wordButton } from '../widget';
import { UIGiveUpCurrentLevelView } from './view';

export default dialog(
  'UIGiveUpCurrentLevel',
  { view: use(UIGiveUpCurrentLevelView), title: '退出', height: 700, colour: colours.cool },
  [
    emblem(face, 168),
    paragraph('lblQuestion', '放弃当前关卡？', 24),
    wordButton('btnVideo', 'lblVideo', '我想知道答案', { y: -110, width: 430, isVideo: true }),
    wordButton('btnClose', 'lblQuit', '退出', { y: -236, width: 430, colour: colours.cool }),
  ],
);
