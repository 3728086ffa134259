/*
 * Draws five household things as vector pictures and sets them in a room with a bear and his
 * thought bubble. The exported level gives Level271 the nodes that it moves and the picture that
 * it swaps in. The paw drawing serves both as the footprint and as the print on the biscuit, and
 * one scalloped outline serves cushion and biscuit alike. So the cushion can become the biscuit by
 * a change of frame once the two things meet.
 */
import bear from 'noto:bear';
import { level } from '../../component/level';
import { type Picture, picture, Sprite } from '../../engine';
import {
  at,
  box,
  boy,
  circle,
  clock as clockPicture,
  colours,
  drawn,
  inside,
  line,
  oval,
  room,
  row,
  scattered,
  shade,
  shape,
  thought,
  tint,
} from '../../look';
import { eat } from '../../sound';
import { Level271 } from './level';
import words from './words';

const DOUGH = '#e2b06c';
const CLOTH = '#a98bdc';
const CHECK = 'rgba(255,255,255,.3)';
const PRINT = '#7a4a2a';
const FUR = '#8a5f50';
const SIZE = 190;
const HALF = SIZE / 2;

const paw =
  oval(95, 112, 38, 31, PRINT) +
  oval(50, 76, 15, 20, PRINT) +
  oval(80, 54, 15, 21, PRINT) +
  oval(112, 54, 15, 21, PRINT) +
  oval(142, 76, 15, 20, PRINT);
/**
 * Sixteen bumps stand 80 from the middle, a 22.5 degree step apart, and a disc fills the space
 * between them. With i = 4 the angle is 90 degrees, so the bump sits at (95, 175) and reaches 190,
 * just the edge of the picture. A bigger bump would be cut off there.
 */
const scalloped = (colour: string) =>
  row(16, (i) =>
    circle(HALF + 80 * Math.cos((i * Math.PI) / 8), HALF + 80 * Math.sin((i * Math.PI) / 8), 15, colour),
  ) + circle(HALF, HALF, 82, colour);

/** A seat cushion of checked cloth, with a frill, a button and tassels. */
const checks = row(9, (i) => box(11 + i * 20, 0, 9, SIZE, CHECK) + box(0, 11 + i * 20, SIZE, 9, CHECK));
/**
 * One stroke above the middle is turned by 45 degrees eight times, which closes the circle.
 */
const folds = row(8, (i) => at(HALF, HALF, line('M0 -18Q5 -32 0 -48', shade(CLOTH), 5), 1, i * 45));
const tassels = row(4, (i) =>
  at(
    HALF,
    HALF,
    line('M-7 84L-10 108M0 84V110M7 84L10 108', shade(CLOTH), 5) + circle(0, 84, 8, shade(CLOTH)),
    0.88,
    45 + i * 90,
  ),
);
/**
 * Later layers cover earlier ones, so the frill lies over the roots of the tassels. The button's
 * light disc sits 2 higher than its dark one: that leaves a rim of 1 above and 5 below, which
 * makes it look thick.
 */
const cushion = drawn(
  'cushion',
  SIZE,
  SIZE,
  tassels,
  scalloped(tint(CLOTH, 0.35)),
  circle(HALF, HALF, 75, shade(CLOTH)),
  inside('cushion', circle(HALF, HALF - 2, 72, '#000'), box(0, 0, SIZE, SIZE, CLOTH) + checks),
  folds,
  circle(HALF, HALF, 14, shade(CLOTH)) + circle(HALF, HALF - 2, 11, tint(CLOTH, 0.6)),
);
const footprint = drawn('footprint', SIZE, SIZE, paw);
/** They fall from where somebody has bitten. */
const crumbs = row(5, (i) => circle(150 + (i % 3) * 15, 22 + i * 10, 3 + scattered(i, 3) * 3, shade(DOUGH)));
/**
 * Black in the mask below, so these four circles cut a piece out of the upper right.
 */
const bite = row(4, (i) => circle([128, 158, 182, 190][i], [4, 22, 48, 78][i], [22, 30, 28, 18][i], '#000'));
const ICING = tint(CLOTH, 0.45);
/** A butter biscuit, with icing as lilac as the cushion, and sprinkles. */
const iced =
  at(0, 5, scalloped(shade(DOUGH))) +
  scalloped(DOUGH) +
  row(12, (i) => at(HALF, HALF, circle(0, 54, i % 2 ? 11 : 15, ICING), 1, i * 30)) +
  circle(HALF, HALF, 58, ICING) +
  row(12, (i) =>
    at(HALF, HALF, line('M-4 60H4', [colours.pink, colours.yellow, '#ffffff'][i % 3], 5), 1, i * 30 + 12),
  ) +
  at(HALF, HALF, at(-HALF, -HALF, paw), 0.78);
/**
 * The picture has the same square size as the cushion, whose sprite receives it. Crumbs come after
 * the masked group, as they lie where the bite is and would be cut away inside it. The scale makes
 * room for the shaded edge: that reaches 195, and 195 * 0.96 + 1 is about 188, within the 190.
 */
const bitten: Picture = drawn(
  'biscuit',
  SIZE,
  SIZE,
  `<mask id="bitten">${box(0, 0, SIZE, SIZE, '#fff')}${bite}</mask><g mask="url(#bitten)">${at(4, 1, iced, 0.96)}</g>`,
  crumbs,
);

const bucket = drawn(
  'bucket',
  170,
  190,
  line('M22 60Q85 -30 148 60', colours.grey, 9),
  shape('M16 56H154L138 176Q85 196 32 176Z', '#2b93c7'),
  shape('M16 56H140L126 180Q80 192 32 176Z', colours.cool),
  oval(85, 56, 69, 17, '#2b93c7'),
  oval(85, 58, 58, 11, '#4b5f73'),
  box(30, 96, 12, 60, tint(colours.cool, 0.5), 6),
);
/** A plate for the wall: its fish is painted on, all in blue. */
const BLUE = '#3f6fb8';
const dish = drawn(
  'dish',
  200,
  200,
  circle(100, 104, 94, '#c9d6de'),
  circle(100, 98, 94, '#ffffff'),
  row(16, (i) => at(100, 98, line('M-9 -82Q0 -70 9 -82', BLUE, 5), 1, i * 22.5)),
  `<circle cx="100" cy="98" r="66" fill="none" stroke="${BLUE}" stroke-width="4"/>`,
  line(
    'M54 98Q86 66 122 98L144 80V116L122 98Q86 130 54 98ZM78 84Q88 98 78 112M96 90q6 8 0 16M108 92q4 6 0 12',
    BLUE,
    5,
  ),
  circle(68, 94, 4, BLUE),
);

const cushionNode = picture('cushion', cushion, { x: 225, y: -150, width: 160 });
/**
 * If it still lies here when the cushion joins it, the cushion ends at -400. That isn't below LOW,
 * so the right mark goes underneath.
 */
const footprintNode = picture('footprint', footprint, { x: -60, y: -400, width: 140 });
const dishNode = picture('dish', dish, { x: -235, y: 200, width: 180 });
const clockNode = picture('clock', clockPicture(3, 0), { x: 235, y: 200, width: 170 });
const bucketNode = picture('bucket', bucket, { x: -240, y: -150 });
/** Whose feet those are. */
const guest = boy(
  'guest',
  {
    face: bear,
    shirt: colours.green,
    arms: 'hips',
    hair: undefined,
    skin: FUR,
    trousers: colours.navy,
    shoes: FUR,
  },
  { y: 10, scale: 1.15 },
);
/** What he would like: something round, and a paw on it. */
const wish = picture('wish', thought(240, 176, 'left'), { x: 22, y: 218, active: false }, [
  picture('dream', drawn('dream', SIZE, SIZE, iced), { y: 22, width: 100 }),
]);

/**
 * `biscuit` is the sprite of the cushion node itself, so the bite appears wherever the cushion has
 * been dragged. The nodes are constants because the scene and the rules must hold the same
 * objects.
 */
export default level({
  words,
  scene: [
    room({ window: 'none', wall: '#ffe2c4', pattern: 'dots', floor: '#9dbdc6', horizon: 0 }),
    guest,
    wish,
    dishNode,
    clockNode,
    bucketNode,
    cushionNode,
    footprintNode,
  ],
  rules: [
    Level271,
    {
      dish: dishNode,
      cushion: cushionNode,
      footprint: footprintNode,
      clock: clockNode,
      bucket: bucketNode,
      biscuit: cushionNode.get(Sprite),
      bitten,
      biteSound: eat,
      guest,
      wish,
    },
  ],
});
