import mountain from 'noto:mountain';
import { button, label, node, picture, use } from '../../engine';
import { box, checkIcon, colours, drawn, panel, shade, words } from '../../look';
import { closeButton, dialog, emblem, paragraph, wordButton } from '../widget';
import { UIChallengeLevelView } from './view';

const HEIGHT = 760;

const tickBox = drawn(
  'tick-box',
  56,
  56,
  box(0, 0, 56, 56, shade(colours.locked), 14),
  box(5, 5, 46, 46, colours.white, 10),
);
const tick = drawn('tick', 56, 56, box(5, 5, 46, 46, colours.fresh, 10));

/** The tick and its text take a thumb together. */
const choice = picture('btnSwitch', panel(540, 96, '#fdebc8', 30), { y: -142, with: [button()] }, [
  picture('tickBox', tickBox, { x: -222 }),
  picture('checkIcon', tick, { x: -222 }, [picture('tickSign', checkIcon, { width: 46 })]),
  label('textLabel', '需要看视频挑战', { ...words, x: 32, width: 430, height: 80 }),
]);

export default dialog(
  'UIChallengeLevel',
  { view: use(UIChallengeLevelView), title: '挑战关卡', height: HEIGHT, colour: colours.go },
  [
    emblem(mountain, 190, 180),
    node('irregularNode', {}, [
      paragraph('tipTextLabel', '观看视频可以挑战\n该难度关卡', 10),
      choice,
      wordButton('btnConfirm', 'lblConfirm', '确定', { y: -270, width: 340 }),
      closeButton(HEIGHT),
    ]),
    node('regularNode', { active: false }, [
      paragraph('tipTextLabel2', '完成主线关卡\n第xx关后解锁该', 10),
      wordButton('btnVideo', 'lblVideo', '挑战', { y: -142, width: 400, isVideo: true }),
      wordButton('btnSkip', 'lblSkip', '跳过', { y: -268, width: 400, colour: colours.cool }),
    ]),
    node('UIChallengeLevelConfirm', {}, [
      paragraph('lblConfirmText', '跳过此关卡将失去挑战\n机会喔，您确定要跳过吗？', 10),
      wordButton('btnChallenge', 'lblChallenge', '挑战', { y: -200, width: 340, isVideo: true }),
    ]),
  ],
);
