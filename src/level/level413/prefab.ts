import shocked from 'noto:fearful-face';
import proud from 'noto:grinning-face-with-smiling-eyes';
import calm from 'noto:smiling-face-with-open-mouth';
import { level } from '../../component/level';
import { BoxCollider, node, type Picture, picture, use } from '../../engine';
import { card, chef, colours, kitchen, partOf, rightMark } from '../../look';
import { drop, pop } from '../../sound';
import { cheese, lettuce, patty, plateWithBun, tomato, topOfBun } from './burger';
import { Level413, SIZE } from './level';
import words from './words';

const FLOOR = -560;

/**
 * What of a layer the next one lies on. It is lower than the picture, so that layers sink into each other, and
 * narrower: what touches by its edge alone slides off.
 */
const solid = (height: number, up = 0) =>
  use(BoxCollider, { size: { width: 190, height }, offset: { x: 0, y: up } });

const cook = chef('cook', { face: calm, arms: 'out' }, { y: -300, scale: 1.25 });
const plate = picture('plate', plateWithBun, { y: -212, scale: SIZE, with: [solid(40, 14)] }, [cook]);

const layer = (name: string, frame: Picture, part: ReturnType<typeof solid>) =>
  picture(name, frame, { scale: SIZE, active: false, with: [part] });

const layers = [
  layer('patty', patty, solid(46)),
  layer('cheese', cheese, solid(14, 22)),
  layer('lettuce', lettuce, solid(26, 6)),
  layer('tomato', tomato, solid(34)),
  layer('top', topOfBun, solid(110, -4)),
];
const floor = node('bottomNode', { y: FLOOR });

/** Stands beside the cook, who would vanish behind it. */
const right = node('right', { active: false, zIndex: 100 }, [picture('mark', rightMark, { x: 165, y: 20 })]);

export default level({
  words,
  scene: [
    kitchen({ horizon: -440, wall: '#dff0f6', cupboards: '#7fb6dd', floor: '#f4f1e6' }),
    node('play', {}, [plate, ...layers, floor]),
    // What falls passes behind the order.
    picture('order', card(580, 96, colours.paper, 24), { y: 400 }),
    right,
  ],
  rules: [
    Level413,
    {
      bagArray: [plate, ...layers],
      bottomNode: floor,
      rightNode: right,
      face: partOf(cook),
      calmFace: calm,
      shockedFace: shocked,
      proudFace: proud,
      landed: pop,
      splash: drop,
    },
  ],
});
