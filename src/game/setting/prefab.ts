/*
 * Builds two rows with switches, the purchase area below them and a line for customer service. A
 * row makes its nodes' names from its first argument, "Sound" giving btnSound, swSound and
 * lblSound; the view puts the same names together to find them, so both sides have to agree. Where
 * the knobs stand and which offer shows is left to the view.
 */
import { button, label, type NodeData, node, type Picture, picture, use } from '../../engine';
import { colours, disc, panel, small, soundIcon, vibrationIcon } from '../../look';
import { closeButton, dialog, pillButton } from '../widget';
import { UISettingView } from './view';
import words from './words';

const HEIGHT = 620;
const KNOB = 80;
/**
 * The order counts: the view takes the first for on and the second for off.
 */
const knobs = [disc(KNOB, colours.fresh), disc(KNOB, colours.grey)];

/** A line of the settings: what it is, and its switch. */
const row = (name: string, caption: string, sign: Picture, y: number): NodeData =>
  node(`row${name}`, { y }, [
    picture('ground', panel(540, 128, '#fdebc8', 34)),
    picture('sign', disc(84, colours.warm), { x: -206 }, [picture('icon', sign, { y: 4, width: 56 })]),
    label('caption', caption, { ...small, x: -52, width: 190, height: 60, size: 42 }),
    picture(
      `btn${name}`,
      panel(190, 92, colours.white, 46),
      { x: 156, with: [button({ pressScale: 1.06 })] },
      [
        label(`lbl${name}`, '', { ...small, width: 84, height: 50, size: 36 }),
        picture(`sw${name}`, knobs[0]),
      ],
    ),
  ]);

const sale = { width: 220, height: 84, size: 38, silent: true };

/**
 * The two buttons and the last label share one spot at x 146, because the view makes exactly one
 * of them active. The whole area stays hidden until the view has checked the platform.
 */
const purchase = node('gouw', { y: -170, active: false }, [
  label('lblNoAds', words.noAds.zh, { ...small, x: -120, width: 270, height: 60, size: 40 }),
  pillButton('btnBuy', { ...sale, text: words.buy.zh }, { x: 146 }),
  pillButton('btnRestore', { ...sale, text: words.restore.zh, colour: colours.cool }, { x: 146 }),
  label('btnIsBuy', words.bought.zh, { x: 146, width: 220, height: 60, size: 40, color: '#4a9e3d' }),
]);

/**
 * The rows stand at y 56 to leave room for the purchase area; without it the view moves them to
 * -10.
 */
export default dialog(
  'UISetting',
  { view: use(UISettingView, { buttonSpFrameArr: knobs }), title: words.title.zh, height: HEIGHT },
  [
    node('rows', { y: 56 }, [
      row('Sound', words.sound.zh, soundIcon, 80),
      row('Vibrate', words.vibration.zh, vibrationIcon, -80),
    ]),
    purchase,
    label('New Label', '', { ...small, y: -262, width: 540, height: 50, active: false }),
    closeButton(HEIGHT, { silent: true }),
  ],
);
