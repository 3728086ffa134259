import { label, node, picture, prefab, use } from '../../engine';
import { bolt, colours, onButton, videoIcon } from '../../look';
import { nextButton, WAY_ON } from '../after-win';
import { pillButton } from '../widget';
import { UIOppoResultView } from './view';

export default prefab(
  node('UIOppoResult', { width: 750, height: 1334, with: [use(UIOppoResultView)] }, [
    node('ways', { y: WAY_ON }, [
      nextButton('btnNext'),
      pillButton('btnVideoNext', { width: 430, height: 108, colour: colours.warm }, { y: -144 }, [
        picture('imgVideo', videoIcon, { x: -112, y: 4, width: 66 }),
        picture('imgBolt', bolt, { x: -22, y: 4, width: 48 }),
        label('lblVideo', '+7', { x: 66, y: 4, width: 110, height: 70, size: 54, ...onButton }),
      ]),
    ]),
  ]),
);
