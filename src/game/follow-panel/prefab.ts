/*
 * Builds the invitation dialog with the Douyin texts already in place, so that the view has to
 * replace the title only on Kuaishou.
 */
import megaphone from 'noto:megaphone';
import { label, use } from '../../engine';
import { colours, onButton, small } from '../../look';
import { closeButton, dialog, emblem, pillButton } from '../widget';
import { UIFollowPanelView } from './view';
import words from './words';

/**
 * Given to the dialog and to its close button alike, as both depend on the same height.
 */
const HEIGHT = 640;

/**
 * The view writes to these labels by name, so a renamed node must be renamed there too.
 */
export default dialog(
  'UIFollowPanel',
  {
    view: use(UIFollowPanelView),
    title: words.titleDouyin.zh,
    titleName: 'titleLabel',
    height: HEIGHT,
    colour: colours.cool,
  },
  [
    emblem(megaphone, 156, 150),
    label('tipTextLabel', words.tipDouyin.zh, { ...small, y: 20, width: 540, height: 110, size: 40 }),
    label('tipTextLabel2', '', {
      y: -82,
      width: 500,
      height: 56,
      size: 40,
      color: colours.go,
      style: { plain: true },
    }),
    pillButton('btnConfirm', { width: 360, height: 108 }, { y: -204 }, [
      label('btnText', words.go.zh, { y: 4, width: 300, height: 70, size: 50, ...onButton }),
    ]),
    closeButton(HEIGHT),
  ],
);
