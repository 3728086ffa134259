import mountain from 'noto:mountain';
import { use } from '../../engine';
import { colours } from '../../look';
import challenge from '../challenge-level/words';
import { closeButton, dialog, emblem, paragraph, wordButton } from '../widget';
import { UIChallengeLevelConfirmView } from './view';
import words from './words';

const HEIGHT = 620;

export default dialog(
  'UIChallengeLevelConfirm',
  {
    view: use(UIChallengeLevelConfirmView),
    title: challenge.challenge.zh,
    height: HEIGHT,
    colour: colours.go,
  },
  [
    emblem(mountain, 128),
    paragraph('lblQuestion', words.sureToSkip.zh, -34),
    wordButton('btnChallenge', 'lblChallenge', challenge.play.zh, { y: -190, width: 340, isVideo: true }),
    closeButton(HEIGHT),
  ],
);
