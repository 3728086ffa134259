import clapper from 'noto:clapper-board';
import { use } from '../../engine';
import { colours } from '../../look';
import { dialog, emblem, paragraph, wordButton } from '../widget';
import { UIBeforeVideoTipView } from './view';

export default dialog('UIBeforeVideoTip', { view: use(UIBeforeVideoTipView), title: '提示', height: 600 }, [
  emblem(clapper, 120),
  paragraph('tipText', '是否需要观看提示？', -30),
  wordButton('btnClose', 'noText', '不看', { colour: colours.cool, x: -140, y: -180 }),
  wordButton('btnConfirm', 'yesText', '看', { x: 140, y: -180, isVideo: true }),
]);
