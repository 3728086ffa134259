import mountain from 'noto:mountain';
import { button, label, node, picture, use } from '../../engine';
import { box, checkIcon, colours, drawn, panel, shade, small } from '../../look';
import { closeButton, dialog, emblem, Press, paragraph, wordButton } from '../widget';
import shared from '../words';
import { UIChallengeLevelView } from './view';
import words from './words';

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
const choice = picture(
  'btnSwitch',
  panel(540, 96, '#fdebc8', 30),
  { y: -142, with: [button(), use(Press)] },
  [
    picture('tickBox', tickBox, { x: -222 }),
    picture('checkIcon', tick, { x: -222 }, [picture('tickSign', checkIcon, { width: 46 })]),
    label('textLabel', words.watchToPlay.zh, { ...small, x: 32, width: 430, height: 80 }),
  ],
);

export default dialog(
  'UIChallengeLevel',
  { view: use(UIChallengeLevelView), title: words.challenge.zh, height: HEIGHT, colour: colours.go },
  [
    emblem(mountain, 190, 180),
    node('irregularNode', {}, [
      paragraph('tipTextLabel', words.watch.zh, 10),
      choice,
      wordButton('btnConfirm', 'lblConfirm', shared.ok.zh, { y: -270, width: 340 }),
      closeButton(HEIGHT),
    ]),
    node('regularNode', { active: false }, [
      paragraph('tipTextLabel2', words.watch.zh, 10),
      wordButton('btnVideo', 'lblVideo', words.play.zh, { y: -142, width: 400, isVideo: true }),
      wordButton('btnSkip', 'lblSkip', shared.skip.zh, { y: -268, width: 400, colour: colours.cool }),
    ]),
    node('UIChallengeLevelConfirm', {}, [
      paragraph('lblConfirmText', words.sureToSkip.zh, 10),
      wordButton('btnChallenge', 'lblChallenge', words.play.zh, { y: -200, width: 340, isVideo: true }),
    ]),
  ],
);
