import thinking from 'noto:thinking-face';
import { node, use } from '../../engine';
import { colours } from '../../look';
import { closeButton, dialog, emblem, paragraph, wordButton } from '../widget';
import shared from '../words';
import { UILevelVideoTipView } from './view';
import words from './words';

const HEIGHT = 600;

export default dialog(
  'UILevelVideoTip',
  { view: use(UILevelVideoTipView), title: shared.hint.zh, height: HEIGHT },
  [
    emblem(thinking, 120),
    paragraph('lblQuestion', words.clue.zh, -30),
    wordButton('btnConfirm', 'lblYes', words.yes.zh, { y: -180, width: 340, isVideo: true }),
    node('btnGroup2', { y: -180, active: false }, [
      wordButton('btnClose2', 'lblNo', shared.noThanks.zh, { colour: colours.cool, x: -140 }),
      wordButton('btnVideo2', 'lblYes2', words.yes.zh, { x: 140, isVideo: true }),
    ]),
    closeButton(HEIGHT),
  ],
);
