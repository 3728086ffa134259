/*
 * Builds the massage scene and hands its nodes to Level_214. The body with its tense shell lies
 * lowest, the oiled and shining layers cover that shell, and the cups sit on top. Taking off the
 * cups opens the first layer, and each finished layer leads on to the next. The order in `daubs`
 * and `items` has to match, because the rules pair tool and layer by index.
 */
import candle from 'noto:candle';
import blossom from 'noto:cherry-blossom';
import sparkles from 'noto:sparkles';
import { brush, Daub, ovalOutline, progressCard } from '../../component/daub';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { colours, paper, towel } from '../../look';
import { sparkle } from '../../sound';
import { couch, cup, ladybird, oilBottle, SHELL_AREA, SHELL_DROP, SPOTS, shells, stones } from './ladybird';
import { Level_214 } from './level';
import words from './words';

/** The middle of her shell, and how large she lies there. */
const PLACE = { x: 0, y: -110 };
const SIZE = 1.35;

/**
 * SHELL_DROP is 172 - 210 = -38, so the pictures move up by 38 * 1.35 = 51.3 to y -58.7, which
 * brings the shell's own middle to -110.
 */
const under = { x: 0, y: PLACE.y - SHELL_DROP * SIZE };
const area = ovalOutline(...SHELL_AREA);
/**
 * Oil comes first, as step 1 uses index 0. The wipe layer stays inactive until the oiling ends and
 * the rules switch it on.
 */
const daubs = [
  brush('oil', shells.oiled, { ...under, scale: SIZE }, area),
  brush('wipe', shells.shining, { ...under, scale: SIZE, active: false }, area),
];
const role = picture('ladybird', ladybird, { ...under, y: under.y + 8, width: ladybird.width * SIZE }, [
  picture('shell', shells.tense, { y: -8, width: shells.tense.width * SIZE }),
]);
/**
 * SPOTS count from the shell's middle, so they grow with SIZE: the first cup lands at x -70.2, y
 * -110 + 83.7 + 14 = -12.3.
 */
const pots = SPOTS.map(({ x, y }, index) =>
  picture(`cup${index}`, cup, { x: x * SIZE, y: PLACE.y + y * SIZE + 14, width: 96 }),
);
const items = [
  picture('bottle', oilBottle, { x: -230, y: -495, width: 104 }),
  picture('towel', towel(colours.pink), { x: 220, y: -500, width: 180 }),
];

const { card, progBar } = progressCard(296);

const shines = clip('shines', 1, {
  left: { scale: { 0: 0, 0.3: [1, 'backOut'], 1: 0.8 } },
  right: { scale: { 0: 0, 0.15: 0, 0.45: [1, 'backOut'], 1: 0.8 } },
});
const stars = node('stars', { active: false, with: [use(Figure, { clips: [shines] })] }, [
  picture('left', sparkles, { x: -180, y: 60, width: 130, scale: 0 }),
  picture('right', sparkles, { x: 180, y: -250, width: 150, scale: 0 }),
]);

export default level({
  words,
  scene: [
    paper({ colour: '#a9cdb4', pattern: 'waves' }),
    picture('couch', couch, { y: -80 }),
    picture('candle', candle, { x: -318, y: 150, width: 90 }),
    picture('stones', stones, { x: 318, y: -250, width: 96 }),
    picture('blossom', blossom, { x: 322, y: 130, width: 74 }),
    picture('blossom', blossom, { x: -322, y: -290, width: 60, angle: 30 }),
    role,
    ...daubs,
    ...pots,
    card,
    ...items,
    stars,
  ],
  mark: { x: 220, y: 190 },
  rules: [
    Level_214,
    {
      daubs: daubs.map((each) => each.get(Daub)),
      items,
      pots,
      progBar,
      roleNode: role,
      starsNode: stars,
      starSound: sparkle,
    },
  ],
});
