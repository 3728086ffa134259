/*
 * Lays out the dialog that asks whether to skip a level for coins, and hands UISkipView its sound.
 * The button is silent because the view plays that sound itself.
 */
import rocket from 'noto:rocket';
import { label, picture, use } from '../../engine';
import { coin, colours, onButton } from '../../look';
import { click } from '../../sound';
import { closeButton, dialog, emblem, paragraph, pillButton } from '../widget';
import shared from '../words';
import { UISkipView } from './view';
import words from './words';

const HEIGHT = 620;

/**
 * The '-100' is fixed text, while the view charges SKIP_PRICE: a new price has to be changed in
 * both, and in the question.
 */
export default dialog(
  'UISkipView',
  {
    view: use(UISkipView, { buttonSound: click }),
    title: shared.skip.zh,
    height: HEIGHT,
    colour: colours.fresh,
  },
  [
    emblem(rocket, 130),
    paragraph('lblQuestion', words.question.zh, -30),
    pillButton('btnOK', { width: 320, silent: true }, { y: -190 }, [
      picture('imgCoin', coin, { x: -110, y: 4, width: 50 }),
      label('lblPrice', '-100', { x: -38, y: 4, width: 90, height: 56, ...onButton }),
      label('lblOK', shared.ok.zh, { x: 68, y: 4, width: 110, height: 60, size: 42, ...onButton }),
    ]),
    closeButton(HEIGHT),
  ],
);
