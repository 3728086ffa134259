/*
 * Builds the cave with three chests, two keys and a hammer, and hands the parts to `Level_230`.
 * Chests, lights and keyholes all come from `CHESTS`, so one index means the same chest in each
 * list. The keys and the hammer are the items of one `DragItem`, which reports them to the rules
 * by their position in `props`.
 */
import bat from 'noto:bat';
import hammer from 'noto:hammer';
import { DragItem } from '../../component/drag-item';
import { level } from '../../component/level';
import { PolygonMask } from '../../component/polygon-mask';
import { Mask, node, PolygonCollider, picture, Sprite, use, vec } from '../../engine';
import { chest } from '../../look';
import { unlock } from '../../sound';
import { cave, glow, key, ledge, lock, torch } from './cave';
import { Level_230 } from './level';
import words from './words';

/** The chests' lower left corners. */
const CHESTS = [
  { x: -130, y: 30 },
  { x: -350, y: -240 },
  { x: 90, y: -240 },
];
/**
 * Anchored at the lower left corner, from which the rules measure a chest's middle.
 */
const boxes = CHESTS.map((place, index) =>
  picture(`chest${index}`, chest(), { ...place, anchorX: 0, anchorY: 0 }),
);
const lights = CHESTS.map(({ x, y }, index) =>
  picture(`light${index}`, glow, { x: x + 130, y: y + 140, width: 370, active: false }),
);
/**
 * The anchor puts the node on the round of the keyhole: 0.69 of 84 is 58 from the bottom, or 26
 * from the top, where `lock` draws its circle. Distances to a keyhole are measured from there.
 */
const keyHoles = CHESTS.map(({ x, y }, index) =>
  picture(`keyhole${index}`, lock, { x: x + 130, y: y + 108, anchorY: 0.69 }),
);

// ---- Props -------------------------------------------------------------------------------------------------

/** What a key shows in a lock: nothing beyond the hole. */
const OUTSIDE = [vec(-160, -110), vec(32, -110), vec(32, 110), vec(-160, 110)];
/**
 * The picture has to be the first child, since the rules turn that one. In a lock the node stands
 * 30 left of the hole, so the mask's right edge at 32 falls 2 beyond it and hides the rest of the
 * key.
 */
const keyAt = (name: string, x: number, color: string, angle: number) =>
  node(
    name,
    {
      x,
      y: -455,
      width: 130,
      height: 130,
      with: [
        use(PolygonCollider, { points: OUTSIDE }),
        use(Mask, { kind: 'drawn', enabled: false }),
        use(PolygonMask),
      ],
    },
    [picture('picture', key, { width: 136, color, angle })],
  );
/**
 * The hammer has to stay at index 2, which the rules treat as the prop without a mask.
 */
const props = [
  keyAt('key0', -230, '#ffc93c', -20),
  keyAt('key1', 0, '#e8f2ff', 15),
  picture('hammer', hammer, { x: 230, y: -455, width: 150 }),
];
const dragged = node('props', { with: [use(DragItem, { items: props })] }, props);

/** It turns up when nobody needs it any more. */
const spareKey = picture('spare', key, { width: 136, color: '#ffec8a', angle: -20, active: false });

export default level({
  words,
  scene: [
    cave(),
    picture('torch', torch, { x: -255, y: 200 }),
    picture('torch', torch, { x: 255, y: 200 }),
    picture('bat', bat, { x: 0, y: -105, width: 92 }),
    ...CHESTS.slice(0, 1).map(({ x, y }) => picture('ledge', ledge, { x: x + 130, y: y - 12 })),
    ...lights,
    ...boxes,
    ...keyHoles,
    dragged,
    spareKey,
  ],
  mark: { x: 0, y: -330 },
  rules: [
    Level_230,
    {
      dragItem: dragged.get(DragItem),
      boxSps: boxes.map((each) => each.get(Sprite)),
      boxSpFrame: chest(true),
      lights,
      keyHoles,
      openBoxSound: unlock,
      spareKey,
    },
  ],
});
