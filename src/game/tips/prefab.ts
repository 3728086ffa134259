/*
 * Lays out the hint dialog and hands its parts to UITipsView, which fills them on opening. Both
 * pages lie at the same spot and the view shows one at a time; it also picks the icons and the
 * amount on the video button. It finds many parts by node name, so names here and there must
 * agree.
 */
import { Label, label, node, picture, use } from '../../engine';
import { bolt, coin, colours, onButton, panel, small, videoIcon } from '../../look';
import { click } from '../../sound';
import { closeButton, currencyBar, dialog, pillButton } from '../widget';
import shared from '../words';
import { UITipsView } from './view';
import words from './words';

const HEIGHT = 1040;

const text = label('lblTips1', '1:???', { ...small, width: 500, height: 420, size: 46 });
const note = label('note', words.lostShown.zh, { ...small, y: -316, width: 540, height: 130, size: 38 });
const written = node('Words', {}, [picture('paper', panel(540, 480, '#fdebc8', 30)), text, note]);
/**
 * The view goes by position in pags: 0 is the text, 1 this page. AnimParent stays empty until a
 * loaded hint is hung in it.
 */
const shown = node('Anims', { active: false }, [node('AnimParent', {})]);
/**
 * Silent, because onBtnCloseClick plays buttonSound itself.
 */
const close = closeButton(HEIGHT, { name: 'btnBack', silent: true });

export default dialog(
  'UITipsView',
  {
    view: use(UITipsView, {
      pags: [written, shown],
      lblTips1: text.get(Label),
      btnClose: close,
      buttonSound: click,
    }),
    title: shared.hint.zh,
    height: HEIGHT,
  },
  [
    node('pages', { y: 80 }, [written, shown]),
    node('Frame', { y: -366 }, [
      currencyBar({ x: -150 }),
      node('Common', { x: 130 }, [
        pillButton('btnOK', { width: 270, colour: colours.go, silent: true }, {}, [
          picture('sp', videoIcon, { x: -84, y: 4, width: 60 }),
          picture('imgCoin', coin, { x: -26, y: 4, width: 44 }),
          picture('imgBolt', bolt, { x: -26, y: 4, width: 40 }),
          label('lblReward', '+50', { x: 52, y: 4, width: 100, height: 60, size: 44, ...onButton }),
        ]),
      ]),
    ]),
    label('bottomTip', words.use.zh, { ...small, y: -462, width: 520, height: 50, size: 30 }),
    close,
  ],
);
