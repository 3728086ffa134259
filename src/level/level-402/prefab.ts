import fan from 'noto:folding-hand-fan';
import hot from 'noto:hot-face';
import ice from 'noto:ice';
import relieved from 'noto:relieved-face';
import better from 'noto:slightly-smiling-face';
import cool from 'noto:smiling-face-with-sunglasses';
import sparkles from 'noto:sparkles';
import tea from 'noto:teacup-without-handle';
import melon from 'noto:watermelon';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { Label, label, type Picture, picture, use } from '../../engine';
import {
  beach,
  box,
  circle,
  cloud as cloudPicture,
  colours,
  drawn,
  partOf,
  row,
  says,
  shape,
  woman,
} from '../../look';
import { star } from '../../sound';
import { Level_402 } from './level';
import words from './words';

const HEAD = { x: 0, y: 10 };
const [SIZE, MIDDLE] = [360, 180];
/** The heat stands round her in three rings, the outer one first. */
const glow = (name: string, colour: string) =>
  drawn(
    name,
    SIZE,
    SIZE,
    circle(MIDDLE, MIDDLE, 160, colour),
    row(8, (i) => {
      const [x, y] = [MIDDLE + 104 * Math.cos(i * 0.785), MIDDLE + 104 * Math.sin(i * 0.785)];
      return shape(
        `M${x} ${y - 34}Q${x + 26} ${y} ${x} ${y + 24}Q${x - 26} ${y} ${x} ${y - 34}Z`,
        'rgba(255,236,140,.7)',
      );
    }),
  );
const layers = ['rgba(226,58,40,.72)', 'rgba(245,120,40,.66)', 'rgba(250,180,60,.6)'].map((colour, index) =>
  wiped(
    `heat${index}`,
    glow(`glow${index}`, colour),
    { ...HEAD, active: index === 0 },
    ovalOutline(MIDDLE, MIDDLE, 154, 154),
  ),
);
const grounds = ['#ff8a5c', '#ffb36b', '#ffe08a'].map((colour, index) =>
  picture(`air${index}`, drawn(`air${index}`, 470, 470, circle(235, 235, 230, colour)), {
    ...HEAD,
    opacity: 150,
    active: index === 0,
  }),
);
const tool = (name: string, look: Picture, isShown: boolean) =>
  picture(name, look, { x: 200, y: -430, width: 150, active: isShown });
const items = [tool('ice', ice, true), tool('melon', melon, false), tool('fan', fan, false)];

const her = woman(
  'her',
  {
    face: hot,
    hair: 'ponytail',
    shirt: colours.cool,
    skirt: colours.cool,
    sleeves: 'short',
    detail: 'buttons',
  },
  { x: HEAD.x, y: HEAD.y - 183, scale: 2.05 },
);
const thermometer = drawn(
  'thermometer',
  190,
  90,
  box(0, 6, 190, 84, '#d9a0a0', 26),
  box(0, 0, 190, 82, '#ffffff', 26),
);
const degrees = (name: string, isShown: boolean) =>
  label(name, '100', { y: 3, size: 50, active: isShown, style: { plain: true } });
const [before, after] = [degrees('degrees0', true), degrees('degrees1', false)];
const hotTea = picture('tea', tea, { x: -230, y: -430, width: 130 });
const starNode = picture('stars', sparkles, { x: 190, y: 170, width: 150, active: false });

const cloud = picture('cloud', cloudPicture(), { x: -80, y: 255, width: 168 });
const shade = says(
  'shade',
  words.shade.zh,
  { x: 184, y: 276, active: false },
  { width: 340, height: 124, size: 40 },
);

const ground = beach({ horizon: 60, cloudX: -200 });

export default level({
  words,
  scene: [
    ground,
    ...grounds,
    her,
    ...layers,
    picture('thermometer', thermometer, { x: -255, y: 215 }, [before, after]),
    hotTea,
    ...items,
    starNode,
    cloud,
    shade,
  ],
  rules: [
    Level_402,
    {
      bgNode: [ground, hotTea],
      cloud,
      shade,
      starNode,
      starSound: star,
      daub_bgNode: grounds,
      faceSpriteFrame: [better, relieved, cool],
      faceNode: partOf(her),
      temperatureLabel0: before.get(Label),
      temperatureLabel1: after.get(Label),
    },
  ],
  with: [use(DaubGame, { daubs: layers.map((layer) => layer.get(Daub)), items })],
  mark: { x: 240, y: -200 },
});
