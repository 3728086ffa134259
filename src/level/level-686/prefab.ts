/*
 * Sets up a row of five clinking balls on an office desk, with a suffering man behind it. The
 * outer two are separate nodes that the rules swing, while the middle three share a node with the
 * area to hold. Holding that area long enough wins, and then a calm man takes the place of the
 * first. The push button is part of the background as far as the rules are concerned.
 */
import confounded from 'noto:confounded-face';
import hopeful from 'noto:hushed-face';
import relieved from 'noto:relieved-face';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  line,
  man,
  office,
  partOf,
  pushButton,
  shade,
  shadow,
  table,
} from '../../look';
import { clink } from '../../sound';
import { Level_686 } from './level';
import words from './words';

/** The toy stands on the table; its strings hang from the upper bar. */
const TOY = { x: -40, y: -180 };
const [STRING, RADIUS] = [230, 33];

/**
 * String and ball are one picture, 66 wide and 296 high, so that turning it swings both together.
 */
const ball = drawn(
  'ball',
  2 * RADIUS,
  STRING + 2 * RADIUS,
  line(`M${RADIUS} 0V${STRING}`, '#8d97a6', 5),
  circle(RADIUS, STRING + RADIUS, RADIUS, '#7d8796'),
  circle(RADIUS - 2, STRING + RADIUS - 3, RADIUS - 4, '#b9c2cd'),
  circle(RADIUS - 11, STRING + RADIUS - 13, 8, colours.white),
);
/**
 * Hung by the upper end, so an angle swings the ball about the bar. Places 0 to 4 give x -132,
 * -66, 0, 66 and 132: one diameter apart, so the balls touch at rest.
 */
const ballAt = (place: number) =>
  picture(`ball${place}`, ball, { x: (place - 2) * 2 * RADIUS, y: 168, anchorY: 1 });

const frame = drawn(
  'frame',
  470,
  380,
  shadow(235, 366, 230),
  line('M46 350V40Q46 16 70 16H400Q424 16 424 40V350', shade(colours.steel), 24),
  line('M46 346V40Q46 16 70 16H400Q424 16 424 40V346', colours.steel, 18),
  box(10, 334, 450, 36, shade(colours.wood), 12),
  box(10, 328, 450, 32, colours.wood, 12),
);

const m1 = ballAt(0);
const m3 = ballAt(4);
/** All that the balls and their strings pass through. */
const grip = node('grip', { y: 5, width: 450, height: 340 });
/**
 * The grip must stay the first child, since the rules take children[0] as the place to hold. Its
 * half width of 225 takes in the left ball at its full 12 degrees, which reaches about 220.
 */
const m2 = node('middle', {}, [grip, ...[1, 2, 3].map(ballAt)]);
/**
 * Shared by both men, so that the swap at the win does not make him jump.
 */
const AT = { x: -40, y: -50, scale: 1.7 };
const worker = man('worker', { face: confounded, arms: 'up', shirt: colours.mint }, AT);
/** He as he can hear again. */
const calm = man('calm', { face: relieved, shirt: colours.mint }, { ...AT, active: false });
/**
 * Looks like a way to stop the balls, but the rules get it only as part of the background.
 */
const off = picture('switch', pushButton(), { x: 288, y: -306, width: 130 });

/**
 * Swaps the two men at once, at time 0.
 */
const silence = clip('silence', 0.3, { worker: { active: { 0: false } }, calm: { active: { 0: true } } });

const background = office({ horizon: -160 });

/**
 * The middle node comes after the outer balls, so its grip lies over them too. The first mood has
 * to be the face the man starts with, as the rules put it back when the finger lifts.
 */
export default level({
  words,
  scene: [
    background,
    worker,
    calm,
    picture('desk', table(740, 230), { y: -480 }),
    node('toy', { ...TOY, width: 470, height: 380 }, [picture('frame', frame), m1, m3, m2]),
    off,
  ],
  mark: { x: 0, y: -510 },
  base: { bgNode: [background, off] },
  rules: [Level_686, { m1, m2, m3, newtonAcuto: clink, face: partOf(worker), moods: [confounded, hopeful] }],
  atTheWin: silence,
});
