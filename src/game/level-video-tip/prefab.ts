import thinking from 'noto:thinking-face';
import { node, use } from '../../engine';
import { colours } from '../../look';
import { closeButton, dialog, emblem, paragraph, wordButton } from '../widget';
import { UILevelVideoTipView } from './view';

const HEIGHT = 600;

export default dialog('UILevelVideoTip', { view: use(UILevelVideoTipView), title: '提示', height: HEIGHT }, [
  emblem(thinking, 120),
  paragraph('lblQuestion', '需要线索吗？', -30),
  wordButton('btnConfirm', 'lblYes', '好的', { y: -180, width: 340, isVideo: true }),
  node('btnGroup2', { y: -180, active: false }, [
    wordButton('btnClose2', 'lblNo', '不需要', { colour: colours.cool, x: -140 }),
    wordButton('btnVideo2', 'lblYes2', '好的', { x: 140, isVideo: true }),
  ]),
  closeButton(HEIGHT),
]);
