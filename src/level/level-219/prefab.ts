/*
 * Builds a hot room whose picture wall is a sliding door, with snow and a second penguin behind
 * it. Level_219 slides the wall, shows the wish after wrong attempts, and wakes the mate and the
 * hearts once the way is open; the winning clip lets the penguin hop over. Small clips for sweat,
 * fan and snowflakes run on their own figures and find their targets by child name.
 */
import beachScene from 'noto:beach-with-umbrella';
import city from 'noto:cityscape';
import ice from 'noto:ice';
import penguin from 'noto:penguin';
import mountain from 'noto:snow-capped-mountain';
import flake from 'noto:snowflake';
import sweat from 'noto:sweat-droplets';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { button, clip, Figure, node, type Picture, picture, use } from '../../engine';
import { colours, drawn, puddle, says, shadow, snow } from '../../look';
import { Level_219 } from './level';
import { blades, fan, handle, painting, slidingWall, surround, WALL } from './pictures';
import words from './words';

/**
 * The upper and lower edge of the opening, 296 + 224 = 520 apart, which is just WALL.height. The
 * wall's middle is therefore at y 36; change one of these and the wall no longer fills the gap.
 */
const [TOP, FLOOR] = [296, -224];
const HIM = { x: 120, y: -330 };
/**
 * Where he ends up, in the opening: the opened wall's right edge is then at about -19, well to the
 * left of him.
 */
const HOME = { x: 120, y: -176 };

// ---- The wall ------------------------------------------------------------------------------------------------

const hung = (name: string, shows: Picture, sky: string, frame: string, x: number, y: number) =>
  picture(name, painting(shows, sky, frame), { x, y, width: 186 });
/**
 * What can be taken of it: all above the skirting, and no more than a hint can show moving. A finger in the gap beside it
 * takes its edge.
 */
const GRIP = { width: WALL.width + 40, height: 410, anchorX: 0.49, anchorY: 0.366 };
/**
 * Grip and panel share their left edge, since 0.49 of 766 and 0.517 of 726 are both about 375. The
 * grip's extra 40 thus lie wholly to the right, over the gap. The node starts at x 0, the limit to
 * which the rule holds it.
 */
const touchNode = node('wall', { y: (TOP + FLOOR) / 2, ...GRIP }, [
  picture('panel', slidingWall, { anchorX: 0.517 }),
  hung('beach', beachScene, '#ffe3b0', colours.red, -250, 110),
  hung('mountain', mountain, '#bfe6fb', colours.go, -28, 80),
  hung('city', city, '#d8c9f2', colours.plum, 194, 110),
  picture('handle', handle, { x: 299, y: -88 }),
]);

/** Flakes that come in through the gap, over and over. */
const blown = (from: number, y: number) => ({
  x: { [from]: 372, [from + 1.6]: [262, 'quadOut'] as const },
  y: { [from]: y, [from + 1.6]: [y - 170, 'quadIn'] as const },
  opacity: { [from]: 255, [from + 1]: 255, [from + 1.6]: 0 },
  angle: { [from]: 0, [from + 1.6]: 120 },
});
/**
 * The last flake starts at 1.2 and needs 1.6, so 2.8 is the shortest length that lets it fade out.
 */
const draught = clip(
  'draught',
  2.8,
  { flake0: blown(0, 180), flake1: blown(0.6, 20), flake2: blown(1.2, 110) },
  0,
);
/**
 * All flakes begin at opacity 0, so that the later ones don't show before their turn.
 */
const flakes = node(
  'draught',
  { with: [use(Figure, { clips: [draught] })] },
  [0, 1, 2].map((index) => picture(`flake${index}`, flake, { width: 34 + index * 6, opacity: 0 })),
);

// ---- He, and who waits for him -------------------------------------------------------------------------------

const standing = drawn('ground', 170, 30, shadow(85, 15, 78));
const drips = clip(
  'drips',
  1.2,
  { sweat: { opacity: { 0: 0, 0.2: 255, 0.8: 255, 1.2: 0 }, y: { 0: 96, 1.2: 128 } } },
  0,
);
const him = node(
  'penguin',
  { ...HIM, width: 230, height: 250, with: [use(Figure, { clips: [drips] }), button({ pressScale: 1.04 })] },
  [
    picture('ground', standing, { y: -118 }),
    picture('body', penguin, { width: 250 }),
    picture('sweat', sweat, { x: 104, y: 100, width: 66 }),
  ],
);

/**
 * Moves the picture inside 'her', not the node itself. She starts at 292 + 190 = 482, outside the
 * room's edge at 375, and walks in to 292.
 */
const waddles = clip('waddles', 0.8, {
  mate: { x: { 0: 190, 0.8: [0, 'quadOut'] }, angle: { 0: 0, 0.2: 9, 0.4: -9, 0.6: 7, 0.8: 0 } },
});
const mate = node('her', { x: 292, y: -132, active: false, with: [use(Figure, { clips: [waddles] })] }, [
  picture('mate', penguin, { x: 190, width: 180, scaleX: -1 }),
]);
/**
 * Both are switched on together when the way is open, but they stand in the scene separately: the
 * mate behind the wall, the hearts, as element 1, in front of everyone.
 */
const loveDragon = [mate, hearts('love', { width: 220, rise: 220 }, { x: 205, y: -50, active: false })];

/**
 * A full turn, so the end of one round meets the start of the next without a jerk.
 */
const turning = clip('turning', 0.7, { blades: { angle: { 0: 0, 0.7: -360 } } }, 0);
const blower = picture('fan', fan, { x: -236, y: -330, with: [use(Figure, { clips: [turning] })] }, [
  picture('blades', blades, { y: 58 }),
]);

/** As soon as there is a way, he hops home. */
const home = clip('home', 1, {
  penguin: {
    x: { 0: HIM.x, 0.35: HIM.x, 0.85: HOME.x },
    y: { 0: HIM.y, 0.35: HIM.y, 0.6: [HOME.y + 70, 'quadOut'], 0.85: [HOME.y, 'quadIn'] },
    scale: { 0: 1, 0.35: 1, 0.85: 0.84 },
  },
  'penguin/sweat': { active: { 0: false } },
  draught: { active: { 0: false } },
});

const wish = says(
  'wish',
  words.wish.zh,
  { x: -64, y: -130, active: false },
  { width: 340, height: 96, tail: 'right', size: 38 },
);

/**
 * The wall comes before the surround, whose rail and floor cover its edges while it slides; snow
 * and mate come before the wall, so it hides them until then.
 */
export default level({
  words,
  scene: [
    snow({ horizon: 40 }),
    mate,
    touchNode,
    picture('surround', surround(TOP, FLOOR)),
    flakes,
    picture('puddle', puddle(), { x: 264, y: -520, width: 200 }),
    picture('ice', ice, { x: 270, y: -490, width: 96 }),
    blower,
    him,
    loveDragon[1],
    wish,
  ],
  mark: { x: 110, y: -440 },
  rules: [
    Level_219,
    { touchNode, penguin: him, wish, loveDragon: loveDragon.map((each) => each.get(Figure)) },
  ],
  clicks: { onClickSound: him },
  atTheWin: home,
});
