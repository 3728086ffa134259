import clapper from 'noto:clapper-board';
import { use } from '../../engine';
import { colours } from '../../look';
import { dialog, emblem, paragraph, wordButton } from '../widget';
import shared from '../words';
import { UIBeforeVideoTipView } from './view';
import words from './words';

export default dialog(
  'UIBeforeVideoTip',
  { view: use(UIBeforeVideoTipView), title: shared.hint.zh, height: 600 },
  [
    emblem(clapper, 120),
    paragraph('tipText', words.watchHint.zh, -30),
    wordButton('btnClose', 'noText', words.no.zh, { colour: colours.cool, x: -140, y: -180 }),
    wordButton('btnConfirm', 'yesText', words.yes.zh, { x: 140, y: -180, isVideo: true }),
  ],
);
