/*
 * Lays out the dialog that welcomes the player back: the team, the time away, the gold earned and
 * two ways to collect it, one of them for a video. The labels for time and gold start empty, since
 * both are known only when the page opens.
 */
import moneyBag from 'noto:money-bag';
import sleeping from 'noto:sleeping-face';
import { label, picture, use } from '../../engine';
import { Arrival } from '../../game/after-win';
import { closeButton, dialog, emblem, paragraph, pillButton } from '../../game/widget';
import { bigWords, colours, flattened, panel, shade, videoIcon } from '../../look';
import { adviser } from '../art/advisers';
import { UIOfflineRewardView } from './view';
import words from './words';

/**
 * Shared by the dialog and its close button, so that the two stay in line when the height changes.
 */
const HEIGHT = 860;

/** The whole team, not asleep at all. */
const team = flattened(
  'team',
  420,
  230,
  adviser(5, { x: -130, y: -46, scale: 0.8 }),
  adviser(7, { x: 130, y: -46, scale: 0.8 }),
  adviser(1, { y: -56, scale: 0.92 }),
  picture('nap', sleeping, { x: -130, y: 27, width: 117 }),
);

/**
 * The browser test reads lblOfflineGold and taps btnReward by these names. The button for the
 * video is larger and stands above the plain one.
 */
export default dialog(
  'UIOfflineReward',
  { view: use(UIOfflineRewardView), title: words.welcome.zh, height: HEIGHT },
  [
    emblem(team, 250, 420),
    paragraph('lblPaid', words.paid.zh, 92, 34),
    picture('time', panel(420, 58, '#ffeecb', 29), { y: 22 }, [
      label('lblOfflineTime', '', { width: 400, height: 44, size: 34, color: '#8a6a45' }),
    ]),
    picture('bag', moneyBag, { x: -190, y: -86, width: 120 }),
    label('lblOfflineGold', '', {
      ...bigWords(76, shade(colours.warm)),
      x: 56,
      y: -86,
      width: 340,
      height: 110,
    }),
    pillButton(
      'btnRewardMult',
      {
        width: 460,
        height: 120,
        colour: colours.go,
        text: words.triple.zh,
        size: 48,
        icon: videoIcon,
        iconWidth: 70,
        silent: true,
      },
      { y: -222, with: [use(Arrival, { breath: 0.03 })] },
    ),
    pillButton(
      'btnReward',
      { width: 320, height: 96, colour: colours.fresh, text: words.collect.zh, size: 40, silent: true },
      { y: -346 },
    ),
    closeButton(HEIGHT),
  ],
);
