/*
 * Draws a sales chart on an easel with two onlookers and hands the parts to Level_373. The falling
 * curve is a picture of its own beside the easel, not a child of it, so the level can flip it with
 * scaleY while board and label stay as they are. Sweat and hearts are placed here, and the level
 * moves or shows them.
 */
import happy from 'noto:beaming-face-with-smiling-eyes';
import sad from 'noto:disappointed-face';
import droplet from 'noto:droplet';
import angry from 'noto:face-with-steam-from-nose';
import starry from 'noto:star-struck';
import { heartBurst } from '../../component/hearts';
import { level } from '../../component/level';
import { Figure, label, picture } from '../../engine';
import { boss, box, circle, colours, drawn, line, man, office, partOf, row, shade } from '../../look';
import { star, whoosh } from '../../sound';
import { Level_373 } from './level';
import words from './words';

const [WIDE, HIGH] = [560, 340];
/**
 * The drawing is 190 taller than the board to leave room for the legs, which end at HIGH + 180.
 */
const easel = drawn(
  'easel',
  WIDE,
  HIGH + 190,
  line(
    `M90 ${HIGH - 10}L40 ${HIGH + 180}M${WIDE - 90} ${HIGH - 10}L${WIDE - 40} ${HIGH + 180}`,
    colours.wood,
    16,
  ),
  box(0, 8, WIDE, HIGH, shade(colours.steel), 20),
  box(0, 0, WIDE, HIGH, colours.steel, 20),
  box(14, 14, WIDE - 28, HIGH - 28, colours.white, 10),
  row(5, (i) => box(40, 64 + i * 52, WIDE - 80, 3, '#dfe4ec')),
  line(`M44 40V${HIGH - 42}H${WIDE - 40}`, colours.grey, 6),
);
/**
 * In a drawing y grows downwards, so going from 22 to 226 is a fall on the screen, and scaleY -1
 * makes a rise of it.
 */
const ups = [
  [20, 22],
  [110, 78],
  [190, 56],
  [280, 138],
  [350, 118],
  [440, 226],
];
/**
 * The points join into one path, "M20 22L110 78" and so on. The last point gets no dot, because
 * the arrow head sits there.
 */
const curve = drawn(
  'curve',
  470,
  250,
  line(`M${ups.map((point) => point.join(' ')).join('L')}`, colours.red, 16),
  ...ups.slice(0, -1).map(([x, y]) => circle(x, y, 13, shade(colours.red))),
  line('M444 178L442 230L392 222', colours.red, 16),
);

/**
 * The answers and deeds find this node by the name 'chart'.
 */
const chart = picture('chart', easel, { y: 20 }, []);
const falling = picture('curve', curve, { x: 6, y: 112 });
const poorMan = man(
  'man',
  { face: sad, shirt: '#7fa6c9', detail: 'tie', detailColour: colours.red },
  { x: -220, y: -375, scale: 1.1 },
);
const chief = boss('boss', { face: angry, arms: 'crossed' }, { x: 225, y: -375, scale: 1.1 });
/**
 * This is where the drop starts: onLoad lifts it by 20 from here, to -228, while it fades in.
 */
const sweat = picture('sweat', droplet, { x: -158, y: -248, width: 46 });
/**
 * It stays inactive until turn switches it on and plays it.
 */
const love = heartBurst('love', 230, { y: 100, active: false });

/**
 * The keys in rules must match the fields of Level_373. The order of spriteFrames matters: turn
 * takes index 1, the happy face.
 */
export default level({
  words,
  scene: [
    office({ horizon: -250, wall: '#d6e4dc', carpet: '#93a99a' }),
    chart,
    label('sales', words.sales.zh, { x: 20, y: 228, width: 150, height: 46, size: 36, color: colours.grey }),
    falling,
    poorMan,
    chief,
    sweat,
    love,
  ],
  mark: { x: 0, y: -380 },
  rules: [
    Level_373,
    {
      imgSweatNode: sweat,
      touchNode: chart,
      imgLineNode: falling,
      imgMan: partOf(poorMan),
      imgOther: partOf(chief),
      xiuSound: whoosh,
      starSound: star,
      aixinEffectNode: love.get(Figure),
      spriteFrames: [sad, happy],
      impressed: starry,
    },
  ],
});
