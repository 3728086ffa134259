/*
 * Lays out the question whether to leave a level: a worried face, the text, a button for the
 * answer and one for leaving. The cross is named `btnStay`, so that it leads back to the level,
 * while `btnClose` leaves it.
 */
import face from 'noto:worried-face';
import { use } from '../../engine';
import { colours } from '../../look';
import { closeButton, dialog, emblem, paragraph, wordButton } from '../widget';
import { UIGiveUpCurrentLevelView } from './view';
import words from './words';

const HEIGHT = 700;

export default dialog(
  'UIGiveUpCurrentLevel',
  { view: use(UIGiveUpCurrentLevelView), title: words.leave.zh, height: HEIGHT, colour: colours.cool },
  [
    emblem(face, 168),
    paragraph('lblQuestion', words.giveUp.zh, 24),
    wordButton('btnVideo', 'lblVideo', words.answer.zh, { y: -110, width: 430, isVideo: true, silent: true }),
    wordButton('btnClose', 'lblQuit', words.leave.zh, {
      y: -236,
      width: 430,
      colour: colours.cool,
      silent: true,
    }),
    closeButton(HEIGHT, { name: 'btnStay' }),
  ],
);
