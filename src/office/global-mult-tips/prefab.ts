/*
 * Lays out the clover dialog; UIGlobalMultTipsView finds its button by the name btnGoto, so that
 * name has to match the view's.
 */
import { use } from '../../engine';
import { closeButton, dialog, emblem, paragraph, pillButton } from '../../game/widget';
import { itemPicture } from '../art/items';
import { UIGlobalMultTipsView } from './view';
import words from './words';

/**
 * Dialog and close button share it, so both move together.
 */
const HEIGHT = 680;

export default dialog(
  'UIGlobalMultTips',
  { view: use(UIGlobalMultTipsView), title: words.luck.zh, height: HEIGHT },
  [
    emblem(itemPicture('10002')!, 140, 220),
    paragraph('lblTold', words.told.zh, -60, 36),
    pillButton(
      'btnGoto',
      { width: 360, height: 112, text: words.toMap.zh, size: 44, silent: true },
      { y: -220 },
    ),
    closeButton(HEIGHT),
  ],
);
