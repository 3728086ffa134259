/*
 * Sets up a fish tank with a tin of food for Level_962, which drops copies of a sample pellet into
 * the water whenever the tin is tapped. The fish need no rule: each carries a clip that swims it
 * across and back. Depth comes from the order of the scene, with the cave behind the fish, the
 * weed in front of them, and the tin over everything, so that pellets come out from behind it.
 */
import blowfish from 'noto:blowfish';
import fish from 'noto:fish';
import snail from 'noto:snail';
import tropical from 'noto:tropical-fish';
import { level } from '../../component/level';
import { clip, mask, node, type Picture, picture, playing } from '../../engine';
import { box, circle, colours, drawn, line, room, row, shade, shape, table, tint } from '../../look';
import { paper as rustle } from '../../sound';
import { Level_962 } from './level';
import words from './words';

/**
 * The picture includes the glass, 16 wide at the sides, and 60 of air above the water. With the
 * tank at y = -150 the surface lies at 320 - 150 - 60 = 110.
 */
const [WIDTH, HEIGHT] = [680, 640];
const WATER = '#8fd6ee';
const tank = drawn(
  'tank',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, 'rgba(255,255,255,.55)', 30),
  box(16, 60, WIDTH - 32, HEIGHT - 76, WATER, 22),
  box(16, 60, WIDTH - 32, 20, tint(WATER, 0.5), 10),
  shape('M16 560Q180 510 340 548T664 536V600Q664 624 640 624H40Q16 624 16 600Z', colours.sand),
  row(12, (i) =>
    circle(50 + i * 53, 586 + (i % 3) * 10, 8, [colours.pink, colours.cool, colours.white][i % 3]),
  ),
);
const shine = drawn(
  'shine',
  WIDTH,
  HEIGHT,
  shape('M50 110L130 90L70 420L40 440Z', 'rgba(255,255,255,.35)'),
  shape('M150 96L176 92L120 330L100 350Z', 'rgba(255,255,255,.3)'),
);
const weed = drawn(
  'weed',
  160,
  320,
  row(4, (i) =>
    line(
      `M${36 + i * 30} 308q-34 -${60 + i * 8} 0 -${120 + i * 10}t0 -${110 - i * 14}`,
      i % 2 ? colours.fresh : colours.green,
      18,
    ),
  ),
);
const cave = drawn(
  'cave',
  220,
  170,
  shape('M6 166Q0 60 70 40Q110 -10 160 34Q222 60 214 166Z', shade('#b59ad1')),
  shape('M14 160Q10 66 76 46Q112 4 156 42Q212 66 206 160Z', '#b59ad1'),
  shape('M62 158V132Q66 86 112 86T162 132V158Z', '#5b4878'),
  box(40, 158, 150, 12, colours.sand),
);

/** There and back, looking where it swims. */
const swims = (name: string, frame: Picture, y: number, width: number, seconds: number, start: number) => {
  // The first key of x is the right end, so the start given to each fish has to be 240 too, or it
  // would jump as the clip begins.
  const [left, right] = [-240, 240];
  // The fish turns here. For the goldfish, with 9 seconds, that is at 4.5; scaleX then goes from 1
  // to -1 until 4.7, and back to 1 between 8.8 and 9. The last keys equal the first, so a repeat
  // shows no seam.
  const half = seconds / 2;
  // The pictures look to the left.
  const motion = clip(
    name,
    seconds,
    {
      '.': {
        x: { 0: right, [half]: [left, 'sineInOut'], [seconds]: [right, 'sineInOut'] },
        y: {
          0: y,
          [half / 2]: [y + 36, 'sineInOut'],
          [half]: [y, 'sineInOut'],
          [half * 1.5]: [y - 30, 'sineInOut'],
          [seconds]: [y, 'sineInOut'],
        },
        scaleX: { 0: 1, [half]: 1, [half + 0.2]: -1, [seconds - 0.2]: -1, [seconds]: 1 },
      },
    },
    0,
  );
  // The width sets only the size of the picture; the turn is made with scaleX, so neither disturbs
  // the other.
  return picture(name, frame, {
    x: start,
    y,
    width,
    with: [playing(motion)],
  });
};
/**
 * Its sand begins about 540 below the picture's top, near y = -370, and the water's mask ends at
 * -50 - 350 = -400, so pellets sink a little way into the sand before they are cut off.
 */
const m1 = picture('tank', tank, { y: -150 });
/** Ends at the sand, in which the food is lost. */
const m3 = node('water', { y: -50, width: WIDTH, height: 700, with: [mask()] });
const m4 = picture('weed', weed, { x: -230, y: -270 });
const m5 = picture('cave', cave, { x: 190, y: -330 });

/**
 * Drawn once as the sample; what falls are copies, each removed by the rule after its way down.
 */
const pellet = drawn(
  'pellet',
  22,
  22,
  circle(11, 12, 10, shade(colours.orange)),
  circle(11, 10, 10, colours.orange),
);
const tin = drawn(
  'food',
  170,
  200,
  box(10, 30, 150, 164, shade(colours.red), 20),
  box(10, 24, 150, 164, colours.red, 20),
  box(10, 70, 150, 76, '#fff6e0'),
  shape('M46 108Q78 78 112 108L134 90V126L112 108Q78 138 46 108Z', colours.cool),
  circle(64, 104, 5, colours.steel),
  box(2, 8, 166, 30, colours.yellow, 12),
);
/**
 * The pellet must stay the first child, because the rule copies that one and takes its place as
 * the point where food appears. Turned by 128 degrees, the tin has its lid at the lower left,
 * where the pellet sits half hidden: 200 - 62 = 138 and 270 - 58 = 212 in the scene.
 */
const m2 = node('food', { x: 200, y: 270, width: 170, height: 200 }, [
  picture('pellet', pellet, { x: -62, y: -58, width: 20 }),
  picture('tin', tin, { width: 150, angle: 128 }),
]);

/**
 * The water's mask reaches up to -50 + 350 = 300, above the tin's opening, so pellets are visible
 * in the air before they meet the surface.
 */
export default level({
  words,
  scene: [
    room({ wall: '#ffe0c2', pattern: 'dots', floor: '#b98a6b', window: 'none', horizon: -420 }),
    picture('stand', table(720, 170, '#8f6a55'), { y: -530 }),
    m1,
    m5,
    swims('goldfish', tropical, -40, 130, 9, 240),
    swims('minnow', fish, -180, 110, 12, 240),
    swims('puffer', blowfish, -300, 120, 16, 240),
    m4,
    picture('snail', snail, { x: 20, y: -396, width: 70 }),
    m3,
    picture('shine', shine, { y: -150 }),
    m2,
  ],
  rules: [Level_962, { m1, m2, m3, m4, m5, openbox: rustle }],
});
