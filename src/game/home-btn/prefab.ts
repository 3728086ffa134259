/*
 * Lays out a page with one round home button, which its Widget holds 20 from the top until the
 * view adjusts it for some hosts.
 */
import { node, prefab, use, Widget } from '../../engine';
import { colours, homeIcon } from '../../look';
import { discButton } from '../widget';
import { UIHomeBtnView } from './view';

export default prefab(
  node('UIHomeBtn', { width: 750, height: 1334, with: [use(UIHomeBtnView)] }, [
    discButton(
      'btnHome',
      { width: 76, icon: homeIcon, colour: colours.fresh },
      { x: -323, with: [use(Widget, { top: 20 })] },
    ),
  ]),
);
