import { label, node, picture, prefab, use, Widget } from '../../engine';
import { colours, onButton, phone } from '../../look';
import { pillButton } from '../widget';
import { AddDesktopIconView } from './view';
import words from './words';

/** Stands over the name on the start screen: its corners are taken. */
export default prefab(
  node('AddDesktopIcon', { with: [use(AddDesktopIconView)] }, [
    node('edge', { width: 750, height: 1334, with: [use(Widget, { top: 0 })] }, [
      pillButton('btnAddDesktopIcon', { width: 236, height: 80, colour: colours.fresh }, { y: 600 }, [
        picture('phone', phone(), { x: -84, y: 4, height: 54 }),
        label('lblIcon', words.icon.zh, {
          x: 22,
          y: 4,
          width: 150,
          height: 50,
          size: 34,
          ...onButton,
        }),
      ]),
    ]),
  ]),
);
