/*
 * Builds the beach scene and hands its nodes to Level_378. One table of things yields the
 * draggable pictures, their boxes with icon and tick, and the scale each takes once packed, so an
 * index means the same thing in every array the class gets. The bear carries both faces and both
 * poses of each arm at once, and the class shows one of each as the hat and towel leave.
 */
import bearFace from 'noto:bear-face';
import coconut from 'noto:coconut';
import crab from 'noto:crab';
import dog from 'noto:dog';
import mobile from 'noto:mobile-phone';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import {
  beach,
  card,
  circle,
  drawn,
  faded,
  hatPicture,
  line,
  oval,
  placed,
  rightMark,
  says,
  shade,
  silhouette,
  towel,
} from '../../look';
import { Level_378 } from './level';
import words from './words';

const FUR = '#855c52';
const body = drawn(
  'body',
  330,
  300,
  oval(165, 282, 160, 16, 'rgba(0,0,0,.12)'),
  oval(60, 252, 58, 36, shade(FUR)) + oval(270, 252, 58, 36, shade(FUR)),
  oval(165, 150, 116, 138, FUR),
  oval(165, 172, 78, 98, '#c59a84'),
  oval(48, 250, 22, 18, '#c59a84') + oval(282, 250, 22, 18, '#c59a84'),
);
const arm = (name: string, way: string) =>
  picture(name, drawn('arm', 420, 400, line(way, shade(FUR), 54)), { y: 0 });
const [L1, L2] = [arm('left-rests', 'M122 170Q70 220 84 290'), arm('left-waves', 'M122 170Q50 170 30 90')];
const [R1, R2] = [
  arm('right-rests', 'M298 170Q350 220 336 290'),
  arm('right-head', 'M298 170Q372 130 318 48'),
];
const shocked = drawn(
  'shocked',
  128,
  128,
  placed(bearFace, 64, 64, 128),
  oval(64, 98, 9, 11, '#3a2420'),
  faded(0.5, circle(34, 84, 9, '#f0799f') + circle(94, 84, 9, '#f0799f')),
);

const calm = picture('calm', bearFace, { y: 168, width: 200 });
const robbed = picture('robbed', shocked, { y: 168, width: 200, active: false });
/**
 * The crab ends up at (-116, 198) in the scene, just behind the hat at (-120, 178), so it shows
 * only once the hat is moved.
 */
const bear = node('bear', { x: -120, y: -70 }, [
  picture('body', body),
  L1,
  L2,
  R1,
  R2,
  calm,
  robbed,
  picture('tenant', crab, { x: 4, y: 268, width: 84 }),
]);

const straw = hatPicture('straw');
const cloth = towel('#f28fa9');
/**
 * The order is fixed by the class, which knows the hat, phone and towel as indices 1, 2 and 3.
 */
const things: { name: string; frame: Picture; width: number; x: number; y: number; angle?: number }[] = [
  { name: 'coconut', frame: coconut, width: 110, x: -310, y: -300 },
  { name: 'hat', frame: straw, width: 260, x: -120, y: 178 },
  { name: 'phone', frame: mobile, width: 104, x: -12, y: -330, angle: -64 },
  { name: 'towel', frame: cloth, width: 230, x: -130, y: -350 },
  { name: 'dog', frame: dog, width: 150, x: -250, y: -490 },
];
const items = things.map(({ name, frame, ...place }) => picture(name, frame, place));
/**
 * Boxes stand 152 apart, from 248 for the coconut down to -360 for the dog.
 */
const places = things.map(({ name, frame }, index) => {
  const icon = picture('icon', silhouette(frame, '#cdb78f'), { height: 84 });
  // The class looks this child up by the name 'right' and reads its scale as the size to grow to.
  const tick = picture('right', rightMark, { x: 52, y: -40, width: 58, active: false });
  return {
    icon,
    box: picture(`box-${name}`, card(156, 132, '#fff3d6', 26), { x: 282, y: 248 - index * 152 }, [
      icon,
      tick,
    ]),
  };
});
/** All come out 90 high or 120 wide at most. */
const endInfo = items.map(
  ({ values: { width = 100, height = 100 } }) => [0, 4, Math.min(0.9, 92 / height, 124 / width), 0] as const,
);
const pinned = says(
  'pinned',
  words.pinned.zh,
  { x: 60, y: -225, active: false },
  { width: 290, height: 104, size: 36 },
);
const ground = beach({ horizon: 120, palm: false, sunX: 130, sky: '#bfe9f5' });

/**
 * Later entries are drawn in front, so the phone comes before the towel that covers it. The rules
 * still get the things in table order.
 */
export default level({
  words,
  scene: [
    ground,
    bear,
    ...places.map(({ box }) => box),
    items[2],
    items[0],
    items[1],
    items[3],
    items[4],
    pinned,
  ],
  mark: { x: 0, y: -480 },
  rules: [
    Level_378,
    {
      imgPic1: ground,
      imgGirl1: calm,
      imgGirl2: robbed,
      girlHandL1: L1,
      girlHandL2: L2,
      girlHandR1: R1,
      girlHandR2: R2,
      touchNodeArr: items,
      boxNodes: places.map(({ box }) => box),
      boxIconNodes: places.map(({ icon }) => icon),
      endInfo,
      pinned,
    },
  ],
});
