import gamepad from 'noto:video-game';
import { Clicks, label, node, picture, prefab, use, Widget } from '../../engine';
import { colours, onButton } from '../../look';
import { pillButton } from '../widget';
import { UIOPPOAndroidHomeView } from './view';
import words from './words';

const more = pillButton('btnMore', { width: 246, height: 80, colour: colours.purple }, { x: -236, y: 596 }, [
  picture('gamepad', gamepad, { x: -82, y: 4, width: 58 }),
  label('lblMore', words.more.zh, { x: 28, y: 4, width: 156, height: 50, size: 34, ...onButton }),
]);

/** Stands in the upper left corner of the start screen. */
export default prefab(
  node(
    'UIOPPOAndroidHomeView',
    {
      with: [use(UIOPPOAndroidHomeView), use(Clicks, { nodes: [more], methods: ['onBtnMoreClickCallBack'] })],
    },
    [node('edge', { width: 750, height: 1334, with: [use(Widget, { top: 0 })] }, [more])],
  ),
);
