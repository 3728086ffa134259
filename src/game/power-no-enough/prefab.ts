import { label, node, picture, use } from '../../engine';
import { bolt, colours, panel } from '../../look';
import { closeButton, dialog, emblem, wordButton } from '../widget';
import { UIPowerNoEnoughView } from './view';

const HEIGHT = 620;

export default dialog(
  'UIPowerNoEnough',
  {
    view: use(UIPowerNoEnoughView),
    title: '体力不足',
    titleName: 'titleLabel',
    height: HEIGHT,
    colour: colours.cool,
  },
  [
    emblem(bolt, 96, 190),
    node('dk_01', {}, [
      picture('gift', panel(200, 84, '#fdebc8', 42), { y: -78 }, [
        picture('imgBolt', bolt, { x: -44, width: 48 }),
        label('New Label', '+5', { x: 28, width: 90, height: 70, size: 50, style: { plain: true } }),
      ]),
    ]),
    wordButton('btnAdd', 'lblAdd', '领取体力', { y: -200, width: 400, isVideo: true }),
    closeButton(HEIGHT),
    node('regularNode', { active: false }, [
      label('lblGift', '+5体力', { y: -78, width: 400, height: 70, size: 50 }),
      wordButton('btnVideo_2', 'lblVideo', '领取体力', { x: 130, y: -200, width: 290, isVideo: true }),
      wordButton('btnClose_2', 'lblNo', '不需要', { x: -164, y: -200, width: 230, colour: colours.cool }),
    ]),
  ],
);
