import mountain from 'noto:mountain';
import { use } from '../../engine';
import { colours } from '../../look';
import { closeButton, dialog, emblem, paragraph, wordButton } from '../widget';
import { UIChallengeLevelConfirmView } from './view';

const HEIGHT = 620;

export default dialog(
  'UIChallengeLevelConfirm',
  { view: use(UIChallengeLevelConfirmView), title: '挑战关卡', height: HEIGHT, colour: colours.go },
  [
    emblem(mountain, 128),
    paragraph('lblQuestion', '跳过此关卡将失去挑战\n机会，您确定要跳过吗？', -34),
    wordButton('btnChallenge', 'lblChallenge', '挑战', { y: -190, width: 340, isVideo: true }),
    closeButton(HEIGHT),
  ],
);
