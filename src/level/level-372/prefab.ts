/*
 * Draws a kitten's paw with four separate claws, a clipper with a marked cutting point, and the
 * fish given as payment, and passes them to the rules. The claws lie behind the fur, which hides
 * them until they slide out. Claws, angles and flashes are kept in one order, from right to left,
 * which the places in the rules share.
 */
import fish from 'noto:fish';
import { level } from '../../component/level';
import { node, picture, Sprite } from '../../engine';
import {
  at,
  bang,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  paper,
  says,
  shade,
  shape,
  tint,
} from '../../look';
import { snap, whoosh } from '../../sound';
import { Level_372 } from './level';
import words from './words';

const FUR = '#f0a35c';
const PAD = '#f39aa6';

/**
 * The pad is drawn over the fur and turns with it.
 */
const toe = (x: number, y: number, degrees: number) =>
  at(x, y, oval(0, 0, 66, 78, FUR) + oval(0, 6, 36, 44, PAD), 1, degrees);
/** The middle of the picture is 490 below that of the paw. */
const pawPicture = drawn(
  'paw',
  580,
  1400,
  box(130, 330, 320, 1100, FUR),
  at(130, 560, line('M9 0H70M9 90H50M9 180H70M311 0H250M311 90H270M311 180H250', shade(FUR), 18)),
  oval(290, 320, 215, 190, FUR),
  toe(495, 192, 34),
  toe(384, 92, 16),
  toe(196, 82, -16),
  toe(84, 172, -34),
  shape(
    'M290 226C380 226 424 318 400 374C380 418 330 392 290 392S200 418 180 374C156 318 200 226 290 226Z',
    PAD,
  ),
  oval(252, 280, 26, 14, tint(PAD, 0.4)),
);

const HORN = '#fff8ea';
const long = drawn(
  'claw',
  50,
  110,
  shape('M4 110Q0 40 34 0Q56 50 46 110Z', shade(HORN)),
  shape('M8 110Q6 46 32 10Q44 54 36 110Z', HORN),
);
/**
 * Keeps the 50 by 110 canvas of the long claw and leaves its top empty, so the stump stays in
 * place when the frames are swapped.
 */
const short = drawn(
  'cut',
  50,
  110,
  shape('M4 110Q3 82 8 66H46Q50 82 46 110Z', shade(HORN)),
  shape('M8 110Q7 84 11 70H36Q40 84 36 110Z', HORN),
);
/**
 * Signs are opposite to those of the toes, because drawings turn clockwise and nodes the other
 * way: the toe at 34 degrees goes with the claw at -31.
 */
const ANGLES = [-31, -18, 15, 29];
/**
 * The node is much larger than its horn, so the blades needn't hit exactly. The horn has to stay
 * the first child: the rules get its sprite by that index.
 */
const claws = ANGLES.map((angle, index) =>
  node(`claw${index}`, { angle, width: 140, height: 180 }, [picture('horn', long, { y: 20 })]),
);
/**
 * Each flash sits a little above where its claw comes to rest when out.
 */
const flashes = ANGLES.map((_, index) =>
  picture(`flash${index}`, bang(colours.yellow), {
    x: [249, 124, -113, -226][index],
    y: [105, 230, 245, 138][index],
    width: 130,
    active: false,
  }),
);
/**
 * Order matters: claws, then the fur over them, then flashes on top of both.
 */
const catPaw = node('paw', { width: 500, height: 500 }, [
  ...claws,
  picture('fur', pawPicture, { y: -490 }),
  ...flashes,
]);

const STEEL = '#8fa0b5';
const clipperPicture = drawn(
  'clipper',
  130,
  230,
  shape('M32 34Q34 8 58 8L62 30V216Q44 224 34 206Z', shade(STEEL)),
  shape('M98 34Q96 8 72 8L68 30V216Q86 224 96 206Z', STEEL),
  line('M40 20L62 6M90 20L68 6', colours.white, 7),
  circle(65, 84, 13, colours.steel),
  shape('M52 84H78L92 190Q94 214 65 216T38 190Z', colours.go),
  line('M56 130H74M54 152H76M52 174H78', tint(colours.go, 0.4), 7),
);
/**
 * The cutting point, 92 above the middle of the clipper, between the ends of the blades. As a
 * child it follows every drag.
 */
const tip = node('tip', { y: 92 });
const clipper = picture('clipper', clipperPicture, { x: 285, y: -420, width: 124 }, [tip]);

/**
 * The same paw picture without any claws, smaller and behind the fish. It stays inactive until the
 * win.
 */
const gift = node('gift', { active: false }, [
  picture('arm', pawPicture, { y: -460, width: 440 }),
  picture('fish', fish, { y: 10, width: 380, angle: -12 }),
]);
/** Its mouth is somewhere below the screen, and not that of the fish. */
const thanks = says(
  'thanks',
  words.thanks.zh,
  { x: 216, y: -400, active: false },
  { width: 290, height: 120, size: 42, tail: 'left' },
);
const hiss = says(
  'hiss',
  words.hiss.zh,
  { x: 30, y: -330, active: false },
  { width: 320, height: 120, size: 36 },
);

/**
 * The clipper comes after the paw so that it passes in front of the claws, and both bubbles lie
 * above everything else.
 */
export default level({
  words,
  scene: [paper({ colour: '#bfe0e6', pattern: 'crosses' }), catPaw, gift, clipper, thanks, hiss],
  mark: { x: -225, y: -400 },
  rules: [
    Level_372,
    {
      imgPliersNode: clipper,
      touchNode: tip,
      catPawNode: catPaw,
      imgFishNode: gift,
      THXNode: thanks,
      hiss,
      shortPawSpriteFrame: short,
      cutSound: snap,
      xiuSound: whoosh,
      pawNodes: claws.map((claw) => claw.children[0].get(Sprite)),
      imgEffectNodes: flashes,
    },
  ],
});
